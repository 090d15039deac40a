/*
 * Finishes the last task of a chapter and follows the screens after it: the chapter's reward,
 * perhaps a chest or the end of the episode, and the hub again. The save is set one group before
 * the end, so that a single task is enough. Coins are checked both in the save and on the bar,
 * because the two may differ while rewards are still being shown.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/RewardBox.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/ui/Text.h"
#include "story/MainStory.h"
#include "story/StoryPlayer.h"
#include "ui/ProgressbarMiniBox.h"

using namespace Quillmere;

// The last task of a chapter is done.
struct StoryEndsTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // Group groupBefore is saved with both its tasks done, so the hub offers the one after it, the
    // chapter's last. Doubled braces come out of fmt as single ones, which leaves plain JSON.
    void DoLastTask(int episode, int chapter, int groupBefore) {
        folder.StandInStory(
            fmt::format(R"({{"EpisodeNumber":{},"ChapterNumber":{},"GroupNumber":{},"TaskNumbers":[0,1]}})",
                        episode, chapter, groupBefore),
            9);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        StoryPlayer(*game).StartTask();
        StoryPlayer(*game).GoOnUntil("ScreenChapterComplete");
        TakeReward();
    }
    void TakeReward() { game->Play("tap Box\nuntil Claim 5\nwait 0.5\ntap Claim\nwait 4"); }
    static int Coins() { return DataController::Instance()->GetGameData()->CurrentMoney; }
};

TEST_F(StoryEndsTest, AChapterLeadsToTheNextOne) {
    DoLastTask(1, 1, 3);
    EXPECT_FALSE(FindShown("ScreenEpisodeComplete"));
    EXPECT_TRUE(FindShown("ScreenNewLocation")); // where that begins
    StoryPlayer(*game).GoOnUntil("MainScreen");
    EXPECT_EQ(MainStory::Instance()->currentChapter, 2);
    EXPECT_EQ(Coins(), 100);
}

TEST_F(StoryEndsTest, AChapterMayGiveAChest) {
    // Not done through DoLastTask, because the reward has to be changed between the start of the
    // game, which brings the balance, and the task that pays it.
    folder.StandInStory(R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":3,"TaskNumbers":[0,1]})", 9);
    game = std::make_unique<GameRun>(folder);
    RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(1)->GetChapterReward(1)->rewardBox =
        MakeShared<RewardBox>(ChestType::middle);
    game->EnterHub();
    StoryPlayer(*game).StartTask();
    StoryPlayer(*game).GoOnUntil("NewChestScreen");
    EXPECT_EQ(FindShown("NewChestScreen/Panel/Name")->Get<Text>()->text, "Chest");
    StoryPlayer(*game).GoOnUntil("MainScreen");
    EXPECT_EQ(DataController::Instance()->ChestDataHandler().GetCountPlayerChest(ChestType::middle), 1);
}

// The story stands in the next chapter by then.
TEST_F(StoryEndsTest, AFinishedChapterShowsItsOwnGifts) {
    folder.StandInStory(R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":3,"TaskNumbers":[0,1]})", 9);
    game = std::make_unique<GameRun>(folder);
    game->EnterHub();
    StoryPlayer(*game).StartTask();
    StoryPlayer(*game).GoOnUntil("TaskCompleteScreen");
    auto boxes = FindShown("TaskCompleteScreen")->GetAllDown<ProgressbarMiniBox>(false);
    // One box belongs to chapter 1. Boxes looked up by the story's current place would be those of
    // chapter 2.
    EXPECT_EQ(boxes.size(), 1u);
}

TEST_F(StoryEndsTest, TheLastChapterEndsTheEpisode) {
    DoLastTask(2, 3, 3);
    ASSERT_TRUE(FindShown("ScreenEpisodeComplete"));
    EXPECT_EQ(Coins(), 350); // all is paid, and the bar counts what was shown
    // The save has all 350 at once, but the bar shows 150 after the chapter's box. The other 200
    // follow when the second TakeReward opens the episode's box.
    EXPECT_EQ(Service<CurrencyService>()->GetShownCount(RewardTypeEnum::Money), 150);
    auto home = MakeShared<RenovationData::HomeData>();
    home->IsComplete = true;
    DataController::Instance()->GetRenovationData()->HomesData = {home};
    TakeReward();
    StoryPlayer(*game).GoOnUntil("MainScreen"); // past a place that is new to this player
    EXPECT_EQ(Service<CurrencyService>()->GetShownCount(RewardTypeEnum::Money), 350);
    game->Play("until HousesStep 10"); // those that are left are the next thing to do
}
