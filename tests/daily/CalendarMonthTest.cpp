/*
 * Checks the calendar's rules without a screen: which day is offered, when a reward falls due, how
 * far the months can be turned and how the list of levels starts over. The fixture builds months
 * from plain lists of played days and reward marks. The date comes from SetToday, which has to be
 * called before anything that depends on the current day.
 */
#include "daily/calendar/CalendarMonth.h"

#include "daily/DailyLevelInfo.h"
#include "engine/TestRun.h"
#include "engine/async/AtExit.h"

#include <gtest/gtest.h>

using namespace Quillmere;

// 43,200 seconds after midnight is noon, well away from either change of date. The ticks are
// worked out once, so the clock stands still until it is set again.
static void SetToday(const char* date) {
    DateTime::SetClock([now = DateTime::Parse(date).AddSeconds(43'200).ToUtc().ticks] { return now; });
}

struct CalendarTest : testing::Test {
    TestRun run;
    // Members are destroyed in reverse order, so the clock is given back before the TestRun ends.
    AtExit<void (*)()> clock{[] { DateTime::SetClock({}); }};

    // The rewards are numbers of played days, and daysCount is the length of the progress bar,
    // which need not match the real month.
    static CalendarMonth Month(int year, int month, const Array<int>& played,
                               std::initializer_list<int> rewards = {}, int daysCount = 31) {
        auto record = MakeShared<CalendarData::MonthData>(year, month);
        record->daysPassed = played;
        auto info = MakeShared<CalendarMonth::MonthInfo>();
        info->_daysCount = daysCount;
        for (int days : rewards) info->_monthProgressReward.emplace_back()._dayPassed = days;
        return {record, info};
    }
    static CalendarMonth FirstDays(int count, int daysCount = 31) {
        Array<int> played;
        for (int day = 1; day <= count; ++day) played.push_back(day);
        return Month(2026, 1, played, {10, 20, 31}, daysCount);
    }
};

// A result of 0 means that nothing is left to play. With 15, 14 and 13 played on the 15th the
// search goes back to 12; on 2 April, with 1, 2 and 4 of March played, it goes forward to 3.
TEST_F(CalendarTest, OffersTodayThenTheLatestMissedDayAndInPastMonthsTheFirst) {
    struct {
        const char* today;
        std::initializer_list<int> played;
        int toPlay;
    } cases[] = {{"2026-03-15", {}, 15},      {"2026-03-15", {15}, 14},  {"2026-03-15", {15, 14, 13}, 12},
                 {"2026-03-01", {1}, 0},      {"2026-03-02", {1, 2}, 0}, {"2026-04-02", {}, 1},
                 {"2026-04-02", {1, 2, 4}, 3}};
    for (const auto& one : cases) {
        SetToday(one.today);
        EXPECT_EQ(Month(2026, 3, one.played).DayToPlay(), one.toPlay)
            << one.today << " " << one.played.size();
    }
}

TEST_F(CalendarTest, ARewardIsDueOnceItsShareOfTheMonthIsPlayed) {
    SetToday("2026-02-01");
    EXPECT_EQ(FirstDays(9).DueReward(), -1);
    auto month = FirstDays(20);
    EXPECT_EQ(month.DueReward(), 0); // one after the other
    month.Claim(0);
    EXPECT_EQ(month.DueReward(), 1);
    month.Claim(1);
    EXPECT_EQ(month.DueReward(), -1);
    EXPECT_FLOAT_EQ(month.MiniBoxes().at(0)->PositionInProgressbar(), 10 / 31.f);
    EXPECT_TRUE(month.MiniBoxes().at(1)->IsComplete());

    // A full month makes the last reward due at once, although 0 and 1 were not claimed, and
    // claiming it leaves nothing due.
    auto whole = FirstDays(31);
    EXPECT_EQ(whole.DueReward(), 2);
    whole.Claim(2);
    EXPECT_EQ(whole.DueReward(), -1);

    // The bar is shorter than the month.
    EXPECT_EQ(FirstDays(10, 30).DueReward(), -1);
    // 10 of 31 days is 0.323 and stays below the mark at 10 / 30 = 0.333; 11 of 31 is 0.355 and
    // passes it.
    EXPECT_EQ(FirstDays(11, 30).DueReward(), 0);
    EXPECT_EQ(Month(2026, 1, {1, 2, 3}).DueReward(), -1);
}

TEST_F(CalendarTest, MonthsCanBeTurnedWithinTheWindow) {
    SetToday("2026-01-31");
    auto config = MakeShared<DailyLevelsConfig>();
    config->_showPreviousMonths = true;
    DailyLevelInfo info(config);
    int changes = 0;
    info.MonthChanged.Add(&info, [&] { ++changes; });

    EXPECT_FALSE(info.CanIncreaseMonth());
    info.DecreaseMonth();
    info.DecreaseMonth();
    // Two months back is the limit. The 31st became the 30th because November is shorter.
    EXPECT_EQ(info.CalendarDate(), DateTime::Of(2025, 11, 30));
    EXPECT_FALSE(info.CanDecreaseMonth());
    EXPECT_TRUE(info.CanIncreaseMonth());
    info.SetDay(3);
    EXPECT_EQ(info.Day(), 3);
    EXPECT_EQ(changes, 2);
    // Setting the month that is already shown still raises MonthChanged, while SetDay above did
    // not.
    info.SetMonth(11); // a refresh
    EXPECT_EQ(changes, 3);

    info.SetTodayDate();
    info.SetTodayDate();
    EXPECT_TRUE(info.IsTodaysDay());
    EXPECT_EQ(changes, 4);
    SetToday("2026-02-01"); // the calendar stays open over midnight
    EXPECT_TRUE(info.CanIncreaseMonth());
}

TEST_F(CalendarTest, LevelsComeAgainOnceAllWerePlayed) {
    auto config = MakeShared<DailyLevelsConfig>();
    auto& english = config->_dailyLevels.emplace_back();
    english._gameLevels.resize(100);
    // GetGameLevels corrects the position it is given: 99 still fits into 100 levels and stays,
    // 100 and 250 are past the end and both come back as 69.
    for (auto [position, plays] : {std::pair(99, 99), {100, 69}, {250, 69}}) {
        config->GetGameLevels(LanguageTypeEnum::English, position);
        EXPECT_EQ(position, plays);
    }
    english._gameLevels.resize(20);
    int position = 20;
    config->GetGameLevels(LanguageTypeEnum::English, position);
    EXPECT_EQ(position, 1);
}
