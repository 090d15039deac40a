#pragma once

#include "core/repositories/IRepository.h"
#include "services/ads/RewardVideoInfo.h"

namespace Quillmere {

// Counters of ads.
class AdsRepository : public IRepository {
public:
    Owned<Quillmere::RewardVideoInfo> RewardVideoInfo;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
