/*
 * Taps through dialogs in a running game and checks the typed phrases, the people shown, the
 * answers offered and the way a dialog ends. Begin hands a dialog to the story and opens the
 * screen, which then plays it. Endings are read from the analytics reports, which the fixture
 * gathers as lines of text in the order they come.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/services/GlobalServiceBase.h"
#include "engine/data/Files.h"
#include "engine/data/Resources.h"
#include "engine/ui/Text.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/AppMetricaAnalytics.h"
#include "story/MainStory.h"
#include "story/screens/DialogScreen.h"
#include "ui/GUIController.h"

using namespace Quillmere;

// Phrases of Nora, Elmer and the cat, who asks twice; then a memory, a cutscene and a last phrase.
struct DialogScreenTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    // One line for each ending, such as "dialog_ended skipped". It is not cleared between dialogs,
    // so a test that plays two finds both in it.
    std::string ends;

    DialogScreenTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        // Mounted before a test loads its dialog, as Begin asks for it by path.
        Files::Mount(TEST_FILES "/content");
        Service<AnalyticsService>()->GetAnalyticsPlugin<AppMetricaAnalytics>()->facility.Reported.Add(
            Callback<std::string, AnalyticsFacility::Fields>::Free(
                [this](const std::string& kind, const AnalyticsFacility::Fields& fields) {
                    if (kind != "dialog_ended" && kind != "cutscene_ended") return;
                    ends += kind;
                    for (const auto& [name, value] : fields)
                        if (name == "state") ends += " " + std::get<std::string>(value) + "\n";
                }));
    }
    void Begin(const char* dialog = "dialogs/Evening") {
        // The dialog has to be set before the screen is shown, because ShowScreen is not told
        // which one to play.
        MainStory::Instance()->SetActiveDialogInfo(Resources::Load<DialogGraph>(dialog), false);
        GUIController::Instance()->ShowScreen<DialogScreen>(true);
        game->Run(0.1);
    }
    std::string Phrase() { return FindShown("Phrase/Text")->Get<Text>()->text; }
};

TEST_F(DialogScreenTest, PhrasesTypeThemselves) {
    Begin();
    game->Run(0.5);
    std::string typed = Phrase();
    // The bounds are wide on purpose: after about 0.6 seconds some of the phrase must be there,
    // but not all of it.
    EXPECT_GT(typed.size(), 8u);
    EXPECT_LT(typed.size(), 60u);
    game->Run(0.3);
    EXPECT_NE(Phrase().find("<color=#AE433D>"), std::string::npos); // in one piece

    // A tap while a phrase is typing completes it at once, and a tap on a complete phrase goes on
    // to the next.
    game->Play("tap Tap\nwait 0.02");
    EXPECT_TRUE(Phrase().ends_with("years. ")) << Phrase();
    game->Play("tap Tap\nwait 0.1\ntap Tap"); // the next one, and before it types
    EXPECT_TRUE(Phrase().starts_with("Good evening")) << Phrase();
    EXPECT_TRUE(FindShown("Other"));

    game->Play("tap Tap\nwait 0.5");
    EXPECT_FALSE(FindShown("Other")); // the cat is small
    EXPECT_TRUE(FindShown("OtherSmall"));
    EXPECT_FALSE(FindShown("Tap")); // a question waits for its answer
}

TEST_F(DialogScreenTest, WhoeverSpeaksFirstIsNamed) {
    Begin("story/Episode_1/Chapter_1/talks/TwoRolls");
    game->Run(1);
    EXPECT_TRUE(FindShown("OtherName"));
    EXPECT_FALSE(FindShown("NoraName"));
}

TEST_F(DialogScreenTest, AnswersLeadOn) {
    Begin();
    // Two phrases come before the question, and each takes two taps, one to complete it and one to
    // go on. That makes four.
    game->Play("tap Tap\ntap Tap\ntap Tap\ntap Tap\nwait 0.5\ntap Answer0\nwait 1");
    EXPECT_TRUE(FindShown("Answer2")); // she asks as well
    game->Play("tap Answer0\nwait 0.2");
    EXPECT_TRUE(FindShown("Answer0")); // it leads nowhere
    game->Play("tap Answer1\nwait 0.2\ntap Tap\ntap Tap\nwait 0.5");
    EXPECT_TRUE(FindShown("Moths"));
    EXPECT_TRUE(FindShown("Memory"));                     // all stays as it was behind it
    // Play throws when it cannot tap what it is told to, which here proves that the dialog's own
    // Skip is out of reach.
    EXPECT_THROW(game->Play("tap Skip"), std::exception); // the cutscene covers it
    game->Play("wait 4.6");
    EXPECT_TRUE(Phrase().starts_with("Good")) << Phrase();
    game->Play("tap Tap\ntap Tap\nwait 1");
    EXPECT_FALSE(FindShown("DialogScreen"));
    EXPECT_FALSE(World::FindObject("sound_Typing"));
    // The cutscene lies inside the dialog, so its ending is reported first.
    EXPECT_EQ(ends, "cutscene_ended completed\ndialog_ended completed\n");
    Begin();
    game->Play("tap Tap\ntap Tap\ntap Tap\ntap Tap\nwait 0.5");
    EXPECT_TRUE(FindShown("Answer0"));
}

TEST_F(DialogScreenTest, SkippedWhileItAsks) {
    int renovated = 0;
    // The action given here is used up by the first ending. The second dialog returns to the
    // MainScreen and leaves the count at 1.
    GUIController::Instance()->FoundScreen<DialogScreen>()->Init(true, Action::Free([&] { ++renovated; }));
    Begin();
    game->Play("tap Tap\ntap Tap\ntap Tap\ntap Tap\nwait 0.5\ntap Skip\nwait 1");
    EXPECT_EQ(ends, "dialog_ended skipped\n");
    EXPECT_EQ(renovated, 1);
    EXPECT_FALSE(FindShown("MainScreen")); // the renovation goes on, not the story

    Begin();
    // The question that was open when the dialog was skipped must not show up in the next run.
    EXPECT_TRUE(FindShown("Tap"));
    EXPECT_FALSE(FindShown("Answers"));
    game->Play("tap Skip\nwait 2");
    EXPECT_TRUE(FindShown("MainScreen"));
    EXPECT_EQ(renovated, 1);
}

// This dialog has no phrase to show, so it must close within the tenth of a second that Begin
// waits, and still be reported as completed.
TEST_F(DialogScreenTest, NothingToSayEndsAtOnce) {
    Begin("dialogs/Circle");
    EXPECT_FALSE(FindShown("DialogScreen"));
    EXPECT_EQ(ends, "dialog_ended completed\n");
    EXPECT_FALSE(MainStory::Instance()->IsShowDialogScreen());
}
