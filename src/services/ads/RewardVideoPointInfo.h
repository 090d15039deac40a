#pragma once

#include "engine/objects/Entity.h"
#include "services/ads/RewardVideoSettings.h"

namespace Quillmere {

// Whether an entry point can offer a video now.
class RewardVideoPointInfo : public Entity {
public:
    RewardVideoPointInfo(RewardVideoEntryPoint entryPoint, Shared<RewardVideoPointSettings> settings)
        : _entryPoint(entryPoint), _pointSettings(std::move(settings)) {}

    RewardVideoEntryPoint EntryPoint() const { return _entryPoint; }
    bool CanShowRewardVideo() const { return _pointSettings->_use; }
    bool IsCoolDownActive() const { return false; }
    double CoolDownSeconds() const { return 0; }

private:
    RewardVideoEntryPoint _entryPoint;
    Shared<RewardVideoPointSettings> _pointSettings;
};

} // namespace Quillmere
