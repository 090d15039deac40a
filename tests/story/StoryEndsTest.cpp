#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"

#include <fmt/format.h>

using namespace Quillmere;

// The last task of a chapter has just been done.
struct StoryEndsTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void StandAfter(int episode, int chapter, int group) {
        folder.Save(fmt::format(
            R"("gameData":{{"AnyDailyLevelWasCompleted":true,"CurrentLevel":5,"CurrentMoney":0}},)"
            R"("storyData":{{"StoryCompletedData":{{"EpisodeNumber":{},"ChapterNumber":{},"GroupNumber":{},)"
            R"("TaskNumbers":[0]}}}},"dailyBonusData":{{"NextDailyBonusTime":"3000000000000000000"}})",
            episode, chapter, group));
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        GameManager::Instance()->ShowCompleteTaskPopup();
        game->Play("wait 1");
    }
    void TakeReward() { game->Play("tap Box\nuntil Claim 5\nwait 0.5\ntap Claim\nwait 4"); }
};

TEST_F(StoryEndsTest, AChapterPaysForTheNextTaskAndLeadsToIt) {
    StandAfter(1, 1, 4);
    ASSERT_TRUE(FindShown("ScreenChapterComplete"));
    TakeReward();
    EXPECT_FALSE(FindShown("ScreenEpisodeComplete"));
    EXPECT_TRUE(FindShown("JournalScreen"));
    EXPECT_EQ(MainStory::Instance()->currentChapter, 2);
}

TEST_F(StoryEndsTest, TheLastChapterEndsTheEpisode) {
    StandAfter(2, 3, 4);
    TakeReward();
    ASSERT_TRUE(FindShown("ScreenEpisodeComplete"));
    TakeReward();
    EXPECT_TRUE(FindShown("MainScreen"));
    EXPECT_GE(DataController::Instance()->GetGameData()->CurrentMoney, 800);
}
