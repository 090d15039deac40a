/*
 * Registers the game's back-ends and makes events that already hold the player's level.
 */
#include "services/analytics/AnalyticsService.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "services/analytics/AppMetricaAnalytics.h"
#include "services/analytics/AppsFlyerAnalytics.h"
#include "services/analytics/DevToDevAnalytics.h"
#include "services/analytics/EventLog.h"
#include "services/analytics/FirebaseAnalytics.h"

namespace Quillmere {

void AnalyticsService::Initialize() {
    // All are added before _plugins.Initialize, which reaches only those already in the list.
    AddPlugin(std::make_shared<DevToDevAnalytics>());
    AddPlugin(Service<FirebaseService>()->Analytics());
    AddPlugin(std::make_shared<AppsFlyerAnalytics>());
    AddPlugin(std::make_shared<AppMetricaAnalytics>());
    AddPlugin(std::make_shared<EventLog>());
    _plugins.Initialize();
}

// The level is read now, not at sending. It is the first Level in the event, so the getters find
// it even if a caller adds another, and AppMetricaAnalytics refuses an event with two.
EventData AnalyticsService::CreateEvent(Events eventName) {
    EventData event(eventName, this);
    event.AddParameter(Parameters::Level, DataController::Instance()->GetGameData()->CurrentLevel);
    return event;
}

} // namespace Quillmere
