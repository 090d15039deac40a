/*
 * Hands made-up tasks to the story and follows the screens that show what they brought, back to
 * the hub. The constructor starts a real game and then replaces its letters and things with a tiny
 * set, so that the cases can rely on known indexes and texts. Do passes a task on in three steps,
 * and the cases then compare the screens with the story data in the save.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/ui/Text.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "story/TaskController.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/screens/FlyCodeScreen.h"
#include "ui/GUIController.h"

using namespace Quillmere;

using TaskReward = StoryLevelInfo::LevelReward;

// What a finished task brings, each on its own screen, and then the hub again.
struct StoryElementScreensTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Ref<MainStory> story;
    Shared<StoryData> data;

    StoryElementScreensTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        story = MainStory::Instance();
        data = DataController::Instance()->GetStoryData();
        auto& configs = RepositoryBase::ConfigRepository();
        // Has to come after the game is made, as these are the running game's configs. Letter 0
        // lacks one word and letter 1 lacks two, which the cases below build on.
        configs.Messages->messageInfoList.clear();
        for (int words : {1, 2}) {
            auto letter = MakeShared<MessagesConfig::MessageInfo>();
            letter->MessageKeyLocalization = "My {0}";
            letter->messagePartsList.assign(static_cast<std::size_t>(words), "grandchild");
            configs.Messages->messageInfoList.push_back(letter);
        }
        auto lamp = MakeShared<ArtifactInfo>();
        lamp->ArtifactNameKey = "lamp";
        configs.ArtifactsInfo->artifactInfoList = {lamp};
    }
    void Continue() { TaskController::Instance()->ShowNextStoryElement(false, false, false); }
    void Do(const Shared<StoryLevelInfo>& task) {
        story->SetPendingElements(*task);
        StoryRewards::Keep(*task);
        Continue();
    }
    // Words and things both come up on ScreenNewArtifact, so this serves for either.
    void Find(const Shared<TaskReward>& reward) {
        auto task = MakeShared<StoryLevelInfo>();
        task->CurrentLevelReward = reward;
        Do(task);
        game->Play("until ScreenNewArtifact 1\nwait 1");
    }
    void ExpectHub() {
        game->Play("wait 1.2");
        EXPECT_TRUE(FindShown("MainScreen"));
        EXPECT_FALSE(FindShown("StoryElement"));
    }
};

TEST_F(StoryElementScreensTest, ALetterIsKeptOnce) {
    auto task = MakeShared<StoryLevelInfo>();
    task->CurrentLevelReward = MakeShared<TaskReward>(LevelRewardEnum::Message);
    task->CurrentLevelReward->messageReward->MessageIndex = 1;
    Do(task);
    game->Play("wait 1");
    EXPECT_NE(FindShown("LetterText")->Get<Text>()->text.find("____"), std::string::npos);
    // The second tap hits a screen that has already been told to go on. It must neither store the
    // letter again nor raise the count of new ones.
    game->Play("tap Continue\ntap Continue\nwait 0.1");
    ASSERT_EQ(data->FoundedTornLetters.size(), 1u);
    EXPECT_EQ(data->FoundedTornLetters[0]->LetterIndex, 1);
    EXPECT_EQ(data->CountNewElementsForLetters, 1);
    ExpectHub();
}

TEST_F(StoryElementScreensTest, AWordCompletesTheFirstLetterThatLacksOne) {
    for (int i : {0, 1}) data->FoundedTornLetters.push_back(MakeShared<StoryData::TornLetterSaveData>(i));
    // Letter 0 has only one gap, so sticker 0 completes it. The new word, part 1, therefore
    // belongs to letter 1, whose list must then hold just that index.
    data->FoundedTornLetters[0]->StickersFoundedIndexes = {0};
    auto reward = MakeShared<TaskReward>(LevelRewardEnum::MessagePart);
    reward->messagePartReward->MessageIndex = 1;
    reward->messagePartReward->MessagePartIndex = 1;
    Find(reward);
    EXPECT_EQ(FindShown("Word")->Get<Text>()->text, "grandchild");
    EXPECT_EQ(FindShown("Sticker")->Size().x, 550);
    EXPECT_EQ(data->FoundedTornLetters[1]->StickersFoundedIndexes, std::vector{1});
    EXPECT_EQ(data->CountNewElementsForLetters, 1);
    game->Play("tap Continue");
    ExpectHub();
    EXPECT_FALSE(story->ItemReward);
}

TEST_F(StoryElementScreensTest, AThingIsFoundAndGivenAway) {
    Find(MakeShared<TaskReward>(LevelRewardEnum::Artifact));
    EXPECT_EQ(FindShown("Name")->Get<Text>()->text, "lamp");
    // The save keeps a found thing by its name key, not by its index.
    EXPECT_EQ(data->ArtifactsFounded, std::vector<std::string>{"lamp"});
    game->Play("tap Continue");
    ExpectHub();

    // Two elements wait at once here. The letter is shown first, and the lamp follows only after
    // Continue; by then it has already left the save, although its screen still shows its name.
    story->SetIsCodeLetterFound(true, u'Q'); // comes first
    auto task = MakeShared<StoryLevelInfo>();
    task->LevelType = LevelTypeEnum::GiveItem;
    task->levelItemInfo = MakeShared<StoryLevelInfo::StoryLevelInfoItem>();
    Do(task);
    game->Play("wait 0.3");
    EXPECT_FALSE(FindShown("Continue")); // it comes after the applause has begun
    game->Play("wait 1");
    EXPECT_EQ(FindShown("Symbol")->Get<Text>()->text, "Q");
    game->Play("tap Continue\nwait 2");
    EXPECT_TRUE(data->ArtifactsFounded.empty());
    EXPECT_EQ(FindShown("Name")->Get<Text>()->text, "lamp");
    game->Play("tap Continue");
    ExpectHub();
}

// This hub has no code for the letter to fly to. The screen still shows it at 0.2 seconds, but
// must have closed itself by 0.7, without a tap.
TEST_F(StoryElementScreensTest, ALetterWithoutACodeOnTheHubVanishes) {
    story->SetIsCodeLetterFound(true, u'Q');
    GUIController::Instance()->ShowScreen<FlyCodeScreen>(false, {}, false, false);
    game->Run(0.2);
    EXPECT_TRUE(FindShown("Symbol"));
    game->Run(0.5);
    EXPECT_FALSE(FindShown("FlyCodeScreen"));
}
