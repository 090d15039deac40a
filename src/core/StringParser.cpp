/*
 * Forms lower-case names with underscores out of class names, and turns lengths of time into text
 * and back. The formatting methods share TimeParts, which splits a length once, so they agree on
 * rounding. Reading goes part by part, and a bad part is reported by an exception that does not
 * leave GetSeconds.
 */
#include "core/StringParser.h"

#include "core/Quillmere.h"
#include "engine/data/Letters.h"

#include <fmt/format.h>

#include <charconv>
#include <cmath>
#include <stdexcept>

namespace Quillmere {

// Rounding comes before splitting, so that a carry reaches every unit: 59.9996 gives 60000 ms,
// which is 1 minute and 0 seconds. 3661.5 gives 1 hour, 1 minute, 1 second and 500 ms.
TimeParts::TimeParts(double length) {
    long all = std::lround(length * 1000);
    milliseconds = static_cast<int>(all % 1000);
    seconds = static_cast<int>(all / 1000 % 60);
    minutes = static_cast<int>(all / 60'000 % 60);
    hours = static_cast<int>(all / 3'600'000 % 24);
    days = all / 86'400'000;
}

std::string StringParser::NameFormation(std::string_view name) {
    std::u16string formed;
    for (char16_t letter : Letters::ToUtf16(name)) {
        std::u16string one(1, letter);
        // A letter is upper-case when lowering changes it, so digits get no underscore:
        // Level2Start becomes level2_start.
        if (!formed.empty() && Letters::Lower(one) != one) formed += u'_';
        formed += letter;
    }
    return Letters::ToUtf8(Letters::Lower(formed));
}

std::string StringParser::ScreenNameFormation(std::string_view screenName) {
    std::string name(screenName);
    while (!name.empty() && std::isspace(static_cast<unsigned char>(name.front()))) name.erase(0, 1);
    while (!name.empty() && std::isspace(static_cast<unsigned char>(name.back()))) name.pop_back();
    // Each part is removed wherever it occurs, not just at the end: ShopScreen(Clone) becomes
    // shop.
    for (std::string_view part : {"Screen", "Popup", "(Clone)"})
        for (auto at = name.find(part); at != name.npos; at = name.find(part)) name.erase(at, part.size());
    return NameFormation(name);
}

std::string StringParser::GetTimeString(float t, bool isNeedSecond, bool isNeedMilli, bool isNeedDesc) {
    TimeParts time(static_cast<double>(t));
    auto mark = [&](const char* text) { return isNeedDesc ? text : ""; };
    // Below an hour the seconds are shown whatever isNeedSecond says. The last field holds
    // hundredths, to fit two digits: 75.25 gives 01:15:25 without marks.
    if (time.hours == 0 && isNeedMilli)
        return fmt::format("{:02}{}:{:02}{}:{:02}{}", time.minutes, mark("m"), time.seconds, mark("s"),
                           time.milliseconds / 10, mark("ms"));
    if (time.hours == 0)
        return fmt::format("{:02}{}:{:02}{}", time.minutes, mark("m"), time.seconds, mark("s"));
    std::string text = fmt::format("{}{}:{:02}{}", time.hours, mark("h"), time.minutes, mark("m"));
    return isNeedSecond ? text + fmt::format(":{:02}{}", time.seconds, mark("s")) : text;
}

void StringParser::GetTime(float t, int& hours, int& minutes, int& seconds) {
    TimeParts time(static_cast<double>(t));
    hours = time.hours;
    minutes = time.minutes;
    seconds = time.seconds;
}

// The text is cut, not rounded, and the point counts towards the length: 12.56 cut to 3 is "12.",
// which loses its point and becomes 12.
std::string StringParser::GetPercentString(int maxLength, float f) {
    std::string text = fmt::format("{:.7g}", f).substr(0, static_cast<std::size_t>(std::max(maxLength, 0)));
    if (text.ends_with('.')) text.pop_back();
    return text;
}

static std::int64_t SecondsOfPart(std::string_view part) {
    int unit = part.ends_with('h') ? 3600 : part.ends_with('m') ? 60 : part.ends_with('s') ? 1 : 0;
    int number = 0;
    auto read = std::from_chars(part.data(), part.data() + part.size(), number);
    // Exactly the unit letter must be left after the number: 10m gives 600, while 1.5h and a bare
    // h are refused.
    if (unit == 0 || read.ec != std::errc() || read.ptr + 1 != part.data() + part.size())
        throw std::invalid_argument(fmt::format("Неверный формат времени: {}", part));
    // Multiplied in 64 bits, since a large number of hours would overflow an int.
    return std::int64_t{number} * unit;
}

int StringParser::GetSeconds(std::string_view time) {
    try {
        auto colon = time.find(':');
        // Without a colon the position is npos and the whole text is taken. 1h:30m gives 3600 +
        // 1800 = 5400.
        auto seconds = SecondsOfPart(time.substr(0, colon));
        if (colon != time.npos) {
            auto rest = time.substr(colon + 1);
            seconds += SecondsOfPart(rest.substr(0, rest.find(':'))); // further parts do not count
        }
        return std::in_range<int>(seconds) ? static_cast<int>(seconds) : -1;
    } catch (const std::invalid_argument&) {
        return -1;
    }
}

} // namespace Quillmere
