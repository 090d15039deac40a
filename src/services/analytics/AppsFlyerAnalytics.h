#pragma once

#include "services/analytics/IAnalytics.h"

namespace Quillmere {

// Attribution: it tells where players come from by itself, and needs no events.
struct AppsFlyerAnalytics : IAnalytics {
    void SendEvent(const EventData&) override {}
};

} // namespace Quillmere
