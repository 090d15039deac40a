#pragma once

#include "services/ads/ZampAdsManager.h"

namespace Quillmere {

// Starts what comes from outside, and holds the ads.
class PluginInitializer : public Entity {
public:
    static PluginInitializer& Instance() { return Part<PluginInitializer>(); }
    void Initialize();
    ZampAdsManager& AdsManager() { return *ZampAdsManager::Instance(); }
};

} // namespace Quillmere
