/*
 * Writes the length of a timer in less detail the longer it is: from a day on, days and hours;
 * below that, hours, minutes or seconds. The unit letters follow either the language that is on or
 * the one passed in. All lengths are split by TimeParts, so they are rounded to the millisecond
 * first.
 */
#include "core/TimeConverter.h"

#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

namespace {

struct Units {
    const char *day, *hour, *minute, *second;
};

// The language is matched by the exact name of its enum member; other names get the last set.
Units UnitsOf(std::string_view language) {
    if (language == "Russian") return {"д", "ч", "м", "с"};
    if (language == "Turkish") return {"g", "sa", "dk", "sn"};
    if (language == "French") return {"j", "h", "m", "s"};
    return {"d", "h", "m", "s"}; // understood in the others
}

// 93600 seconds give "1d 02h" here, where DaysAndHours writes "1d 2h".
std::string DaysAndTwoDigitHours(const TimeParts& time, const Units& units) {
    return fmt::format("{}{} {:02}{}", time.days, units.day, time.hours, units.hour);
}

} // namespace

std::string TimeConverter::GetTimeString(double seconds, bool isSecond) {
    TimeParts time(seconds);
    if (time.days > 0) return DaysAndTwoDigitHours(time, UnitsOf(Localization::Language()));
    // Below a day there are digits only: 125 seconds give 02:05, or 02 without seconds.
    std::string text = time.hours > 0 ? fmt::format("{:02}:{:02}", time.hours, time.minutes)
                                      : fmt::format("{:02}", time.minutes);
    return isSecond ? text + fmt::format(":{:02}", time.seconds) : text;
}

std::string TimeConverter::DaysAndHours(const TimeParts& time) {
    Units units = UnitsOf(Localization::Language());
    return fmt::format("{}{} {}{}", time.days, units.day, time.hours, units.hour);
}

std::string TimeConverter::GetTimeLocalize(double seconds, bool isNeedShowZeroMinute,
                                           LanguageTypeEnum language) {
    Units units = UnitsOf(NameOf(language));
    TimeParts time(seconds);
    if (time.days > 0) return DaysAndTwoDigitHours(time, units);
    // 7200 seconds give "2h 0m" when zero minutes are wanted; otherwise the next line writes "2h".
    if (time.hours > 0 && (isNeedShowZeroMinute || time.minutes != 0))
        return fmt::format("{}{} {}{}", time.hours, units.hour, time.minutes, units.minute);
    if (time.hours > 0) return fmt::format("{}{}", time.hours, units.hour);
    if (time.minutes > 0) return fmt::format("{}{}", time.minutes, units.minute);
    // Reached below one minute; a length of zero gives "0s".
    return fmt::format("{}{}", time.seconds, units.second);
}

} // namespace Quillmere
