/*
 * Plays daily levels through the real screens and checks their lessons, their extra words, the
 * free try of a booster and the way back to the calendar. A test calls EnterCalendar first, which
 * writes a save, starts the game on it and opens the calendar; EnterLevel then taps Play there, so
 * it needs the calendar to be open. After that, scripts of taps, swipes and waits drive the game,
 * and the outcome is read from the singletons of the running game and from what is shown.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/TutorialData.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameBoardLogic.h"
#include "daily/screens/DailyGameScreen.h"
#include "engine/ui/Text.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;

namespace {

// In the daily level with that number, all of whose tutorials were seen before.
struct DailyGameScreenTest : testing::Test {
    // Declared before the game, so it is destroyed after it: the game never outlives the folder it
    // plays in.
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // The save has to be complete before GameRun is made on the folder. The one number goes into
    // both CurrentDailyLevel and LevelListIndex; a test that wants other words changes the index
    // afterwards.
    void EnterCalendar(int dailyLevel) {
        std::string seen;
        // Nine entries, for steps 0 to 8. The comma goes in front of all but the first, which
        // keeps the list valid JSON.
        for (int step = 0; step <= 8; ++step)
            seen += (step ? "," : "") + (R"({"tutorialType":31,"step":)" + std::to_string(step) + "}");
        std::string number = std::to_string(dailyLevel);
        folder.Save(
            R"("gameData":{"CurrentLevel":17,"AnyDailyLevelWasCompleted":true},"tutorialData":{)"
            R"("TutorialSaveList":[)" +
            seen + R"(]},"calendarData":{"CurrentDailyLevel":)" + number + R"(,"LevelListIndex":)" + number +
            R"(},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},)"
            R"("offersData":{"standardOffersData":[{"offerIdentificator":"starter","offerClosed":true}],)"
            R"("waitForOfferWasStartet":true,"typeWaitForOffer":1,)"
            R"("timeToUnlockOffer":"3000000000000000000"})");
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        game->Play("tap Calendar\nwait 1");
    }
    // Can be called again once the level was left, since its exit leads back to the calendar.
    void EnterLevel() { game->Play("tap Play\nuntil DailyGameScreen 10\nwait 1.5"); }
    static Shared<TutorialData> Tutorials() { return DataController::Instance()->GetTutorialData(); }
    // Asks for DailyLevel only; the lesson about the booster is kept under DailyLevelBooster.
    static bool IsKnown(int step) { return Tutorials()->IsComplete(TutorialType::DailyLevel, step); }
};

} // namespace

TEST_F(DailyGameScreenTest, TheFirstLevelsTeachUntilTheyAreWon) {
    EnterCalendar(1);
    EnterLevel();
    EXPECT_TRUE(FindShown("ThemeStep"));
    auto screen = GUIController::Instance()->FoundScreen<DailyGameScreen>();
    EXPECT_FALSE(screen->TryShowTutorials()); // one at a time
    // In level 3 the same step counts as known from the start, though the save differs in nothing
    // but the level number.
    EXPECT_FALSE(IsKnown(4));
    EXPECT_TRUE(IsKnown(7));
}

TEST_F(DailyGameScreenTest, ItsLessonWaitsWhileAnotherScreenIsOpen) {
    EnterCalendar(1);
    EnterLevel();
    game->Play("tap Dark\nwait 1");
    // The rest is about the change from step 2 to step 3, so the test ends here if another step is
    // running.
    ASSERT_EQ(TutorialManager::Instance()->CurrentStepIndex(), 2);
    TutorialManager::Instance()->CompleteCurrentStep(); // its word is found
    // Only 0.3 seconds pass before the jar is tapped, so the other screen comes up between two
    // steps. Step 3 must hold back until that screen is closed.
    game->Play("wait 0.3\ntap Jar\nuntil ExtraWordScreen 3\nwait 1");
    EXPECT_FALSE(TutorialManager::Instance()->IsShowTutorial());
    game->Play("tap Close\nwait 1.5");
    EXPECT_EQ(Driver::GameHooks().screen(), "DailyGameScreen");
    EXPECT_TRUE(TutorialManager::Instance()->IsShowTutorial());
    EXPECT_EQ(TutorialManager::Instance()->CurrentStepIndex(), 3);
}

// Each time the level is played.
TEST_F(DailyGameScreenTest, AnExtraWordLeadsToTheWordWhoseLettersItShows) {
    EnterCalendar(6);
    // Set after the calendar is open and before the level is entered: the level stays number 6 but
    // takes its words from another place in the list.
    DataController::Instance()->GetCalendarData()->LevelListIndex = 2; // HORSE SHEEP GOAT DUCK
    EnterLevel();
    game->PassTutorials();
    // OAT is no word of this puzzle, but it lies within GOAT, so one swipe gives an extra word
    // whose letters point to a word still to be found.
    game->Play("swipe OAT\nwait 3");
    game->PassTutorials();
    game->Play("tap Gear\nwait 1\ntap Exit\nwait 3");
    // Takes out the entries of step 5, whatever their type, so that the second visit has that
    // lesson to give again.
    std::erase_if(Tutorials()->TutorialSaveList, [](const auto& done) { return done->step == 5; });
    EnterLevel();
    game->Play("swipe OAT\nwait 5");
    EXPECT_EQ(TutorialManager::Instance()->CurrentStepIndex(), 5);
    // The swipe must be accepted while the lesson is running, as GOAT is the very word it leads
    // to.
    game->Play("swipe GOAT\nwait 1");
    EXPECT_TRUE(GameManager::Instance()->GameController()->CurrentGameLogic()->IsWordFoundForKey("GOAT"));
    // OAT was swiped in both visits, yet it counts once, and GOAT adds nothing here.
    EXPECT_EQ(RepositoryBase::CoreRepository().DailyLevelInfo().FoundsExtraWordCount(), 1);
}

TEST_F(DailyGameScreenTest, ANewBoosterIsTriedForNothing) {
    EnterCalendar(3);
    auto boosters = Service<BoosterService>();
    auto diamonds = [] { return DataController::Instance()->GetGameData()->CurrentDiamond; };
    // Both are read before the level is entered, because entering it already changes the number of
    // boosters.
    int owned = boosters->GetBoosterCount(BoosterType::Flashlight), before = diamonds();
    EnterLevel();
    EXPECT_TRUE(IsKnown(4));
    EXPECT_TRUE(FindShown("FlashlightStep"));
    EXPECT_EQ(FindShown("FlashlightSlot/BoosterButton/Price")->GetDown<Text>()->text, "Free");
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Flashlight), owned + owned + 1);
    // This tap uses up the free try: the diamonds stay, the label turns from "Free" to "25" and
    // the lesson is complete. The next tap costs 25.
    game->Play("tap FlashlightSlot/BoosterButton\nwait 1");
    EXPECT_EQ(diamonds(), before);
    EXPECT_EQ(FindShown("FlashlightSlot/BoosterButton/Price")->GetDown<Text>()->text, "25");
    EXPECT_TRUE(Tutorials()->IsComplete(TutorialType::DailyLevelBooster, 4));
    game->Play("tap FlashlightSlot/BoosterButton\nwait 1");
    EXPECT_EQ(diamonds(), before - 25);

    DataController::Instance()->GetGameData()->CurrentDiamond = 1000;
    // Ends with the first tap that takes no diamonds. At 25 a tap, 1000 would last for 40 taps and
    // end at 0, so a rest above 0 shows that the booster stopped for want of letters, not of
    // diamonds.
    for (int had = 0; had != diamonds();) { // until it finds nothing more to show
        had = diamonds();
        game->Play("tap FlashlightSlot/BoosterButton\nwait 0.3");
    }
    EXPECT_GT(diamonds(), 0);
}

TEST_F(DailyGameScreenTest, ItsExtraWordsAreListedAndItsExitLeadsToTheCalendar) {
    EnterCalendar(6);
    EnterLevel();
    game->PassTutorials();
    // Put in directly, so the list has a known first entry without a swipe.
    RepositoryBase::CoreRepository().DailyLevelInfo().AddFoundExtraWord("PLUMS");
    game->Play("tap Jar\nuntil ExtraWordScreen 3\nwait 1");
    EXPECT_EQ(FindShown("Word0")->Get<Text>()->text, "- PLUMS");
    EXPECT_FALSE(FindShown("Progress"));
    game->Play("tap Close\nwait 1\ntap Gear\nwait 1\ntap Exit\nwait 3");
    EXPECT_EQ(Driver::GameHooks().screen(), "CalendarScreen");
}
