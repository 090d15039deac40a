/*
 * Names the fields of the rewarded video settings for the type description and finds the settings
 * of an entry point.
 */
#include "services/ads/RewardVideoSettings.h"

#include <algorithm>

namespace Quillmere {

void RewardVideoPointSettings::Describe(TypeBuilder& type) {
    // A field missing from such a list is not described, so a new member has to be added here as
    // well.
    FIELDS(type, RewardVideoPointSettings, _entryPoints, _use, _openLevelCondition,
           _sessionLevelCompletedCountCondition, _blockLevelCondition, _coolDownCondition,
           _customTimeCapCondition, _dimondsCondition, _useMultiplier, _multiplierNumber,
           _useAdditionalReward, _additionalReward, _additionalRewardCount);
}
void RewardVideoGlobalSettings::Describe(TypeBuilder& type) {
    FIELDS(type, RewardVideoGlobalSettings, _dailyCap, _purchaseTimeBlock);
}
void RewardVideoDefaultSettings::Describe(TypeBuilder& type) {
    FIELDS(type, RewardVideoDefaultSettings, _customTimeCapCondition, _coolDownCondition);
}
void RewardVideoSettings::Describe(TypeBuilder& type) {
    FIELDS(type, RewardVideoSettings, _globalSettings, _defaultSettings, _pointSettings, _userCardProperty);
}

bool RewardVideoPointSettings::ContainEntryPoint(RewardVideoEntryPoint entryPoint) const {
    return std::ranges::find(_entryPoints, entryPoint) != _entryPoints.end();
}

Shared<RewardVideoPointSettings>
RewardVideoSettings::GetPointSettings(RewardVideoEntryPoint entryPoint) const {
    // The first match in list order wins, even if its _use is off: with a point listed in the
    // first and third entries, the third is not reached.
    for (const auto& one : _pointSettings)
        if (one->ContainEntryPoint(entryPoint)) return one;
    return {};
}

} // namespace Quillmere
