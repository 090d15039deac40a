/*
 * Drives a running game through GameRun and asks GameManager for its decisions: about the daily
 * bonus, the level of a date, the way out of a story level. PlayerFolder writes a save at level 3
 * before each game is constructed, since the game reads it at its start. After that the tests
 * change records behind DataController or lists in the configs and put the same question to the
 * manager again.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/timers/TimerModel.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameLevelConfig.h"
#include "daily/GameLevelInformation.h"
#include "engine/LogLines.h"
#include "services/analytics/EventLog.h"
#include "ui/tutorial/NewUserFlowConfig.h"

using namespace Quillmere;

TEST(GameManager, OutlivesAMainSceneThatIsLoadedAgain) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    LogLines log;
    GameRun game(folder);
    game.EnterHub();
    World::LoadScene("MainGame");
    game.Run(1);
    auto timer = MakeOwned<TimerModel>(100.f);
    GameManager::Instance()->TimersManager.RegistrateTimer(timer.get());
    game.Run(10.5);
    // Ten ticks of a second leave 90 of 100. Were a timer ticked twice a second after the reload,
    // about 80 would be left.
    EXPECT_NEAR(timer->SecondsLeft(), 90, 1);
    game.Play("until MainScreen 20\ntap Play\nuntil Wheel 10\nwait 1.2\nswipe BAT\nwait 1");
    EXPECT_EQ(log.All(), "");
}

TEST(GameManager, TellsWhetherALevelWasJustPaidFor) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    game.EnterLevel();
    game.Play("tap Gear\nwait 0.5\ntap Exit");
    EXPECT_TRUE(FindShown("Calm")); // the hub comes under a cover
    game.Play("wait 2\ntap Play\nuntil Wheel 10\nwait 1");
    // Waits for work in the background, lest the file be read before the last events stand in it.
    Background::WaitUntilIdle();
    auto events = UserFiles::Read(EventLog::FileName).value_or("");
    auto first = events.find("state: (string) just_paid_for"), second = events.find("was_paid_for");
    // A missing first text gives npos, the greatest value, and fails here; a missing second one
    // would pass, so it has its own check.
    EXPECT_LT(first, second);
    EXPECT_NE(second, events.npos);
}

TEST(GameManager, TheDailyBonusComesOnceItsDayHasCome) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    game.EnterHub();
    auto manager = GameManager::Instance();
    auto bonus = DataController::Instance()->GetDailyBonusData();
    bonus->IsFirstDailyBonus = true;
    EXPECT_FALSE(manager->CanShowDailyBonus());
    DataController::Instance()->GetGameData()->CurrentLevel = 50;
    EXPECT_TRUE(manager->CanShowDailyBonus());

    bonus->IsFirstDailyBonus = false;
    for (double hoursLate : {-1, 1, 30}) {
        // -1 hours late gives a time 3600 seconds ahead.
        bonus->NextDailyBonusTime = DateText(DateTime::Now().AddSeconds(-3600 * hoursLate));
        EXPECT_EQ(manager->CanShowDailyBonus(), hoursLate > 0) << hoursLate;
    }
}

TEST(GameManager, ADateKeepsItsDailyLevel) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    game.EnterHub();
    auto& english = RepositoryBase::ConfigRepository().DailyLevels()->_dailyLevels.emplace_back();
    for (int id = 1; id <= 9; ++id) {
        english._gameLevels.push_back(MakeShared<GameLevelConfig>());
        english._gameLevels.back()->gameLevelInfo->GameLevelId = id;
    }
    auto manager = GameManager::Instance();
    auto calendar = DataController::Instance()->GetCalendarData();
    calendar->LevelListIndex = 2;
    // Before a day is set the level at the index is told, but neither bound nor used up.
    EXPECT_EQ(manager->CurrentDailyLevel()->GameLevelId, 2);
    EXPECT_TRUE(calendar->_bindedLevels.empty());
    calendar->CurrentDailyLevel = 3;
    // The first call binds level 2 to the day and moves the index to 3; the second finds the
    // binding and moves nothing.
    for (int i = 0; i < 2; ++i) EXPECT_EQ(manager->CurrentDailyLevel()->GameLevelId, 2);
    EXPECT_EQ(calendar->LevelListIndex, 3);
    calendar->LevelListIndex = 9; // all were played: from then on they come again
    for (int id : {1, 2, 3}) {
        // Otherwise the binding would answer with the first level three times.
        calendar->_bindedLevels.clear();
        EXPECT_EQ(manager->CurrentDailyLevel()->GameLevelId, id);
    }
    RepositoryBase::ConfigRepository().DailyLevels()->_dailyLevels.clear();
    EXPECT_FALSE(manager->CurrentDailyLevel());
}

TEST(GameManager, LeavesAStoryLevelForTheHubOrForANewPlayersNextStep) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    game.EnterLevel();
    auto manager = GameManager::Instance();
    manager->TryExitFromStoryLevel(false);
    game.Play("until MainScreen 3\nwait 1");

    DataController::Instance()->GetStoryData()->StoryCompletedData->IsUnlockChapter = false;
    NewUserFlowConfig::UserFlow toLevel;
    toLevel._startFlowPosition = GameFlowPositionType::Story;
    auto closed = toLevel;
    closed._isLock = true;
    closed._nextFlowPosition = GameFlowPositionType::Hub;
    // The locked flow stands first and leads to the hub, so the wheel appears just if the manager
    // passes over it.
    RepositoryBase::ConfigRepository().NewUserFlow->_userFlows = {closed, toLevel};
    manager->TryExitFromStoryLevel(false);
    game.Play("until Wheel 5");
}
