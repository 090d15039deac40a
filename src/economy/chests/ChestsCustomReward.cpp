/*
 * Finds the fixed contents of a chest in two steps, first by size and then by number, and turns a
 * miss into an empty reward.
 */
#include "economy/chests/ChestsCustomReward.h"

#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

using Container = CustomChestSettings::CustomChestRewardContainer;
using Setting = Container::CustomChestRewardSetting;

void Setting::Describe(TypeBuilder& type) { FIELDS(type, Setting, _chestNumber, _rewardItems); }
void Container::Describe(TypeBuilder& type) { FIELDS(type, Container, _chestType, _customChestReward); }
void CustomChestSettings::Describe(TypeBuilder& type) {
    FIELDS(type, CustomChestSettings, _customChestRewardContainer);
}
void ChestsCustomReward::Describe(TypeBuilder& type) {
    FIELDS(type, ChestsCustomReward, _customChestSettings);
}

// Points into the vector, so the pointer holds only while the settings live and the vector stays
// unchanged.
const Setting* Container::Find(int chestNumber) const {
    auto found = std::ranges::find(_customChestReward, chestNumber, &Setting::ChestNumber);
    return found == _customChestReward.end() ? nullptr : &*found;
}

// Only the first container of a size is searched. If two have the same size and number 4 stands in
// the second, the result is null.
const Setting* CustomChestSettings::Find(ChestType chestType, int chestNumber) const {
    auto ofSize = std::ranges::find(_customChestRewardContainer, chestType, &Container::ChestType);
    return ofSize == _customChestRewardContainer.end() ? nullptr : ofSize->Find(chestNumber);
}

// Copies the items, so the result may outlive the settings.
CustomChestReward CustomChestSettings::GetCustomChestReward(ChestType chestType, int chestNumber) const {
    auto* setting = Find(chestType, chestNumber);
    return CustomChestReward(setting ? setting->RewardItems() : CustomChestReward::Items());
}

} // namespace Quillmere
