/*
 * Plays the hub from saved progress and looks at where taps and waiting lead: to the calendar with
 * its tutorial, to the piggy bank, and to a hint at the next level. A test first saves a player
 * into the folder and then enters, since the game is started on that folder.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;

namespace {

struct HubTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // Takes bare JSON members, at least one, because another is appended after a comma.
    void Start(const std::string& data) {
        folder.Save(data + R"(,"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
        Enter();
    }
    void Enter() {
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    // The second of waiting lets a change of screen finish before its name is read.
    std::string ScreenAfter(const std::string& script) {
        game->Play(script + "\nwait 1");
        return Driver::GameHooks().screen();
    }
};

} // namespace

TEST_F(HubTest, LeadsToTheCalendarOnceItIsOpen) {
    Start(R"("gameData":{"CurrentLevel":17})");
    EXPECT_TRUE(FindShown("CalendarStep"));
    game->Play("tap Calendar\nuntil CalendarScreen 3\nuntil FirstDayStep 3");
    EXPECT_FALSE(FindShown("CalendarStep"));
    EXPECT_TRUE(TutorialManager::Instance()->IsTutorialComplete(TutorialType::Calendar, 0));
    game->Play("tap Play\nuntil DailyGameScreen 10");
}

TEST_F(HubTest, LeadsToThePiggyBank) {
    folder.StandAtLevel(30);
    Enter();
    EXPECT_EQ(ScreenAfter("tap Close"), "MainScreen"); // the question how the game is liked
    EXPECT_EQ(ScreenAfter("tap Piggy"), "BuyPiggyBankScreen");
    EXPECT_EQ(ScreenAfter("tap Close"), "MainScreen");
}

TEST_F(HubTest, PointsAtTheNextLevelWhileThePlayerRests) {
    Start(R"("gameData":{"CurrentLevel":3})");
    // The hint is still away after 10 seconds and there after 16. Opening the settings removes it,
    // and 20 more seconds do not bring it back.
    game->Run(10);
    EXPECT_FALSE(FindShown("PlayHint"));
    game->Run(6);
    EXPECT_TRUE(FindShown("PlayHint"));
    game->Play("tap OpenSettings\nwait 1");
    EXPECT_FALSE(FindShown("PlayHint"));
    game->Run(20);
    EXPECT_FALSE(FindShown("PlayHint"));
}
