#pragma once

namespace Quillmere {

class EventData;

// A back-end of analytics.
struct IAnalytics {
    virtual ~IAnalytics() = default;
    virtual void SendEvent(const EventData& event) = 0;
};

} // namespace Quillmere
