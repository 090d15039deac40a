/*
 * Reports what the cleaning of a house costs and finds the balance of one of its items.
 */
#include "renovation/HouseBalance.h"

#include "core/data/RewardItemInfo.h"
#include "economy/QMEnumConvertor.h"

namespace Quillmere {

void HouseBalance::Describe(TypeBuilder& type) {
    FIELDS(type, HouseBalance, _oldHouseReward, _newHouseReward, _additionalProgressReward, _currencyType,
           _currencyCount, _cleanRewardSetting, _houseItemsBalance);
}

Shared<RewardItemInfo> HouseBalance::CleanCost() const {
    return MakeShared<RewardItemInfo>(QMEnumConvertor::CurrencyTypeToRewardType(_currencyType),
                                      _currencyCount);
}

Shared<BuildItemBalance> HouseBalance::GetBuildItemBalance(UniqueItemIndex uniqueItemIndex) const {
    // Searches in list order, so the first entry of a type wins over later ones.
    for (const auto& balance : _houseItemsBalance)
        if (balance->Type() == uniqueItemIndex) return balance;
    return {};
}

Shared<BuildItemBalance> HouseBalance::GetBuildItemBalance(int itemIndex) const {
    // A number that is no value of the enum is refused before the cast and gives null, just like
    // an item without an entry.
    if (!EnumOf<UniqueItemIndex>().Find(itemIndex)) return {};
    return GetBuildItemBalance(static_cast<UniqueItemIndex>(itemIndex));
}

} // namespace Quillmere
