/*
 * Turns the stored prices of an item and its looks into reward infos, converting the currency type
 * to the matching reward type.
 */
#include "renovation/BuildItemBalance.h"

#include "core/data/RewardItemInfo.h"
#include "economy/QMEnumConvertor.h"

namespace Quillmere {

void BuildItemBalance::Describe(TypeBuilder& type) {
    FIELDS(type, BuildItemBalance, _itemGroupType, _itemType, _currencyType, _cost, _rewardSetting,
           _decorationsBalance);
}

Shared<RewardItemInfo> BuildItemBalance::CostInfo() const {
    return MakeShared<RewardItemInfo>(QMEnumConvertor::CurrencyTypeToRewardType(_currencyType), _cost);
}

PaymentType BuildItemBalance::GetPaymentType(int decorationOption) const {
    // An option outside the list, a negative one included, makes at throw std::out_of_range.
    return _decorationsBalance.at(static_cast<std::size_t>(decorationOption))->BalanceType();
}

Shared<RewardItemInfo> BuildItemBalance::GetDecorationCostInfo(int decorationOption) const {
    const auto& decoration = *_decorationsBalance.at(static_cast<std::size_t>(decorationOption));
    // A look that is free or paid by an ad has no amount to report, so callers must expect null.
    if (decoration.BalanceType() != PaymentType::Currency) return {};
    return MakeShared<RewardItemInfo>(QMEnumConvertor::CurrencyTypeToRewardType(decoration.Currency()),
                                      decoration.Cost());
}

} // namespace Quillmere
