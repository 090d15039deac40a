/*
 * Turns what happens to ads into analytics events. SendShown reports a change of state for one
 * type of ad, and SendRevenue reports the money from one impression.
 */
#include "services/ads/AdEvents.h"

#include "core/services/GlobalServiceBase.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void AdEvents::SendShown(const std::string& type, const std::string& state, const std::string& placement) {
    auto event = Service<AnalyticsService>()->CreateEvent(Events::AdsShown);
    event.AddParameter(Parameters::Type, type);
    // The parameter is left out when there is no placement, as with banners, instead of being sent
    // empty.
    if (!placement.empty()) event.AddParameter(Parameters::GamePlacement, placement);
    event.AddParameter(Parameters::State, state).SetGameProgress().SendEvent();
}

void AdEvents::SendRevenue(const AdImpression& impression) {
    // An impression whose ad unit is named as the banner sends neither of the two events.
    if (ValueNamed(impression.adUnit, AdType::None) == AdType::Banner) return;
    auto analytics = Service<AnalyticsService>();
    analytics->CreateEvent(Events::AdImpressionMediation)
        .AddParameter(Parameters::AdPlatform, "mediation")
        .AddParameter(Parameters::AdUnitName, impression.adUnit)
        .AddParameter(Parameters::AdSource, impression.adNetwork)
        .AddParameter(Parameters::Value, impression.revenue)
        .AddParameter(Parameters::Currency, "USD")
        .AddParameter(Parameters::AdFormat, impression.instanceName)
        .AddParameter(Parameters::Placement, impression.placement)
        .SendEvent();
    // Carries the same revenue as the event above, without the details. Adding both events
    // together would count the impression twice.
    analytics->CreateEvent(Events::TotalRevenue)
        .AddParameter(Parameters::Value, impression.revenue)
        .AddParameter(Parameters::Currency, "USD")
        .SendEvent();
}

} // namespace Quillmere
