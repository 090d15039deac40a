#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "engine/LogLines.h"
#include "engine/ui/Text.h"
#include "story/MainStory.h"
#include "story/journal/JournalScreen.h"
#include "story/journal/letters/TornNote.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

#include <fmt/format.h>

using namespace Quillmere;

// The journal of a player in the middle of the second chapter.
struct JournalTest : testing::Test {
    PlayerFolder folder;
    LogLines log;
    std::unique_ptr<GameRun> game;

    JournalTest() {
        folder.Save(
            R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":6,"CurrentTickets":0},)"
            R"("userData":{"oldUser":true},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},)"
            R"("storyData":{"ArtifactsFounded":["artifact.oil_can"],"CountNewElementsForLetters":1,)"
            R"("FoundedTornLetters":[{"LetterIndex":0,"StickersFoundedIndexes":[1]}],)"
            R"("StoryCompletedData":{"EpisodeNumber":1,"ChapterNumber":2,"GroupNumber":1}})");
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        game->PassTutorials();
        GUIController::Instance()->ShowScreen<JournalScreen>(true);
        game->Run(2);
    }
    static std::string Read(const char* object) {
        auto shown = FindShown(object);
        return shown ? shown->GetDown<Text>()->text : "nothing";
    }
};

TEST_F(JournalTest, ShowsEachOfItsPages) {
    auto story = DataController::Instance()->GetStoryData();
    EXPECT_TRUE(FindShown("GameTaskButton"));
    EXPECT_TRUE(FindShown("NewLetters"));
    game->Play("tap LettersTab\nwait 1");
    EXPECT_EQ(story->CountNewElementsForLetters, 0);
    EXPECT_FALSE(FindShown("GameTaskButton"));
    auto words = FindShown("Note")->GetAllDown<TornNoteKeyWord>(false);
    ASSERT_EQ(words.size(), 2u);
    EXPECT_TRUE(!words[0]->IsShow() && words[1]->IsShow());
    EXPECT_GT(words[0]->Host().WorldPosition().y, words[1]->Host().WorldPosition().y) << "each on its gap";

    game->Play("tap BackpackTab\nwait 1\ntap JournalCollectionItem\nwait 0.5\ntap FindContinue\nwait 0.5");
    game->Play("tap StoryTab\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "3 / 10");
    game->Play("tap PreviousPage\ntap PreviousPage\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "2 / 10") << "a page that turns is not turned again";
    game->Play("tap NextPage\nwait 1\ntap NextPage\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "4 / 10");

    game->Play("tap TasksTab\nwait 1\ntap Close\nuntil MainScreen 5");
    EXPECT_EQ(log.All(), "");
}

TEST_F(JournalTest, ForgetsWhatWasOpenWhenItCloses) {
    game->Play("tap BackpackTab\nwait 1\ntap JournalCollectionItem\nwait 0.5");
    GUIController::Instance()->ShowScreen<MainScreen>(true);
    game->Run(1);
    auto story = DataController::Instance()->GetStoryData();
    story->ArtifactsFounded.clear(); // it was given away
    GUIController::Instance()->ShowScreen<JournalScreen>(true);
    game->Run(2);
    EXPECT_FALSE(FindShown("FindContinue"));
    EXPECT_TRUE(story->ArtifactsFounded.empty());
}

TEST_F(JournalTest, CanBeReadAgainAfterTheLastChapter) {
    auto saved = MainStory::Instance()->StoryCompletedData();
    saved->EpisodeNumber = 2;
    saved->ChapterNumber = 3;
    saved->GroupNumber = 4;
    saved->TaskNumbers = {0};
    MainStory::Instance()->RecalculateStoryProgress();
    game->Play("tap StoryTab\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "10 / 10");
    for (int page = 9; page > 0; --page) {
        game->Play("tap PreviousPage\nwait 1");
        EXPECT_EQ(Read("PageNumber"), fmt::format("{} / 10", page));
        EXPECT_NE(Read("StoryTitles"), "");
    }
    game->Play("tap NextPage\nwait 1\ntap TasksTab\nwait 1\ntap Close\nuntil MainScreen 5");
    EXPECT_EQ(log.All(), "");
}

TEST_F(JournalTest, SendsWhoLacksTicketsToWhereTheyComeFrom) {
    game->Play("tap GameTaskButton/Start\nuntil TicketsHintScreen 5");
    EXPECT_EQ(log.All(), "");
}
