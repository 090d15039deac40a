/*
 * Passes an event to the registered back-ends in order, each in a guard; one registered meanwhile
 * hears it too.
 */
#include "services/analytics/AnalyticsPluginsBase.h"

#include "engine/async/Guard.h"

namespace Quillmere {

void AnalyticsPluginsBase::SendEvent(const EventData& event) const {
    for (std::size_t i = 0; i < _analytics.size(); ++i) // one may register another
        Engine::Guarded("analytics", [&] { _analytics[i]->SendEvent(event); });
}

} // namespace Quillmere
