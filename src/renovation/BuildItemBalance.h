/*
 * Keeps the price of a room item together with its chest reward setting and the prices of its
 * looks. A look is addressed by its position in the list: GetPaymentType tells how it is paid for,
 * and GetDecorationCostInfo gives the amount if that is a currency.
 */
#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardItemInfo.h"
#include "renovation/DecorationBalance.h"
#include "renovation/RenovationRewards.h"
#include "renovation/RoomItemType.h"

namespace Quillmere {

// What an item costs, and what its looks cost beyond that.
class BuildItemBalance : public Record {
public:
    BuildItemBalance() = default;
    explicit BuildItemBalance(UniqueItemIndex itemType) : _itemType(itemType) {}
    static void Describe(TypeBuilder& type);

    UniqueItemIndex Type() const { return _itemType; }
    Shared<RewardItemInfo> CostInfo() const;
    // The setting is read without a null check here and in ChestType; the default below provides
    // one.
    bool RewardEnable() const { return _rewardSetting->IsNeedReward(); }
    // The return type is qualified because the method has the same name and hides the type inside
    // the class.
    Quillmere::ChestType ChestType() const { return _rewardSetting->ChestType(); }
    PaymentType GetPaymentType(int decorationOption) const;
    Shared<RewardItemInfo> GetDecorationCostInfo(int decorationOption) const; // none unless it costs currency

private:
    UniqueItemGroupIndex _itemGroupType{};
    UniqueItemIndex _itemType{};
    CurrencyType _currencyType{};
    int _cost = 0;
    Shared<RenovationChestReceiveRewardSetting> _rewardSetting =
        MakeShared<RenovationChestReceiveRewardSetting>();
    // By default option 0 is free, option 1 is paid by an ad and option 2 costs 10 diamonds;
    // reordering the entries changes what an option means.
    std::vector<Shared<DecorationBalance>> _decorationsBalance{
        MakeShared<DecorationBalance>(PaymentType::Free), MakeShared<DecorationBalance>(PaymentType::Ads),
        MakeShared<DecorationBalance>(CurrencyType::Diamond, 10)};
};

// A price that no rule reads.
class RoomItemPrice : public Record {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type, RoomItemPrice, _actionPrice); }
    const Shared<RewardItemInfo>& GetActionPrice() const { return _actionPrice; }

private:
    Shared<RewardItemInfo> _actionPrice = MakeShared<RewardItemInfo>(RewardTypeEnum::Money, 1000);
};

} // namespace Quillmere
