/*
 * Holds a duration in four whole-number parts and gives it as seconds or as a DateTime.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// A length of time, as configurations give it.
struct TimeProperty {
    int _days = 0, _hours = 0, _mins = 0, _seconds = 0;

    static void Describe(TypeBuilder& type) { FIELDS(type, TimeProperty, _days, _hours, _mins, _seconds); }
    // The double factors keep many days from overflowing int; 1 day, 1 hour and 30 seconds give
    // 90,030.
    double TotalSeconds() const { return _days * 86'400.0 + _hours * 3600.0 + _mins * 60.0 + _seconds; }
    DateTime Time() const { return DateTime().AddSeconds(TotalSeconds()); }
};

} // namespace Quillmere
