/*
 * Answers what a calendar month holds by combining two sources: the saved record of played days
 * and claimed rewards, and the configured reward list. The rewards before the last are mini boxes
 * along the bar, and the last is for the full month. Without a configuration FinalIndex is -1,
 * which keeps the loops and the index checks here from touching _info.
 */
#include "daily/calendar/CalendarMonth.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"

#include <algorithm>

namespace Quillmere {

CalendarMonth::CalendarMonth(Shared<CalendarData::MonthData> record, Shared<MonthInfo> info)
    : _record(std::move(record)), _info(std::move(info)) {}

CalendarMonth::CalendarMonth(const DateTime& date)
    : CalendarMonth(DataController::Instance()->GetCalendarData()->GetMonth(date.Year(), date.Month()),
                    RepositoryBase::ConfigRepository().DailyLevels()->GetMonthInfo(date.Month())) {}

int CalendarMonth::DayCount() const { return DaysInMonth(_record->year, _record->month); }

bool CalendarMonth::IsTodays() const {
    DateTime today = DateTime::Today();
    return _record->SameMonth(today.Year(), today.Month());
}

// Any month but today's counts as over and gives its full length.
int CalendarMonth::LastOpenDay() const { return IsTodays() ? DateTime::Today().Day() : DayCount(); }

bool CalendarMonth::IsPassed(int day) const {
    return std::ranges::find(_record->daysPassed, day) != _record->daysPassed.end();
}

int CalendarMonth::DayToPlay() const {
    int last = LastOpenDay();
    for (int i = 1; i <= last; ++i) {
        // On the 10th this tries 10, 9, 8 and so on; in another month 1, 2, 3.
        int day = IsTodays() ? last + 1 - i : i;
        if (!IsPassed(day)) return day;
    }
    return 0;
}

int CalendarMonth::FinalIndex() const {
    // An empty reward list gives -1 too, just like a missing configuration.
    return _info ? static_cast<int>(_info->GetProgressReward().size()) - 1 : -1;
}

Shared<RewardBox> CalendarMonth::Reward(int index) const {
    return index < 0 ? Shared<RewardBox>()
                     : _info->GetProgressReward()[static_cast<std::size_t>(index)].Reward();
}

int CalendarMonth::DaysNeeded(int index) const {
    return index < 0 ? 0 : _info->GetProgressReward()[static_cast<std::size_t>(index)].DayPassed();
}

bool CalendarMonth::IsClaimed(int index) const {
    return std::ranges::find(_record->rewardsCollected, index) != _record->rewardsCollected.end();
}

std::vector<Shared<MiniBoxInfo>> CalendarMonth::MiniBoxes() const {
    std::vector<Shared<MiniBoxInfo>> boxes;
    for (int i = 0; i < FinalIndex(); ++i) {
        float place = static_cast<float>(DaysNeeded(i)) / static_cast<float>(_info->GetDaysCount());
        boxes.push_back(MakeShared<MiniBoxInfo>(DaysNeeded(i), place, Reward(i), IsClaimed(i)));
    }
    return boxes;
}

// A box stands on a bar of the configured length, while the bar fills by the real length of the month.
int CalendarMonth::DueReward() const {
    int last = FinalIndex();
    // A full month with rewards is settled here, by the last one alone; the mini boxes below are
    // not considered for it.
    if (last >= 0 && PassedCount() == DayCount()) return IsClaimed(last) ? -1 : last;
    // Multiplied crosswise to compare the shares in whole numbers. With a bar of 30 days, a box at
    // 10 and a month of 31, ten played days give 300 against 310, and eleven give 330, which is
    // enough.
    for (int i = 0; i < last; ++i)
        if (!IsClaimed(i) && PassedCount() * _info->GetDaysCount() >= DaysNeeded(i) * DayCount()) return i;
    return -1;
}

} // namespace Quillmere
