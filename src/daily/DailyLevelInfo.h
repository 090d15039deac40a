#pragma once

#include "daily/DailyLevelsConfig.h"
#include "engine/data/DateTime.h"
#include "level/SessionGameBoardInfo.h"

namespace Quillmere {

// The daily puzzle in play, and the date in the calendar that it belongs to. Every run starts on today's.
class DailyLevelInfo : public SessionGameBoardInfo {
public:
    Event<> MonthChanged;

    explicit DailyLevelInfo(Shared<DailyLevelsConfig> config) : _dailyLevelsConfig(std::move(config)) {}

    const DateTime& CalendarDate() const { return _date; }
    int Year() const { return _date.Year(); }
    int Month() const { return _date.Month(); }
    int Day() const { return _date.Day(); }
    int LevelListIndex() const { return _levelListIndex; } // of the level in play
    void SetLevelListIndex(int index) { _levelListIndex = index; }

    void SetTodayDate();
    void SetDay(int newDay);
    void IncreaseDay() { _date = _date.AddDays(1); }
    void DecreaseDay() { _date = _date.AddDays(-1); }
    void IncreaseMonth() { MoveMonths(1); }
    void DecreaseMonth() { MoveMonths(-1); }
    void SetMonth(int newMonth);      // of the same year; the present one refreshes the calendar
    void SelectMonthBack(int months); // so many before today's
    bool CanIncreaseMonth() const;
    bool CanDecreaseMonth() const;
    bool IsTodaysMonth() const;
    bool IsTodaysDay() const { return _date == DateTime::Today(); }

private:
    void MoveMonths(int months);

    Shared<DailyLevelsConfig> _dailyLevelsConfig;
    DateTime _date = DateTime::Today();
    int _levelListIndex = 0;
};

} // namespace Quillmere
