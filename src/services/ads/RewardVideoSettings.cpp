#include "services/ads/RewardVideoSettings.h"

#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void RewardVideoPointSettings::Describe(TypeBuilder& type) {
    FIELDS(type, RewardVideoPointSettings, _entryPoints, _use, _useMultiplier, _multiplierNumber,
           _useAdditionalReward, _additionalReward, _additionalRewardCount);
}

void RewardVideoSettings::Describe(TypeBuilder& type) { FIELDS(type, RewardVideoSettings, _pointSettings); }

Shared<RewardVideoPointSettings>
RewardVideoSettings::GetPointSettings(RewardVideoEntryPoint entryPoint) const {
    for (const auto& point : _pointSettings)
        if (std::ranges::count(point->_entryPoints, entryPoint) > 0) return point;
    return {};
}

} // namespace Quillmere
