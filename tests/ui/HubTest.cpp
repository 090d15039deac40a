#include "GameRun.h"
#include "PlayerFolder.h"

#include "ui/TutorialManager.h"

using namespace Quillmere;

TEST(Hub, LeadsToTheCalendarOnceItIsOpen) {
    PlayerFolder folder;
    folder.Save(
        R"("gameData":{"CurrentLevel":6},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
    GameRun game(folder);
    game.EnterHub();
    EXPECT_TRUE(FindShown("CalendarStep"));
    game.Play("tap Calendar\nuntil CalendarScreen 3\nuntil FirstDayStep 3");
    EXPECT_FALSE(FindShown("CalendarStep"));
    EXPECT_TRUE(TutorialManager::Instance()->IsTutorialComplete(TutorialType::Calendar, 0));
    game.Play("tap Play\nuntil DailyGameScreen 10");
}

TEST(Hub, PointsAtTheNextLevelWhileThePlayerRests) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    game.EnterHub();
    game.Run(10);
    EXPECT_FALSE(FindShown("PlayHint"));
    game.Run(6);
    EXPECT_TRUE(FindShown("PlayHint"));
    game.Play("tap OpenSettings\nwait 1");
    EXPECT_FALSE(FindShown("PlayHint"));
    game.Run(20);
    EXPECT_FALSE(FindShown("PlayHint"));
}
