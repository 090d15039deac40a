#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "services/ads/InterstitialSettings.h"

namespace Quillmere {

class ScreenLevelCompleted;

// The offer and the interstitial that may come between a won level and what follows: one or the other.
class LevelCompletedAds : public Entity {
public:
    explicit LevelCompletedAds(Ref<ScreenLevelCompleted> screen);
    void Reset() { _isOfferShowed = false; } // for the next level

    bool CanShowInterstitial() const;
    Task<> ShowInterstitialAsync(std::string placement, bool awaitContentShown);
    Task<> TryShowActiveOfferAsync();

private:
    Task<> TryShowNoAdsOffer(bool awaitContentShown);

    Ref<ScreenLevelCompleted> _screen;
    Ref<InterstitialInfo> _interstitialInfo;
    Shared<InterstitialPointSettings> _pointSettings;
    bool _isOfferShowed = false;
};

} // namespace Quillmere
