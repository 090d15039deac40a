/*
 * Plays whole levels through scripted taps, swipes and waits, then reads the outcome from the
 * session, the stored game data and the screen. A PlayerFolder holds the player's progress, so
 * StandAtLevel has to come before the GameRun that starts from it. Tests about closing the game
 * put each GameRun in a scope of its own: the first has ended before the next one starts on the
 * same folder and picks up what was left there.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/LogLines.h"
#include "engine/render/View.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/LetterWheel.h"
#include "level/ScoreData.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

// These helpers look their object up on each call, so they also serve a test that starts a second
// GameRun.
GameData& Game() { return *DataController::Instance()->GetGameData(); }
SessionGameBoardInfo& Session() { return *RepositoryBase::CoreRepository().WordConnectGameBoard; }
std::string Screen() { return Driver::GameHooks().screen(); }

} // namespace

TEST(PlayLevel, LeadsFromTheLogoToTheSecondLevel) {
    PlayerFolder folder;
    // Stands before the game, so that what is logged during its start also counts in the check for
    // an empty log at the end.
    LogLines log;
    GameRun game(folder);
    game.Play("until Play 10\ntap Play\nuntil FirstWord 20\nwait 1\n"
              "swipe EAT\nwait 1"); // not the word that is asked for
    EXPECT_EQ(Session().FoundsWordCount(), 0);
    EXPECT_EQ(FindShown("FirstWord/Panel/Description")->Get<Text>()->text,
              "Slide over the letters to spell TEA");
    game.Play("swipe TEA\nuntil SecondWord 5\nwait 0.6\nswipe EAT\nuntil ScreenLevelCompleted 10\nwait "
              "4\ntap Next\nwait 4");
    EXPECT_EQ(Screen(), "GameScreen");
    EXPECT_EQ(Game().CurrentLevel, 2);
    EXPECT_EQ(Game().CurrentMoney, 200 + 2);
    EXPECT_EQ(Game().CurrentTickets, 1);
    EXPECT_EQ(log.All(), "");
}

TEST(PlayLevel, TeachesAlsoWhoOpensTheShopFirst) {
    PlayerFolder folder;
    GameRun game(folder);
    game.Play("until Play 10\ntap Play\nuntil Diamonds 10\ntap Diamonds\nuntil ShopGemsScreen 3\nwait 1");
    // The lesson has to wait while the shop is open; closing the shop must then bring it within 3
    // seconds.
    EXPECT_FALSE(FindShown("FirstWord"));
    game.Play("tap Close\nuntil FirstWord 3\nwait 1\nswipe TEA\nuntil SecondWord 5");
}

// Its lesson does not give them back when it is tapped away.
TEST(PlayLevel, AWonLevelsButtonsStayStill) {
    PlayerFolder folder;
    GameRun game(folder);
    game.Play("until Play 10\ntap Play\nuntil FirstWord 20\nwait 1\nswipe TEA\n"
              "until SecondWord 5\nwait 0.6\nswipe EAT\ntap Dark\nwait 0.3");
    EXPECT_FALSE(GUIController::Instance()->CurrentScreen()->CanUseButton());
}

TEST(PlayLevel, JudgesEveryWord) {
    PlayerFolder folder;
    folder.StandAtLevel(5); // STOP SPOT* POST TOP
    GameRun game(folder);
    game.EnterLevel();
    // The numbers are running totals after the swipe, not what the swipe adds. OPTS counts once as
    // an extra word and its repetition changes nothing; TPS is the first mistake; a lone P is not
    // judged; TOP again is no mistake.
    struct {
        const char* word;
        int found, extra, mistakes;
    } swipes[] = {{"OPTS", 0, 1, 0}, {"OPTS", 0, 1, 0}, {"TPS", 0, 1, 1}, {"P", 0, 1, 1},
                  {"TOP", 1, 1, 1},  {"TOP", 1, 1, 1},  {"SPT", 1, 1, 2}, {"POST", 2, 1, 2}};
    for (const auto& swipe : swipes) {
        game.Play(std::string("swipe ") + swipe.word + "\nwait 2");
        game.PassTutorials();
        EXPECT_EQ(Session().FoundsWordCount(), swipe.found) << swipe.word;
        EXPECT_EQ(Session().FoundsExtraWordCount(), swipe.extra) << swipe.word;
        EXPECT_EQ(Session().MistakesCount(), swipe.mistakes) << swipe.word;
    }
    // None of the words so far pays diamonds, so the 54 further down comes from SPOT alone: 50 and
    // 4 more, as many as it has letters.
    EXPECT_EQ(Game().CurrentDiamond, 50);
    auto way = Driver::GameHooks().swipe("ST"); // to the second letter, and back
    // The hook's points are turned into screen positions, which Pointer takes.
    for (Vector2& point : way) point = View::ToScreen(point);
    Pointer::Press(way[0]);
    // A frame runs before each move, so the game sees every position in turn. The finger ends on
    // the first letter, and letting go there must leave the mistakes at 2.
    for (Vector2 at : {way[0], way[1], way[1], way[0], way[0]}) {
        game.Frame();
        Pointer::Move(at);
    }
    game.Frame();
    Pointer::Release(way[0]);
    game.Run(1);
    EXPECT_EQ(Session().MistakesCount(), 2);
    game.Play("swipe SPOT\nwait 3"); // a coin word
    EXPECT_EQ(Game().CurrentDiamond, 54);
    // The finger stays down, because the strip is looked at while the letters are still selected.
    game.Play("hold ST");
    EXPECT_TRUE(FindShown("StripText")) << "also after mistakes";
}

TEST(PlayLevel, IsFoundAsItWasLeft) {
    PlayerFolder folder;
    folder.StandAtLevel(3); // BOAT BAT OAT
    {
        GameRun game(folder);
        game.EnterLevel();
        game.Play("swipe BAT\nwait 2");
    }
    {
        GameRun game(folder);
        game.EnterLevel();
        // The word comes back from the folder; nothing has been swiped in this run yet.
        EXPECT_EQ(Session().WordsFound(), std::vector<std::string>{"BAT"});
        game.Play("swipe BAT\nwait 1\nswipe OAT\nwait 0.1\nswipe BOAT"); // closed while letters fly
    }
    GameRun game(folder);
    game.EnterLevel();
    // Nothing is swiped here: the words of the run before must be enough to complete the level.
    game.Play("until ScreenLevelCompleted 10\nwait 1");
    EXPECT_EQ(Game().CurrentLevel, 4);
}

TEST(PlayLevel, FindsWhatTheLastSwipeHadFilled) {
    PlayerFolder folder;
    folder.StandAtLevel(3); // BOAT BAT OAT
    {
        GameRun game(folder);
        game.EnterLevel();
        auto& level = *World::Find<GameControllerConnectWord>()->CurrentActiveLevel;
        // Writes the letters of BAT and OAT straight into the saved level without a swipe, which
        // leaves BOAT as the only word to be swiped.
        for (const auto& word : level.levelData->Words())
            if (word->Word != "BOAT") level.levelSaveData->PlaceWord(*word); // as hints do
        game.Play("swipe BOAT\nwait 0.1");
    }
    GameRun game(folder);
    game.EnterLevel();
    game.Play("until ScreenLevelCompleted 10");
    // The exact sum would also show a reward paid in both runs.
    EXPECT_EQ(Game().CurrentMoney, 3);
}

TEST(PlayLevel, StaysWonWhenTheGameIsClosedAtOnce) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    {
        GameRun game(folder);
        game.EnterLevel();
        // No wait follows the last word. The loop below steps single frames until the level number
        // moves on from 3, and the game closes right there.
        game.Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT");
        while (Game().CurrentLevel == 3) game.Frame();
    }
    GameRun game(folder);
    EXPECT_EQ(Game().CurrentLevel, 4);
}

TEST(PlayLevel, EndsOnceWhenItIsLeftWithTheLastWordInFlight) {
    PlayerFolder folder;
    folder.StandAtLevel(2);
    GameRun game(folder);
    game.EnterLevel();
    // The pauses of 0.1 leave the last word still on its way when LeaveLevel is called.
    game.Play("swipe NOW\nwait 0.1\nswipe OWN\nwait 0.1\nswipe WON\nwait 0.1");
    World::Find<GameControllerConnectWord>()->LeaveLevel();
    game.Run(4);
    // Leaving comes before the win: the number has not gone on to 3, and no completion screen has
    // taken the place of GameScreen.
    EXPECT_EQ(Game().CurrentLevel, 2);
    EXPECT_EQ(Screen(), "GameScreen");
}

TEST(PlayLevel, CompletesAComboWithoutMistakes) {
    PlayerFolder folder;
    folder.StandAtLevel(12); // TRAIN RAIN ANT TIN ART
    GameRun game(folder);
    game.EnterLevel();
    for (std::string word : {"TRAIN", "RAIN", "ANT", "TIN", "ART"}) game.Play("swipe " + word + "\nwait 1.5");
    EXPECT_TRUE(Session().IsComboCompleted());
    game.Play("until ScreenLevelCompleted 10\nwait 1");
    // The combo's 3 come on top of the 50 the player began with.
    EXPECT_EQ(Game().CurrentDiamond, 50 + 3);
}

// "Play" in a window over a window leads in anew, not back.
TEST(PlayLevel, HasItsButtonsAgainAfterTheShops) {
    PlayerFolder folder;
    folder.StandAtLevel(15);
    GameRun game(folder);
    game.EnterLevel();
    game.Play("tap Diamonds\nwait 2\ntap ShopGemsScreen/TopBar/Panels/Money\nwait 2\ntap PlayLevel\nwait 6");
    game.PassTutorials();
    EXPECT_EQ(Screen(), "GameScreen");
    EXPECT_TRUE(FindShown("GameScreen/Jar") && FindShown("HammerSlot"));
}

TEST(PlayLevel, ForgetsASwipeThatAScreenCutsOff) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    game.EnterLevel();
    auto controller = World::Find<GameControllerConnectWord>();
    controller->BoosterUse(BoosterType::Hammer);
    game.Play("hold BO");
    // The screen goes while the finger is still down and the hammer is in use, so both the
    // selection and the choosing have to end without a release.
    controller->GameScreenHided();
    EXPECT_FALSE(controller->PlayerSelectingHint) << "its dark would lie over the screen";
    game.Play("wait 0.5");
    EXPECT_FALSE(FindShown("StripText"));
    // This release comes while the screen is hidden; it must neither judge BO nor leave letters
    // selected for when the screen returns.
    game.Play("release");
    controller->GameScreenShowed();
    EXPECT_FALSE(controller->GetLetterWheel()->IsSelectedLetters());
    game.Play("swipe BAT\nwait 2");
    EXPECT_EQ(Session().MistakesCount(), 0);
    EXPECT_EQ(Session().FoundsWordCount(), 1);
}

TEST(PlayLevel, TakesASwipeRightAfterAnExtraWord) {
    PlayerFolder folder;
    folder.StandAtLevel(14); // PLANT PLAN PANT TAP NAP
    GameRun game(folder);
    game.EnterLevel();
    // Each string continues the script after "swipe ", so the first plays ANT, waits 0.05 and
    // swipes TAP. ANT and TAN are not on the board; TAP and NAP are the two words found.
    for (std::string swipes : {"ANT\nwait 0.05\nswipe TAP", "TAN\nwait 0.3\nswipe NAP"}) {
        game.Play("swipe " + swipes + "\nwait 2");
        game.PassTutorials();
    }
    EXPECT_EQ(Session().FoundsWordCount(), 2);
    EXPECT_EQ(Session().MistakesCount(), 0);
}

// However quick the fingers are.
TEST(PlayLevel, LettersKeepTheirPlacesOnTheWheel) {
    PlayerFolder folder;
    folder.StandAtLevel(12); // TRAIN
    GameRun game(folder);
    game.EnterLevel();
    auto wheel = World::Find<LetterWheel>();
    // Waits for the movement to end, then wants each tile half the wheel's width from the centre,
    // within 1, and as large as the first tile.
    auto check = [&](const std::string& deed) {
        game.Play("wait 1");
        for (const auto& tile : wheel->GetLetterUis()) {
            EXPECT_NEAR(Distance(tile->Host().AnchoredPosition(), {}), wheel->Host().Size().x / 2, 1) << deed;
            EXPECT_EQ(tile->Host().Scale(), wheel->GetLetterUis().front()->Host().Scale()) << deed;
        }
    };
    for (std::string deed : {"wait 0.1\nhold T", "wait 0.38\nhold R", "wait 0.38\nhold A", "wait 0.1\nhold I",
                             "wait 0.38\nhold N"}) {
        // A refused shuffle would make the round prove nothing, so it stops the test.
        ASSERT_TRUE(wheel->Scramble());
        game.Play(deed + "\nwait 0.3\nrelease");
        check(deed);
    }
    for (std::string pause : {"0.1", "0.12", "0.14", "0.16", "0.18", "0.2"}) {
        game.Play("swipe NR\nwait " + pause);
        // The result is not asked for: the letters must be in place afterwards whether or not the
        // wheel shuffles this soon after a swipe.
        wheel->Scramble();
        check("shuffled after " + pause);
    }
}

TEST(PlayLevel, PaysNoCoinWordsInAReplay) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterLevel();
    World::Find<GameControllerConnectWord>()->Replay();
    game.Play("wait 1\nswipe SPOT\nwait 3");
    // The same word brings 4 diamonds in a first play; after Replay the sum stays at 50.
    EXPECT_EQ(Game().CurrentDiamond, 50);
    RepositoryBase::CoreRepository().ScoreData->PreviousScoreLevel = 5; // as after a replay that was paid for
    // Starting the level anew loads its words again, so the words are read after this call. With
    // PreviousScoreLevel at the same level, none of them may carry coins.
    World::Find<GameControllerConnectWord>()->StartLevel(5);            // left and continued
    for (const auto& word : World::Find<GameControllerConnectWord>()->CurrentActiveLevel->levelData->Words())
        EXPECT_FALSE(word->AwardCoins) << word->Word;
}
