/*
 * Sorts parameters into currencies and boosters by their place in the enum, and describes events
 * as text.
 */
#pragma once

#include "services/analytics/EventData.h"

namespace Quillmere {

class AnalyticsUtil {
public:
    static bool IsParameterCurrency(Parameters one) {
        return one >= Parameters::Money && one <= Parameters::Tickets;
    }
    static bool IsParameterBooster(Parameters one) {
        return one >= Parameters::Shuffle && one <= Parameters::Rocket;
    }
    // One range covers both groups because Shuffle comes right after Tickets; a parameter put
    // between them would count as virtual currency.
    static bool IsParameterVirtualCurrency(Parameters one) {
        return one >= Parameters::Money && one <= Parameters::Rocket;
    }
    // The event on one line.
    static std::string GetDebugEventInfo(const EventData& event);
};

} // namespace Quillmere
