#pragma once

#include "engine/data/Log.h"
#include "services/analytics/AnalyticsUtil.h"
#include "services/analytics/IAnalytics.h"

namespace Quillmere {

// Writes each event to the log, for developers who register it.
struct DebugAnalytics : IAnalytics {
    void SendEvent(const EventData& event) override {
        Log::Info("{}", AnalyticsUtil::GetDebugEventInfo(event));
    }
};

} // namespace Quillmere
