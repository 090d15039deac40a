#pragma once

#include "engine/data/DateTime.h"
#include "level/SessionGameBoardInfo.h"

namespace Quillmere {

// The daily puzzle in play, and the date in the calendar that it belongs to.
class DailyLevelInfo : public SessionGameBoardInfo {
public:
    int levelListIndex = 0;

    const DateTime& CalendarDate() const { return _date; }
    int Year() const { return _date.Year(); }
    int Month() const { return _date.Month(); }

private:
    DateTime _date = DateTime::Today();
};

} // namespace Quillmere
