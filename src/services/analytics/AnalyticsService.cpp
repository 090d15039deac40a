#include "services/analytics/AnalyticsService.h"

#include "core/save/DataController.h"
#include "engine/async/Guard.h"
#include "services/analytics/DevToDevAnalytics.h"

namespace Quillmere {

void AnalyticsService::Initialize() { AddPlugin(std::make_unique<DevToDevAnalytics>()); }

EventData AnalyticsService::CreateEvent(Events eventName) {
    EventData event(eventName, this);
    event.AddParameter(Parameters::Level, DataController::Instance()->GetGameData()->CurrentLevel);
    return event;
}

void AnalyticsService::SendEvent(const EventData& event) {
    for (std::size_t i = 0; i < _plugins.size(); ++i)
        Guarded("analytics", [&] { _plugins[i]->SendEvent(event); });
}

} // namespace Quillmere
