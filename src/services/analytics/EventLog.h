#pragma once

#include "services/analytics/IAnalytics.h"

#include <cstddef>

namespace Quillmere {

// Keeps the events on this device: a line each, in a file of bounded size.
class EventLog : public IAnalytics {
public:
    static constexpr const char* FileName = "analytics.log";
    static constexpr std::size_t LargestFile = 1 << 20; // the older half goes when it is reached

    void SendEvent(const EventData& event) override;
};

} // namespace Quillmere
