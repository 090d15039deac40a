/*
 * Joins the settings for reward videos, interstitials and banners in one record, and decides
 * whether banners are allowed.
 */
#pragma once

#include "services/ads/InterstitialSettings.h"
#include "services/ads/RewardVideoSettings.h"
#include "shop/OfferActivateCondition.h"

namespace Quillmere {

struct BannerSettings : Record {
    bool _used = false;
    Array<OfferActivateCondition> _activateConditions;
    std::string _userCardProperty;
    static void Describe(TypeBuilder& type);
    // Banners are off by default, and the conditions are not looked at until _used is set.
    bool IsAchievementCondition() const {
        return _used && OfferActivateCondition::AllHold(_activateConditions);
    }
};

// Pacing of all ads.
struct AdsMultiRewardConfig : Record {
    // Each part starts as an object with defaults, so readers can follow the pointers before
    // anything is filled in.
    Shared<RewardVideoSettings> _rewardVideoSettings = MakeShared<RewardVideoSettings>();
    Shared<InterstitialSettings> _interstitialSettings = MakeShared<InterstitialSettings>();
    Shared<BannerSettings> _bannerSettings = MakeShared<BannerSettings>();
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
