#pragma once

#include "core/data/ShopEnums.h"
#include "core/services/BaseService.h"
#include "engine/async/Task.h"
#include "services/ads/InterstitialSettings.h"

namespace Quillmere {

class RewardVideoInfo;

// Offers ads at the points of the game where its settings allow them. Rewards are granted by the caller.
class AdsEntryPointService : public BaseService {
public:
    void OnSceneLoading() override;

    // May show an interstitial; the caller goes on without waiting for its end.
    void HandleInterstitialPoint(InterstitialEntryPoint entryPoint);
    // True when the video was watched to its reward.
    Task<bool> HandleRewardVideoPoint(RewardVideoEntryPoint entryPoint, std::string placement);

private:
    Ref<RewardVideoInfo> _rewardVideoInfo;
    Ref<InterstitialInfo> _interstitialInfo;
    Shared<InterstitialSettings> _interstitialSettings;
};

} // namespace Quillmere
