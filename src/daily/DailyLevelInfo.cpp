/*
 * Moves the calendar date and tells listeners when the month has been set anew. SetTodayDate
 * raises MonthChanged only if the month differs, while the month methods raise it on each call.
 */
#include "daily/DailyLevelInfo.h"

#include <cstdlib>

namespace Quillmere {

// Numbers months without a gap at New Year: December 2023 gives 24288 and January 2024 gives
// 24289.
static int MonthNumber(const DateTime& date) { return date.Year() * 12 + date.Month(); }

void DailyLevelInfo::SetTodayDate() {
    bool wasTodaysMonth = IsTodaysMonth();
    _date = DateTime::Today();
    if (!wasTodaysMonth) MonthChanged.Raise();
}

void DailyLevelInfo::SetDay(int newDay) { _date = _date.AddDays(newDay - Day()); }

void DailyLevelInfo::MoveMonths(int months) {
    _date = _date.AddMonths(months);
    MonthChanged.Raise();
}

// Step by step, so that the day shrinks to the shortest month on the way.
void DailyLevelInfo::SetMonth(int newMonth) {
    int step = newMonth > Month() ? 1 : -1;
    for (int left = std::abs(newMonth - Month()); left > 0; --left) _date = _date.AddMonths(step);
    MonthChanged.Raise();
}

void DailyLevelInfo::SelectMonthBack(int months) {
    _date = DateTime::Today();
    MoveMonths(-months);
}

bool DailyLevelInfo::CanIncreaseMonth() const {
    return !_dailyLevelsConfig->ShowPreviousMonths() || MonthNumber(_date) < MonthNumber(DateTime::Today());
}

bool DailyLevelInfo::CanDecreaseMonth() const {
    // With a count of 2 and today in March, January is the first month: February can still go
    // back, January can't.
    int firstMonth = MonthNumber(DateTime::Today()) - _dailyLevelsConfig->PreviousMonthsCount();
    return !_dailyLevelsConfig->ShowPreviousMonths() || MonthNumber(_date) > firstMonth;
}

bool DailyLevelInfo::IsTodaysMonth() const { return MonthNumber(_date) == MonthNumber(DateTime::Today()); }

} // namespace Quillmere
