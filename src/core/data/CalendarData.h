#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// The daily level of a date: kept from the first time it is opened until it is won. Without a date it waits
// for the next one.
struct BindedDailyLevel : Record {
    int _day = 0, _month = 0, _year = 0, _level = 0;
    bool _binded = false;

    BindedDailyLevel() = default;
    BindedDailyLevel(const DateTime& date, int level) : _level(level) { BindDate(date); }
    static void Describe(TypeBuilder& type);
    void BindDate(const DateTime& date);
    void Unbind();
    bool EqualDate(const DateTime& date) const;
};

// The calendar of daily puzzles.
class CalendarData : public Record {
public:
    struct MonthData : Record {
        int year = 0, month = 0;
        Array<int> daysPassed;
        std::vector<int> rewardsCollected;

        MonthData() = default;
        MonthData(int yearNumber, int monthNumber) : year(yearNumber), month(monthNumber) {}
        static void Describe(TypeBuilder& type);
        void AddDayPassed(int dayNumber) { daysPassed.push_back(dayNumber); }
        void RemovePassedDay(int day);
        void AddRewardCollected(int value) { rewardsCollected.push_back(value); }
        bool SameMonth(int otherYear, int otherMonth) const {
            return year == otherYear && month == otherMonth;
        }
    };

    int CurrentDailyLevel = 1, LevelListIndex = 1;
    std::vector<Shared<MonthData>> _monthes;
    std::vector<Shared<BindedDailyLevel>> _bindedLevels;

    static void Describe(TypeBuilder& type);

    const std::vector<Shared<MonthData>>& Monthes() const { return _monthes; }
    int MonthCount() const { return static_cast<int>(_monthes.size()); }
    void BindLevel(const DateTime& date, int level);
    void UnbindMonth(int year, int month);
    void RemoveBindedLevel(int level);
    int GetUnbindedLevel() const;                   // -1 when there is none
    int GetBindedLevel(const DateTime& date) const; // -1 when there is none
    Shared<MonthData> AddMonth(int year, int month);
    Shared<MonthData> GetMonth(int year, int month); // made when it is missing
    Shared<MonthData> GetAndAddMonth(int year, int month) { return GetMonth(year, month); }
    Shared<MonthData> GetCurrentMonth();
    bool IsDayPassed(const DateTime& date);
    void RemoveAllBehindMonth(int year, int month);
};

} // namespace Quillmere
