/*
 * Checks two small records of progress: how often the completed level offers its task, and how far
 * goal texts have grown. The first runs on settings changed in the loaded config, the second on a
 * record that two GoalInfo objects share in turn.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/repositories/UIRepository.h"
#include "level/LevelCompletedAdditionalData.h"
#include "level/ScreensSettingsConfig.h"
#include "story/GoalInfo.h"
#include "story/configs/ChapterEvent.h"

using namespace Quillmere;

TEST(LevelCompletedAdditionalData, OffersTheTaskLessOftenOnceItsPriceIsReached) {
    PlayerFolder folder;
    GameRun game(folder);
    auto settings = RepositoryBase::ConfigRepository().ScreensSettings->_levelCompletedSettings;
    settings->_useTaskView = true;
    settings->_taskViewShowAfterCompletedBarCount = 1;
    settings->_taskViewShowStep = 3;
    auto& data = *RepositoryBase::UIRepository().LevelCompletedAdditionalData;
    for (int i = 0; i < 3; ++i) EXPECT_TRUE(data.CanShowTaskView()); // while the player saves up
    data.TaskViewProgressbarCompleted = true;
    // The count of 1 grants the first call; then, with the step of 3, calls 2, 5 and 8 show.
    for (bool shows : {true, true, false, false, true, false, false, true})
        EXPECT_EQ(data.CanShowTaskView(), shows);
    data.ResetTaskViewShowDelay();
    // The ninth call would say no without the reset.
    EXPECT_TRUE(data.CanShowTaskView());
}

TEST(GoalInfo, RemembersHowFarTheTextsOfGoalsHaveGrown) {
    TestRun run;
    auto record = MakeShared<SerializableGoalData>();
    GoalInfo goals(record);
    auto goal = MakeShared<ChapterEvent>();
    goal->_guid = "a";
    goals.SetChapterGoal({goal});
    goals.UpdateDescription("a");
    goals.UpdateDescription("b"); // of another chapter
    goals.SetAchievedGoal(*goal);
    goals.Serialize();
    // Reads what Serialize put into the shared record, as a restart would.
    GoalInfo restarted(record);
    EXPECT_EQ(restarted.GetCurrentGoalDescriptionProgress("a"), 1);
    EXPECT_FALSE(restarted.IsCurrentChapterGoalContainGoalGuid("b"));
    EXPECT_EQ(restarted.LastAchievedChapterGoalGUID(), "a");
}
