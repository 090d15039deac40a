/*
 * Names the fields of chest contents for the data layer and picks the balance of one size by
 * walking the list in order.
 */
#include "economy/chests/ChestsBalance.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void ChestsBalance::Describe(TypeBuilder& type) { FIELDS(type, ChestsBalance, _chestItemBalances); }
void ChestsBalance::RewardsCountSettings::Describe(TypeBuilder& type) {
    FIELDS(type, RewardsCountSettings, _count, _chance);
}
void ChestsBalance::ChestRewardItem::Describe(TypeBuilder& type) {
    FIELDS(type, ChestRewardItem, _rewardType, _rewardValue, _rewardItemChance);
}
void ChestsBalance::ChestRewards::Describe(TypeBuilder& type) { FIELDS(type, ChestRewards, _rewardItems); }
void ChestsBalance::ChestItemBalance::Describe(TypeBuilder& type) {
    FIELDS(type, ChestItemBalance, _type, _rewardSettings, _mainRewards, _additionalRewards);
}

// The result shares the stored balance and is empty for a size without data, so test it before
// use. A second entry of the same size is never reached.
Shared<ChestsBalance::ChestItemBalance> ChestsBalance::GetItemBalance(ChestType type) const {
    for (const auto& balance : _chestItemBalances)
        if (balance->GetChestType() == type) return balance;
    return {};
}

} // namespace Quillmere
