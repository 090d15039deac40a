#pragma once

#include "core/data/RewardEnums.h"
#include "core/data/ShopEnums.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// When the video button of some entry points shows, and what a video gives there.
struct RewardVideoPointSettings : Record {
    std::vector<RewardVideoEntryPoint> _entryPoints;
    bool _use = false, _useMultiplier = false, _useAdditionalReward = false;
    int _multiplierNumber = 2;
    RewardTypeEnum _additionalReward{};
    int _additionalRewardCount = 0;
    static void Describe(TypeBuilder& type);
};

struct RewardVideoSettings : Record {
    std::vector<Shared<RewardVideoPointSettings>> _pointSettings;
    static void Describe(TypeBuilder& type);
    Shared<RewardVideoPointSettings> GetPointSettings(RewardVideoEntryPoint entryPoint) const; // or none
};

} // namespace Quillmere
