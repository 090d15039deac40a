#pragma once

#include "core/Singleton.h"
#include "core/data/ShopEnums.h"
#include "engine/async/Observed.h"

namespace Quillmere {

// Timed offers, and where they show.
class OfferController : public Singleton<OfferController> {
public:
    Observed<int> SessionLevelComplete, SessionLevelComplete_InfinityOffer;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize() {}
    void IncreaseCompletedLevelCount() {}
    Task<bool> TryShowActiveOfferAsync(OfferPlacement) { co_return false; }
};

} // namespace Quillmere
