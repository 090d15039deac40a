#pragma once

#include "core/data/CalendarData.h"
#include "daily/DailyLevelsConfig.h"
#include "economy/MiniBoxInfo.h"

namespace Quillmere {

// One month of the calendar: its played days, and what they earn. Rewards are known by their place in the
// month's list; the last one is for the whole month.
class CalendarMonth {
public:
    using MonthInfo = DailyLevelsConfig::CalendarInfo::MonthInfo;

    CalendarMonth(Shared<CalendarData::MonthData> record, Shared<MonthInfo> info);
    explicit CalendarMonth(const DateTime& date); // as saved and configured

    int DayCount() const;
    bool IsTodays() const;
    int LastOpenDay() const; // none of the future can be played
    bool IsPassed(int day) const;
    int DayToPlay() const; // today or the latest one missed; in past months the first. 0 when all are played
    int PassedCount() const { return static_cast<int>(_record->daysPassed.size()); }
    float Progress() const { return static_cast<float>(PassedCount()) / static_cast<float>(DayCount()); }

    std::vector<Shared<MiniBoxInfo>> MiniBoxes() const;
    int FinalIndex() const; // -1 when the month pays nothing
    Shared<RewardBox> Reward(int index) const;
    int DaysNeeded(int index) const;
    bool IsClaimed(int index) const;
    int DueReward() const; // the one to hand out now, or -1
    void Claim(int index) { _record->AddRewardCollected(index); }

private:
    Shared<CalendarData::MonthData> _record;
    Shared<MonthInfo> _info;
};

} // namespace Quillmere
