#pragma once

#include "core/Quillmere.h"
#include "engine/async/Callback.h"
#include "engine/async/Task.h"

#include <string>

namespace Quillmere {

// The front of all advertising. A desktop shows none; with debug ads each counts as shown at once.
class ZampAdsManager : public Entity {
public:
    static bool TemporaryNoAds;

    Task<> InitializeAsync(float awaitSeconds);
    bool IsInitialized() const { return _initialized; }
    bool IsAvailableRewarded() const;
    bool IsInterstitialReady() const { return IsAvailableRewarded(); }
    void ShowRewarded(Action rewardCompleted, Action rewardUnCompleted, const std::string& placement);
    void ShowInterstitial(const std::string& placement, Action interstitialCompleted);
    void RequestCurrencyBalance(int) {}

private:
    bool _initialized = false;
};

} // namespace Quillmere
