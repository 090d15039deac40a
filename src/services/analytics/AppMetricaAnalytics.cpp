/*
 * Sends each event as a generic payload, and a successful purchase as a revenue report before it.
 * User profiles go out separately, through SetUserCardParameter.
 */
#include "services/analytics/AppMetricaAnalytics.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"

#include <set>
#include <stdexcept>

namespace Quillmere {

// The three progress values are read afresh on each call, so the profile shows the state at this
// moment beside the given value.
void AppMetricaAnalytics::SetUserCardParameter(const std::string& name, const Parameter::Value& value) {
    auto data = DataController::Instance();
    facility.Report("user_profile", {{"level", data->GetGameData()->CurrentLevel},
                                     {"story_level", data->GetStoryData()->StoryCompletedData->StoryLevel},
                                     {"renovation_level", data->GetRenovationData()->RenovationLevel},
                                     {name, value}});
}

// It knows values by name alone, so a second one of the same name is refused.
void AppMetricaAnalytics::Report(const EventData& event) {
    // The getters are needed here: SetPurchase turns tracking off for these values, so the generic
    // payload leaves them out.
    if (event.EventName() == Events::PurchaseSuccess && !event.WithoutCustomEventHandler())
        facility.Report("revenue", {{"price", event.GetDouble(Parameters::Price)},
                                    {"currency", event.GetString(Parameters::Currency)},
                                    {"product_id", event.GetString(Parameters::ProductId)}});
    auto payload = GenericPayload(event);
    std::set<std::string> names;
    // insert gives false in second for a name already met, and the throw ends in the handler of
    // GuardedAnalytics::SendEvent.
    for (const auto& [name, value] : payload)
        if (!names.insert(name).second) throw std::invalid_argument("It has the value " + name + " twice");
    facility.Report(WireName(event), payload);
}

} // namespace Quillmere
