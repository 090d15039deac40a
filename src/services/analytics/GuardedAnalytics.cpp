/*
 * Keeps a failing back-end from disturbing the game, and gives derived classes the shared steps of
 * turning events into fields. SendEvent checks IsReady, calls the derived Report and catches what
 * it throws, so the helpers below may simply throw when an event lacks something.
 */
#include "services/analytics/GuardedAnalytics.h"

#include "core/StringParser.h"
#include "engine/data/Log.h"
#include "engine/data/TypeRegistry.h"
#include "services/analytics/AnalyticsUtil.h"

#include <fmt/format.h>

#include <stdexcept>

namespace Quillmere {

void GuardedAnalytics::SendEvent(const EventData& event) {
    // An event that comes too early is dropped, not kept for later.
    if (!IsReady()) return;
    try {
        Report(event);
    } catch (const std::exception& error) {
        Log::Error("{} <{}>: {}", ReadableName(typeid(*this)), WireName(event), error.what());
        auto& reports = Part<CrashReports>();
        // One key for each back-end: a later failure overwrites the text of the earlier one, while
        // the counter goes on growing.
        reports.keys[CrashKey()] = AnalyticsUtil::GetDebugEventInfo(event);
        ++reports.nonFatalErrors;
    }
}

std::string GuardedAnalytics::WireName(const EventData& event) {
    return StringParser::NameFormation(NameOf(event.EventName()));
}

AnalyticsFacility::Fields GuardedAnalytics::GenericPayload(const EventData& event) {
    Fields fields;
    for (const Parameter& one : event.SettedParameters()) {
        auto* text = std::get_if<std::string>(&one.GetValue());
        // Leaves out untracked values and empty texts; a number is sent even when it is 0.
        if (one.Track() && !(text && text->empty())) fields.emplace_back(one.WireName(), one.GetValue());
    }
    return fields;
}

GuardedAnalytics::Change GuardedAnalytics::ChangeOf(const EventData& event) {
    auto* currency = event.TryGetVirtualCurrency();
    if (!currency) throw std::invalid_argument("The event has no currency");
    // The value has to be an int; std::get throws for any other type.
    return {ValueNamed(event.GetString(Parameters::Type), EconomicOperation::Spent), currency->WireName(),
            std::get<int>(currency->GetValue())};
}

// AdditionInfo must be present even if empty, as GetString throws without it; when empty, Source
// takes its place.
std::string GuardedAnalytics::ItemOf(const EventData& event) {
    std::string info = event.GetString(Parameters::AdditionInfo);
    return info.empty() ? event.GetString(Parameters::Source) : info;
}

// Level 12 gives word_connect_level_12.
std::string GuardedAnalytics::AreaOf(const EventData& event) {
    return fmt::format("word_connect_level_{}", event.GetInt(Parameters::Level));
}

} // namespace Quillmere
