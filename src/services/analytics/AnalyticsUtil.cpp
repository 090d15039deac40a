/*
 * Puts an event into one line of text for logs and crash reports. Parameters with tracking off are
 * listed too, marked [not sent], because back-ends may still read them through the getters.
 */
#include "services/analytics/AnalyticsUtil.h"

#include "core/StringParser.h"

#include <fmt/format.h>

namespace Quillmere {

std::string AnalyticsUtil::GetDebugEventInfo(const EventData& event) {
    std::string text =
        "[DEBUG_ANALYTICS]:{ event_name: " + StringParser::NameFormation(NameOf(event.EventName()));
    for (const Parameter& one : event.SettedParameters())
        text += fmt::format("; {}{}: ({}) {}", one.WireName(), one.Track() ? "" : " [not sent]",
                            StringParser::NameFormation(NameOf(one.ParameterType())), one.ValueText());
    return text + " }";
}

} // namespace Quillmere
