/*
 * Plays one daily level from the hub to its end, goes back to the calendar and then into an
 * ordinary level, checking coins, the day and the log on the way. It is one long story, in which
 * each script starts on the screen where the last one ended.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "daily/DailyLevelInfo.h"
#include "engine/LogLines.h"
#include "engine/data/DateTime.h"

using namespace Quillmere;

TEST(DailyLevel, IsPlayedFromTheHubAndBackToTheCalendar) {
    PlayerFolder folder;
    folder.StandAtLevel(17);
    // Made before the game, so that its start is covered too.
    LogLines log;
    GameRun game(folder);
    game.EnterHub();
    game.Play("wait 2\ntap Calendar\nwait 2\ntap Play\nuntil DailyGameScreen 10\nwait 2");
    // Looks the count up again at each call, so it can be compared before and after.
    auto coins = [] { return DataController::Instance()->GetGameData()->CurrentMoney; };
    int before = coins();
    // The puzzle explains itself between the first words.
    game.Play(
        "tap Dark\nwait 1\nswipe GRAPE\nwait 3\ntap Dark\nwait 1\nswipe LEMON\nwait 3\nswipe PLUM\nwait 3");
    EXPECT_GT(coins(), before);
    auto calendar = DataController::Instance()->GetCalendarData();
    DateTime day = RepositoryBase::CoreRepository().DailyLevelInfo().CalendarDate(); // midnight may pass
    // Three of the four words are found, and coins were paid for them, but the day passes only
    // with the last.
    EXPECT_FALSE(calendar->IsDayPassed(day));
    game.Play("swipe PEAR\nuntil ScreenDailyLevelComplete 10\nwait 4");
    EXPECT_TRUE(calendar->IsDayPassed(day));
    EXPECT_EQ(calendar->CurrentDailyLevel, 2);
    game.Play("tap ScreenDailyLevelComplete\nwait 4");
    EXPECT_EQ(Driver::GameHooks().screen(), "CalendarScreen");
    game.Play(
        "tap Close\nwait 1.5\ntap Calendar\nwait 2\ntap Close\nwait 1.5\ntap Play\nuntil GameScreen 10");
    EXPECT_EQ(log.All(), "");
}
