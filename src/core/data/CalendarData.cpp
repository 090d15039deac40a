/*
 * Remembers which daily level belongs to which date and which days of each month were won. A level
 * gets a date through BindLevel, is found again by that date, and goes back to waiting when its
 * month is unbound. Month records are made on demand by GetMonth, so even a question such as
 * IsDayPassed can add one. Searches run in list order and take the first match.
 */
#include "core/data/CalendarData.h"

#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void BindedDailyLevel::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.DailyGame.BindedDailyLevel"), BindedDailyLevel, _day, _month, _year,
           _level, _binded);
}

void BindedDailyLevel::BindDate(const DateTime& date) {
    _day = date.Day();
    _month = date.Month();
    _year = date.Year();
    _binded = true;
}

// Keeps _level, so the entry can be given another date. The zeros match no real date in EqualDate.
void BindedDailyLevel::Unbind() {
    _day = _month = _year = 0;
    _binded = false;
}

bool BindedDailyLevel::EqualDate(const DateTime& date) const {
    return _year == date.Year() && _month == date.Month() && _day == date.Day();
}

void CalendarData::MonthData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.CalendarData+MonthData"), MonthData, year, month, daysPassed,
           rewardsCollected);
}

// Takes out one entry only; AddDayPassed does not check for duplicates, so a day added twice stays
// passed after one call.
void CalendarData::MonthData::RemovePassedDay(int day) {
    auto found = std::ranges::find(daysPassed, day);
    if (found != daysPassed.end()) daysPassed.erase(found);
}

void CalendarData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.CalendarData"), CalendarData, CurrentDailyLevel, LevelListIndex,
           _monthes, _bindedLevels);
}

// A level that already has a date keeps it, and the new date is ignored. If level 7 was unbound,
// binding it to 5 March reuses its entry; if it has no entry, one is appended.
void CalendarData::BindLevel(const DateTime& date, int level) {
    for (auto& one : _bindedLevels) {
        if (one->_level != level) continue;
        if (!one->_binded) one->BindDate(date);
        return;
    }
    _bindedLevels.push_back(MakeShared<BindedDailyLevel>(date, level));
}

// The entries stay in the list without a date, where GetUnbindedLevel can find them.
void CalendarData::UnbindMonth(int year, int month) {
    for (auto& one : _bindedLevels)
        if (one->_year == year && one->_month == month) one->Unbind();
}

void CalendarData::RemoveBindedLevel(int level) {
    auto found = std::ranges::find_if(_bindedLevels, [&](auto& one) { return one->_level == level; });
    if (found != _bindedLevels.end()) _bindedLevels.erase(found);
}

// Does not bind or remove the level: repeated calls return the same one until BindLevel or
// RemoveBindedLevel changes it.
int CalendarData::GetUnbindedLevel() const {
    auto found = std::ranges::find_if(_bindedLevels, [](auto& one) { return !one->_binded; });
    return found == _bindedLevels.end() ? -1 : (*found)->_level;
}

int CalendarData::GetBindedLevel(const DateTime& date) const {
    auto found = std::ranges::find_if(_bindedLevels, [&](auto& one) { return one->EqualDate(date); });
    return found == _bindedLevels.end() ? -1 : (*found)->_level;
}

Shared<CalendarData::MonthData> CalendarData::AddMonth(int year, int month) {
    return _monthes.emplace_back(MakeShared<MonthData>(year, month));
}

Shared<CalendarData::MonthData> CalendarData::GetMonth(int year, int month) {
    auto found = std::ranges::find_if(_monthes, [&](auto& one) { return one->SameMonth(year, month); });
    return found == _monthes.end() ? AddMonth(year, month) : *found;
}

Shared<CalendarData::MonthData> CalendarData::GetCurrentMonth() {
    DateTime today = DateTime::Today();
    return GetMonth(today.Year(), today.Month());
}

bool CalendarData::IsDayPassed(const DateTime& date) {
    auto days = GetMonth(date.Year(), date.Month())->daysPassed;
    return std::ranges::find(days, date.Day()) != days.end();
}

// Months with won days stay: it may be the clock that is ahead.
void CalendarData::RemoveAllBehindMonth(int year, int month) {
    // For March 2024, both February 2024 and December 2023 are behind. Their levels lose their
    // dates even when the month itself stays because of its won days. UnbindMonth changes only
    // _bindedLevels, so _monthes is not altered while it is being filtered.
    std::erase_if(_monthes, [&](auto& one) {
        bool behind = one->year < year || (one->year == year && one->month < month);
        if (behind) UnbindMonth(one->year, one->month);
        return behind && one->daysPassed.empty();
    });
}

} // namespace Quillmere
