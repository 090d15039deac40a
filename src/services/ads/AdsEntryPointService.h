#pragma once

#include "core/data/ShopEnums.h"
#include "core/services/BaseService.h"
#include "engine/async/Task.h"

#include <string>

namespace Quillmere {

// Offers ads at the points of the game where its settings allow them. Rewards are granted by the caller.
class AdsEntryPointService : public BaseService {
public:
    // True when the video was watched to its end.
    Task<bool> HandleRewardVideoPoint(RewardVideoEntryPoint entryPoint, std::string placement);
};

} // namespace Quillmere
