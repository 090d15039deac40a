/*
 * Opens the journal on a prepared save, turns its pages and tabs and reads back what they show.
 * The constructor brings the game to the hub and SetUp opens the journal, which leaves room for a
 * derived fixture to change the screen's template in between. Several tests end by asking that the
 * log is empty, so a line logged anywhere along the way fails them.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "engine/LogLines.h"
#include "engine/data/Files.h"
#include "engine/objects/Templates.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Text.h"
#include "story/MainStory.h"
#include "story/journal/CollectionCard.h"
#include "story/journal/JournalScreen.h"
#include "story/journal/letters/TornNote.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

#include <fmt/format.h>

using namespace Quillmere;

// The journal of a player in the middle of the second chapter.
struct JournalTest : testing::Test {
    PlayerFolder folder;
    // Declared before the game, so it exists while the game is built and outlives it.
    LogLines log;
    std::unique_ptr<GameRun> game;

    JournalTest() {
        // Tests rely on these values: no tickets, one artifact, one new letter element, and a
        // first letter of which only the word with index 1 was found.
        folder.Save(
            R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":6,"CurrentTickets":0},)"
            R"("userData":{"oldUser":true},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},)"
            R"("serializableGoalData":{"LastAchievedChapterGoalGUID":"b69cae1d-f7d6-53dc-b103-7924515871a1"},)"
            R"("storyData":{"ArtifactsFounded":["artifact.oil_can"],"CountNewElementsForLetters":1,)"
            R"("FoundedTornLetters":[{"LetterIndex":0,"StickersFoundedIndexes":[1]}],)"
            R"("StoryCompletedData":{"EpisodeNumber":1,"ChapterNumber":2,"GroupNumber":1}})");
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        game->PassTutorials();
    }
    void SetUp() override {
        GUIController::Instance()->ShowScreen<JournalScreen>(true);
        game->Run(2);
        game->PassTutorials();
    }
    // The second of waiting lets the page finish its turn. Tests that need a page in the middle of
    // a turn tap the tab themselves.
    void Open(const char* tab) {
        game->Play(fmt::format("tap {}\nwait 1", tab));
        game->PassTutorials();
    }
    // Gives a word in place of a missing object, so a check fails with a readable text and the
    // test goes on.
    static std::string Read(const char* object) {
        auto shown = FindShown(object);
        return shown ? shown->GetDown<Text>()->text : "nothing";
    }
};

TEST_F(JournalTest, ShowsEachOfItsPages) {
    auto story = DataController::Instance()->GetStoryData();
    EXPECT_TRUE(FindShown("GameTaskButton"));
    EXPECT_TRUE(FindShown("NewLetters"));
    Open("LettersTab");
    // The save starts this at 1, and opening the tab is what sets it to 0.
    EXPECT_EQ(story->CountNewElementsForLetters, 0);
    EXPECT_FALSE(FindShown("GameTaskButton"));
    auto words = FindShown("Note")->GetAllDown<TornNoteKeyWord>(false);
    ASSERT_EQ(words.size(), 2u);
    // The save holds sticker 1 of this letter and not sticker 0, so the second word is shown and
    // the first is not.
    EXPECT_TRUE(!words[0]->IsShow() && words[1]->IsShow());
    EXPECT_GT(words[0]->Host().WorldPosition().y, words[1]->Host().WorldPosition().y) << "each on its gap";

    Open("BackpackTab");
    game->Play("tap JournalCollectionItem\nwait 0.5\ntap FindContinue\nwait 0.5");
    game->Play("tap StoryTab\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "3 / 10");
    EXPECT_EQ(Read("GoalWords"), Localization::Translate("goal.1.2.1.1")) << "a goal that was just reached";
    // The taps follow each other without a wait, so the second falls into the turn and is ignored:
    // 3 becomes 2, not 1.
    game->Play("tap PreviousPage\ntap PreviousPage\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "2 / 10") << "a page that turns is not turned again";
    game->Play("tap NextPage\nwait 1\ntap NextPage\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "4 / 10");

    game->Play("tap TasksTab\nwait 1\ntap Close\nuntil MainScreen 5");
    EXPECT_EQ(log.All(), "");
}

TEST_F(JournalTest, AWordLiesOnItsGapWhileItsPageTurns) {
    auto story = DataController::Instance()->GetStoryData();
    // A second letter is needed to have something to turn from.
    story->FoundedTornLetters.push_back(MakeShared<StoryData::TornLetterSaveData>(1));
    Open("LettersTab");
    game->Play("tap PreviousLetter\nwait 0.2"); // the first letter turns in
    auto placesIn = [](const char* page) {
        std::string places;
        for (const auto& word : FindShown(page)->GetAllDown<TornNoteKeyWord>(false))
            places += fmt::format("{:.0f} {:.0f}, ", word->Host().LocalPosition().x,
                                  word->Host().LocalPosition().y);
        return places;
    };
    // Places are taken 0.2 seconds into the turn and again after it, relative to the parent and in
    // whole units, so the movement of the page itself does not count.
    std::string turning = placesIn("Turning/JournalLetters");
    game->Run(1);
    EXPECT_EQ(turning, placesIn("Pages/JournalLetters"));
    game->Play("tap NextLetter\nwait 1");
    EXPECT_EQ(Read("LetterNavigation/Number"), "2/2");
}

TEST_F(JournalTest, ForgetsWhatWasOpenWhenItCloses) {
    Open("BackpackTab");
    game->Play("tap JournalCollectionItem\nwait 0.5");
    GUIController::Instance()->ShowScreen<MainScreen>(true);
    game->Run(1);
    auto story = DataController::Instance()->GetStoryData();
    // If the journal still held the open item, it would now show one the player no longer has.
    story->ArtifactsFounded.clear(); // it was given away
    GUIController::Instance()->ShowScreen<JournalScreen>(true);
    game->Run(2);
    EXPECT_FALSE(FindShown("FindContinue"));
    EXPECT_TRUE(story->ArtifactsFounded.empty());
}

TEST_F(JournalTest, ShowsOnePageWhenItWasClosedInTheMiddleOfATurn) {
    // No wait follows the tap, so the journal is closed while the page is still turning.
    // Afterwards the tasks must be there alone, and the tab must still work.
    game->Play("tap LettersTab");
    GUIController::Instance()->ShowScreen<MainScreen>(true);
    game->Run(1);
    GUIController::Instance()->ShowScreen<JournalScreen>(true);
    game->Run(2);
    EXPECT_TRUE(FindShown("Pages/JournalTasks"));
    EXPECT_FALSE(FindShown("Pages/JournalLetters"));
    Open("LettersTab");
    EXPECT_TRUE(FindShown("Pages/JournalLetters"));
}

TEST_F(JournalTest, CanBeReadAgainAfterTheLastChapter) {
    auto saved = MainStory::Instance()->StoryCompletedData();
    saved->EpisodeNumber = 2;
    saved->ChapterNumber = 3;
    saved->GroupNumber = 4;
    saved->TaskNumbers = {0};
    // The numbers above are only what is saved. The current place in the story follows from them
    // once this has run.
    MainStory::Instance()->RecalculateStoryProgress();
    game->Play("tap StoryTab\nwait 1");
    EXPECT_EQ(Read("PageNumber"), "10 / 10");
    // Goes from 9 down to 1 with a full wait for each turn, and each page must have a title.
    for (int page = 9; page > 0; --page) {
        game->Play("tap PreviousPage\nwait 1");
        EXPECT_EQ(Read("PageNumber"), fmt::format("{} / 10", page));
        EXPECT_NE(Read("StoryTitles"), "");
    }
    game->Play("tap NextPage\nwait 1\ntap TasksTab\nwait 1\ntap Close\nuntil MainScreen 5");
    EXPECT_EQ(log.All(), "");
}

// That of a later version has one page more.
struct JournalOfCollectionsTest : JournalTest {
    void SetUp() override {
        Files::Mount(TEST_FILES "/content");
        // The tab and its page are added to the loaded template before the base opens the screen,
        // so that the journal has them from the start.
        auto journal = Templates::Load("Screens/JournalScreen");
        Templates::Create("widgets/CollectionsTab", journal->Find("Book/Tabs"));
        Templates::Create("widgets/JournalCollections", journal->Find("Book/Paper/Pages"));
        JournalTest::SetUp();
    }
};

TEST_F(JournalOfCollectionsTest, ShowsTheirCardsClosed) {
    Open("CollectionsTab");
    EXPECT_EQ(Read("JournalCollections/Title"), "Views of the lake");
    auto cards = FindShown("JournalCollections")->GetAllDown<CollectionCard>(false);
    EXPECT_EQ(cards.size(), 6u);
    // OpenInfo on a closed card must do nothing. After UpdateUI has opened the first card, the
    // same call shows its words.
    for (const auto& card : cards) card->OpenInfo();
    EXPECT_FALSE(FindShown("CardContinue"));
    cards[0]->UpdateUI({}, "The pier", "Seen from the boat", true, true);
    cards[0]->OpenInfo();
    game->Run(0.3);
    EXPECT_EQ(Read("CardWords"), "Seen from the boat");
    game->Play("tap CardContinue\nwait 0.5\ntap StoryTab\nwait 1\ntap CollectionsTab\nwait 1\n"
               "tap TasksTab\nwait 1\ntap Close\nuntil MainScreen 5");
    EXPECT_EQ(log.All(), "");
}

TEST_F(JournalTest, SendsWhoLacksTicketsToWhereTheyComeFrom) {
    // The save has no tickets, so Start leads to the hint and not into a game.
    game->Play("tap GameTaskButton/Start\nuntil TicketsHintScreen 5");
    EXPECT_EQ(log.All(), "");
}
