#include "services/ads/ZampAdsManager.h"

#include "core/ZampUnifiedControl.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

bool ZampAdsManager::TemporaryNoAds = false;

Task<> ZampAdsManager::InitializeAsync(float awaitSeconds) {
    co_await Seconds(static_cast<double>(awaitSeconds));
    _initialized = true;
}

bool ZampAdsManager::IsAvailableRewarded() const {
    return ZampUnifiedControl::IsAwake() && ZampUnifiedControl::Instance()->useDebugAds;
}

void ZampAdsManager::ShowRewarded(Action rewardCompleted, Action rewardUnCompleted, const std::string&) {
    (IsAvailableRewarded() ? rewardCompleted : rewardUnCompleted)();
}

void ZampAdsManager::ShowInterstitial(const std::string&, Action interstitialCompleted) {
    interstitialCompleted();
}

} // namespace Quillmere
