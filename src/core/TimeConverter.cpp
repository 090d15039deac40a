#include "core/TimeConverter.h"

#include "core/StringParser.h"

#include <fmt/format.h>

namespace Quillmere {

std::string TimeConverter::GetTimeString(double seconds, bool isSecond) {
    TimeParts time(seconds);
    if (time.days > 0) return fmt::format("{}d {:02}h", time.days, time.hours);
    std::string text = time.hours > 0 ? fmt::format("{:02}:{:02}", time.hours, time.minutes)
                                      : fmt::format("{:02}", time.minutes);
    return isSecond ? text + fmt::format(":{:02}", time.seconds) : text;
}

std::string TimeConverter::GetTimeLocalize(double seconds, bool isNeedShowZeroMinute,
                                           LanguageTypeEnum language) {
    struct Units {
        const char *day, *hour, *minute, *second;
    };
    Units units{"d", "h", "m", "s"}; // understood in all languages that share the alphabet
    if (language == LanguageTypeEnum::Russian) units = {"д", "ч", "м", "с"};

    TimeParts time(seconds);
    if (time.days > 0) return fmt::format("{}{} {:02}{}", time.days, units.day, time.hours, units.hour);
    if (time.hours > 0 && (isNeedShowZeroMinute || time.minutes != 0))
        return fmt::format("{}{} {}{}", time.hours, units.hour, time.minutes, units.minute);
    if (time.hours > 0) return fmt::format("{}{}", time.hours, units.hour);
    if (time.minutes > 0) return fmt::format("{}{}", time.minutes, units.minute);
    return fmt::format("{}{}", time.seconds, units.second);
}

} // namespace Quillmere
