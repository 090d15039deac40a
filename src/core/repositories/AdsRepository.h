#pragma once

#include "core/repositories/IRepository.h"
#include "services/ads/InterstitialInfo.h"
#include "services/ads/RewardVideoInfo.h"

namespace Quillmere {

// Counters of ads.
class AdsRepository : public IRepository {
public:
    Owned<Quillmere::InterstitialInfo> InterstitialInfo;
    Owned<Quillmere::RewardVideoInfo> RewardVideoInfo;

    void Initialize() override { InterstitialInfo = MakeOwned<Quillmere::InterstitialInfo>(); }
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
