#pragma once

#include "core/data/ShopEnums.h"
#include "core/save/ISerializable.h"
#include "services/ads/AdsInfo.h"

namespace Quillmere {

class RewardVideoInfo;
struct RewardVideoPointSettings;
struct SerializableRewardVideoPointInfo;

// The videos watched at one entry point, and whether its button may offer another.
class RewardVideoPointInfo : public AdsInfo, public ISerializable {
public:
    RewardVideoPointInfo(Ref<RewardVideoInfo> rewardVideoInfo,
                         Shared<SerializableRewardVideoPointInfo> record);

    RewardVideoEntryPoint EntryPoint() const { return _entryPoint; }
    bool CanShowRewardVideo();
    // While it rests, the button shows locked, with the time that is left.
    bool IsCoolDownEnable() const { return CoolDown()._use; }
    bool IsCoolDownActive() const { return !CoolDown().IsCoolDownPassed(_lastShowTime); }
    double CoolDownSeconds() const;

    void Serialize() override;
    void Read(Shared<SerializableRewardVideoPointInfo> record);

private:
    // As they are now: remote values may replace them. None when no settings name the point any more.
    Shared<RewardVideoPointSettings> Settings() const;
    // The point's own where it uses one, else that of all.
    CoolDownCondition CoolDown() const;
    CustomTimeCapCondition TimeCap() const;
    void CorrectConditionsInfo();

    Ref<RewardVideoInfo> _rewardVideoInfo;
    Shared<SerializableRewardVideoPointInfo> _serializableRewardVideoPointInfo;
    RewardVideoEntryPoint _entryPoint{};
};

} // namespace Quillmere
