/*
 * Describes the reward records and finds a reward on the way to a finished house, either by its
 * place in the list or by its level.
 */
#include "renovation/RenovationRewards.h"

namespace Quillmere {

void RenovationChestReceiveRewardSetting::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationChestReceiveRewardSetting, _isNeedReward, _type);
}

void RenovationAdditionalReward::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationAdditionalReward, _renovationLevel, _reward);
}

void AdditionalProgressRewardSettings::Describe(TypeBuilder& type) {
    FIELDS(type, AdditionalProgressRewardSettings, _enable, _additionalReward);
}

// The index must be from 0 to RewardsCount() - 1. A negative one turns into a huge unsigned
// number, so at() throws for it too.
Shared<RewardBox> AdditionalProgressRewardSettings::GetRewardByIndex(int index) const {
    return _additionalReward.at(static_cast<std::size_t>(index))->Reward();
}

int AdditionalProgressRewardSettings::GetRewardLevelByIndex(int index) const {
    return _additionalReward.at(static_cast<std::size_t>(index))->RenovationLevel();
}

Shared<RewardBox> AdditionalProgressRewardSettings::GetRewardByRenovationLevel(int renovationLevel) const {
    // Needs an exact match, and the first entry wins if two share a level.
    for (const auto& one : _additionalReward)
        if (one->RenovationLevel() == renovationLevel) return one->Reward();
    return {};
}

} // namespace Quillmere
