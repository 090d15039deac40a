#pragma once

#include "core/StringParser.h"
#include "core/data/GameEnums.h"

#include <string>

namespace Quillmere {

// Texts of running timers.
class TimeConverter {
public:
    static std::string GetTimeString(double seconds, bool isSecond);
    static std::string DaysAndHours(const TimeParts& time); // in the language that is on
    static std::string GetTimeLocalize(double seconds, bool isNeedShowZeroMinute, LanguageTypeEnum language);
};

} // namespace Quillmere
