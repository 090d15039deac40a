/*
 * Owns the interstitial and rewarded video counters, which are filled in at different stages of
 * start-up.
 */
#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

class InterstitialInfo;
class RewardVideoInfo;

// Counters of ads.
class AdsRepository : public IRepository {
public:
    AdsRepository();
    ~AdsRepository() override;

    Owned<Quillmere::InterstitialInfo> InterstitialInfo;
    // Empty until OnDataInitialized; the one above is there from Initialize on.
    Owned<Quillmere::RewardVideoInfo> RewardVideoInfo;

    void Initialize() override;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
