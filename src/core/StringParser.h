#pragma once

#include <string>
#include <string_view>

namespace Quillmere {

// Names on the wire, and texts of times and amounts.
class StringParser {
public:
    // `LevelStarted` gives level_started: "_" before each upper-case letter but the first, all in lower case.
    static std::string NameFormation(std::string_view name);
    // The same without "Screen", "Popup" and "(Clone)".
    static std::string ScreenNameFormation(std::string_view screenName);

    static std::string GetTimeString(float t, bool isNeedSecond, bool isNeedMilli, bool isNeedDesc);
    static void GetTime(float t, int& hours, int& minutes, int& seconds);
    static std::string GetMoneyStringFormat(long money) { return std::to_string(money); }
    static std::string GetPercentString(int maxLength, float f);
    static std::string GetPercentString(float f) { return GetPercentString(3, f); }
    // "24h" or "1h:30m"; -1 when it cannot be read.
    static int GetSeconds(std::string_view time);
};

// Days, hours and so on of a length of time, taken to the nearest millisecond.
struct TimeParts {
    long days;
    int hours, minutes, seconds, milliseconds;
    explicit TimeParts(double length);
};

} // namespace Quillmere
