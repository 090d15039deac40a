/*
 * Follows the combo, the run of words found without a mistake, through breaking, buying back and
 * paying out. The tests play levels 11 and 12 with known words and read the value from the session
 * and the balance from the game data. The value starts to count with the third word, so most tests
 * swipe RAIN, ANT and TIN first and break the run with NIAT, which is not on the board. Short and
 * long waits are chosen on purpose: they decide whether a lesson or a falling word is still
 * pending at the next step.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "level/BoosterService.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;

namespace {

SessionGameBoardInfo& Session() { return *RepositoryBase::CoreRepository().WordConnectGameBoard; }

} // namespace

TEST(Combo, CanBeBoughtBackAfterAMistake) {
    PlayerFolder folder;
    folder.StandAtLevel(12); // TRAIN RAIN ANT TIN ART
    GameRun game(folder);
    // A reference to the live balance: writing to it sets the player's diamonds, and reading it
    // sees what was charged.
    auto& diamonds = DataController::Instance()->GetGameData()->CurrentDiamond;
    diamonds = 1;
    game.EnterLevel();
    // The lessons about buying back are marked as done, so that none opens over the button.
    for (int step : {0, 1}) TutorialManager::Instance()->SetComplete(TutorialType::ComboRestoreAds, step);
    game.Play("swipe RAIN\nwait 2\nswipe ANT\nwait 2\nswipe TIN\nwait 3");
    EXPECT_EQ(Session().ComboValue(), 1); // the first two words only warm up
    game.Play("swipe NIAT\nwait 3");
    EXPECT_EQ(Session().ComboValue(), 0);
    game.PassTutorials();

    // With 1 diamond the shop opens instead, and neither the combo nor the balance may change.
    game.Play("tap ComboRestore\nuntil ShopGemsScreen 3\nwait 1"); // a diamond is missing
    EXPECT_EQ(Session().ComboValue(), 0);
    EXPECT_EQ(diamonds, 1);
    diamonds = 12;
    game.Play("tap Close\nwait 2\ntap ComboRestore\nwait 2");
    EXPECT_EQ(Session().ComboValue(), 1);
    // Buying back costs 2: 12 - 2 = 10.
    EXPECT_EQ(diamonds, 10);

    game.Play("swipe ART\nwait 0.1\nswipe TRAIN\nuntil ScreenLevelCompleted 15"); // two drops in a row
    EXPECT_EQ(Session().CompletedComboCount(), 1);
}

TEST(Combo, IsSpokenOfAfterTheNextWordWhenItBreaks) {
    PlayerFolder folder;
    folder.StandAtLevel(12);
    GameRun game(folder);
    game.EnterLevel();
    game.Play("swipe RAIN\nwait 2\nswipe ANT\nwait 2\nswipe TIN\nwait 3");
    // ART is held, not released, so the lesson has to wait although the combo is already broken.
    game.Play("swipe NIAT\nwait 0.5\nhold ART\nwait 3");
    EXPECT_FALSE(TutorialManager::Instance()->IsShowTutorial());
    game.Play("release\nwait 0.5");
    EXPECT_TRUE(FindShown("ComboBrokenStep"));
}

// Whoever opens a window at once hears of it afterwards; whoever leaves does not before the level is there.
TEST(Combo, IsSpokenOfInItsLevelOnly) {
    for (bool leaves : {false, true}) {
        PlayerFolder folder;
        folder.StandAtLevel(12);
        GameRun game(folder);
        game.EnterLevel();
        // Only a moment passes after the mistake, so the lesson is still due when the player turns
        // elsewhere.
        game.Play("swipe RAIN\nwait 2\nswipe ANT\nwait 2\nswipe TIN\nwait 3\nswipe NIAT\nwait 0.1");
        game.Play(leaves ? "tap Gear\nwait 0.25\ntap Exit\nuntil Play 10\nwait 1\ntap Play\n"
                           "until Wheel 10\nwait 1"
                         : "tap Jar\nwait 3\ntap Close\nwait 1.5");
        // The lesson outlasts a window over its level, but not the way out to the hub and back.
        EXPECT_EQ(!!FindShown("ComboBrokenStep"), !leaves);
    }
}

TEST(Combo, OfALevelBeforeCannotBeBoughtBack) {
    PlayerFolder folder;
    folder.StandAtLevel(12);
    GameRun game(folder);
    game.EnterLevel();
    for (int step : {0, 1}) TutorialManager::Instance()->SetComplete(TutorialType::ComboRestoreAds, step);
    // The offer is still up when TRAIN and ART, the last two words, win the level. It must not
    // follow the player into the next one.
    game.Play("swipe RAIN\nwait 2\nswipe ANT\nwait 2\nswipe TIN\nwait 3\nswipe NIAT\nuntil ComboRestore 5\n"
              "swipe TRAIN\nwait 2\nswipe ART\nuntil Next 15\nwait 1\ntap Next\nuntil Wheel 10\nwait 2");
    EXPECT_FALSE(FindShown("ComboRestore"));
}

TEST(Combo, CountsEachWordAsItIsFound) {
    PlayerFolder folder;
    folder.StandAtLevel(12);
    GameRun game(folder);
    game.EnterLevel();
    game.Play("swipe TRAIN\nswipe RAIN\nswipe ANT"); // their letters land together
    // Read without a wait: three words make 1 even before their letters have landed.
    EXPECT_EQ(Session().ComboValue(), 1);
    game.Play("wait 3");
    // The landing must not count them a second time.
    EXPECT_EQ(Session().ComboValue(), 1);
}

TEST(Combo, OfALastWordThatFireworksRevealIsPaid) {
    PlayerFolder folder;
    folder.StandAtLevel(11); // BREAD BEARD* BEAR READ DEAR BED
    GameRun game(folder);
    game.EnterLevel();
    auto& diamonds = DataController::Instance()->GetGameData()->CurrentDiamond;
    // A copy, because diamonds goes on changing with the balance.
    int before = diamonds;
    Service<BoosterService>()->CheckAndAddCount(BoosterType::Fireworks, 1);
    // Leaves BEARD alone for the fireworks, which have to win the level and keep the combo.
    for (std::string word : {"BREAD", "BEAR", "READ", "DEAR", "BED"})
        game.Play("swipe " + word + "\nwait 1.2"); // the last one lands before they are done
    game.Play("tap FireworksSlot\nuntil ScreenLevelCompleted 10\nwait 2");
    EXPECT_EQ(Session().CompletedComboCount(), 1);
    EXPECT_EQ(diamonds, before + 5 + 3); // its coins and the combo
    EXPECT_TRUE(FindShown("ComboCount"));
}
