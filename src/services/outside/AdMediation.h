#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

#include <map>
#include <string>

namespace Quillmere {

ENUM(AdRequest, Start, Pause, Resume, LoadBanner, ShowBanner, HideBanner, LoadInterstitial, ShowInterstitial,
     LoadRewarded, ShowRewarded)

ENUM(AdNotice, Started, BannerLoaded, BannerLoadFailed, InterstitialReady, InterstitialLoadFailed,
     InterstitialOpened, InterstitialClosed, InterstitialShowFailed, RewardedOpened, RewardedStarted,
     RewardedAvailabilityChanged, RewardedClicked, RewardedRewarded, RewardedEnded, RewardedClosed,
     RewardedShowFailed)

class LakeVideo;

// What one ad brought in.
struct AdImpression {
    std::string adUnit, adNetwork, instanceName, placement;
    double revenue = 0; // dollars
};

// The network that lends ads. This one is local: for a reward it lends a look at the lake, and of other ads
// it has none. Without the lake a test says what it notices.
class AdMediation : public Entity {
public:
    Event<AdNotice, std::string> Noticed; // with what it says of a failure
    Event<AdImpression> ImpressionDataReady;
    bool isInterstitialReady = false, isRewardedReady = false;
    bool lendsLake = true;
    std::map<AdRequest, int> requests; // how often each was made

    void Ask(AdRequest request);

private:
    Ref<LakeVideo> _lake;
};

} // namespace Quillmere
