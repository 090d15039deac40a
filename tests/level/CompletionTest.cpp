/*
 * Covers what happens between the last word of a level and the next one: which screens come, in
 * what order, and that each reward is paid once. The fixture stands at level 3 with the score
 * screen off and a plain piggy bank, and a test turns on what it needs before winning. Balances
 * are read from the shared game data, so most checks compare them before and after a screen is
 * shown again, a level is replayed or a game is restarted. Two tests do without the fixture
 * because they need other levels.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "level/ExtraWordsConfig.h"
#include "level/GameControllerConnectWord.h"
#include "level/ScoreData.h"
#include "level/ScoreSettingsConfig.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/outside/AdMediation.h"
#include "shop/PiggyBankConfig.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"
#include "walk/WordsToSwipe.h"

using namespace Quillmere;

namespace {

GameData& Game() { return *DataController::Instance()->GetGameData(); }
std::string Screen() { return Driver::GameHooks().screen(); }

// Whoever leads back to the last screen wins nothing.
void ShowAgain(GameRun& game) {
    // Goes to the main screen and back to the completed one. A caller compares the balances
    // afterwards, as opening the screen again must not pay again.
    GUIController::Instance()->ShowScreen<MainScreen>(true);
    game.Play("wait 2");
    GUIController::Instance()->ShowScreen<ScreenLevelCompleted>(true);
    game.Play("until Next 15\nwait 2");
}

// A game in the third level (BOAT BAT OAT), whose settings can be changed before it is won.
struct CompletionTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    CompletionTest() {
        folder.StandAtLevel(3);
        game = std::make_unique<GameRun>(folder);
        // With the score screen off, the completed screen follows a win directly. Tests that want
        // scores turn it on again.
        Score()._use = false;
        // Reset to the defaults first, so that the numbers do not depend on the settings the game
        // was loaded with. The level needed is then put at the one the fixture stands at.
        Piggy() = {};
        Piggy().useGems = true;
        Piggy().neededLevelForShowPiggyBank = 3;
    }
    static ScoreSettingsConfig& Score() { return *RepositoryBase::ConfigRepository().ScoreSettings; }
    static PiggyBankConfig& Piggy() { return *RepositoryBase::ConfigRepository().PiggyBank; }
    void Solve() {
        // The words are asked for once, before the first swipe.
        for (const auto& word : WordsToSwipe()) game->Play("swipe " + word + "\nwait 1");
        game->Play("wait 3");
    }
};

} // namespace

TEST_F(CompletionTest, ChoosesTheScreenAfterAWonLevel) {
    game->EnterLevel();
    Score()._use = Piggy()._useFillScreen = true;
    // Without conditions the score screen is free to come at this early level.
    Score()._scoreActivateConditions.clear();
    Solve();
    EXPECT_EQ(Screen(), "ScoreScreen");
    // The level is already counted while the score is shown, before the completed screen.
    EXPECT_EQ(Game().CurrentLevel, 4);
    game->Play("until Continue 5\nwait 0.5\ntap Continue\nuntil ScreenFillPiggyBank 2\nwait 0.1");
    // Checked just after the screen opens: the gems are booked at once, not when the filling has
    // been shown.
    EXPECT_EQ(Game().CurrentPiggyBankGems, 720);
    game->Play("until ScreenLevelCompleted 7\nwait 4");
    EXPECT_EQ(Game().CurrentPiggyBankGems, 720); // it was filled before
    EXPECT_TRUE(FindShown("Piggy"));
}

TEST_F(CompletionTest, ShowsNoButtonsBehindAWindow) {
    game->EnterLevel();
    // The hint is opened soon after the completed screen, before its buttons have come in. They
    // have to wait until it is closed.
    game->Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil ScreenLevelCompleted 10\nwait 0.5\n"
               "tap Money\nuntil CoinsHintScreen 2\nwait 4");
    EXPECT_FALSE(FindShown("Piggy"));
    game->Play("tap Panel\nwait 2");
    EXPECT_TRUE(FindShown("Piggy"));
}

// Whatever is tapped while the last word flies, or opens by itself.
TEST_F(CompletionTest, ComesOnceAndWaitsForWhatStandsBeforeTheBoard) {
    game->EnterLevel();
    game->Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT");
    for (int i = 0; i < 5; ++i) {
        game->Run(0.1);
        for (const char* name : {"Jar", "Diamonds"})
            for (const auto& button : FindShown(name)->GetAllDown<Button>()) button->Click();
        EXPECT_EQ(Screen(), "GameScreen");
    }
    // Opened by code, the shop does get before the board, and the win then has to wait: the level
    // stays at 3 until it is closed.
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
    game->Run(2);
    EXPECT_EQ(Screen(), "ShopGemsScreen");
    EXPECT_EQ(Game().CurrentLevel, 3);
    int tickets = Game().CurrentTickets;
    game->Play("tap Close\nuntil ScreenLevelCompleted 5\nwait 2");
    EXPECT_EQ(Game().CurrentLevel, 4);
    game->Play("tap Diamonds\nuntil Close 5\nwait 1\ntap Close\nwait 2"); // its screen comes a second time
    // The completed screen was shown twice, yet only one ticket was added.
    EXPECT_EQ(Game().CurrentTickets, tickets + 1);
}

TEST_F(CompletionTest, FillsThePiggyBankOnTheSpot) {
    Piggy().startReward = 30;
    Piggy().maxCountGems = 70;
    game->EnterLevel();
    Solve();
    game->Play("until Next 5\nwait 2");
    ShowAgain(*game);
    // Still 30 after the screen was shown a second time, since the win was paid before.
    EXPECT_EQ(Game().CurrentPiggyBankGems, 30);
    game->Play("tap Next\nwait 4");
    EXPECT_FALSE(World::FindObject("sound_ShineStarInLevelComplete"));
    game->PassTutorials();
    game->Play("swipe LEAF\nwait 1\nswipe FLEA\nwait 1\nswipe ELF\nuntil Next 10\nwait 1");
    // The second win fills the bank up to its limit of 70 and not beyond.
    EXPECT_EQ(Game().CurrentPiggyBankGems, 70);
    EXPECT_TRUE(FindShown("PiggyFull"));
    game->Play("tap Hub\nuntil Play 10\nwait 1");
    EXPECT_TRUE(FindShown("PiggyFull"));
}

TEST_F(CompletionTest, AReplayTakesItsCoinsBackAndCountsOnce) {
    game->EnterLevel();
    Solve();
    game->Play("until Next 10\nwait 1\ntap Next\nwait 4");
    game->PassTutorials();
    // Taken after the third level was won, so the coins of that level are part of the base that a
    // replay must leave alone.
    int coins = Game().CurrentMoney; // those of another level stay
    Score()._use = true;
    Score()._scoreActivateConditions.clear();
    // ELF is found before leaving, so its coin is earned in an earlier visit to the same level.
    game->Play("swipe ELF\nwait 1\ntap Gear\nwait 0.5\ntap Exit\nuntil Play 10\nwait 1"); // for a while
    game->PassTutorials();
    game->Play("tap Play\nuntil Wheel 10\nwait 1.2");
    Solve();
    // Three words bring 3 coins, the one from before the break included.
    EXPECT_EQ(Game().CurrentMoney, coins + 3);
    game->Play("until Replay 5\nwait 0.5\ntap Replay\nuntil GameScreen 5\nwait 1");
    // The replay takes all 3 back, not just those of the last visit, and the level number returns
    // to 4.
    EXPECT_EQ(Game().CurrentMoney, coins);
    EXPECT_EQ(Game().CurrentLevel, 4);
    Solve();
    EXPECT_EQ(Game().CurrentLevel, 5);
    // One replay was made, so the index has moved by one.
    EXPECT_EQ(RepositoryBase::CoreRepository().ScoreData->ReplayCostIndex, 1);
}

// Left, and gone on with in another language.
TEST(Replay, PaysNothingTwice) {
    PlayerFolder folder;
    folder.StandAtLevel(19);
    for (std::string language : {"English", "German", "English"}) {
        // A new game on the same folder each time: what was already paid has to be known from the
        // save, not from memory.
        GameRun game(folder);
        auto& score = *RepositoryBase::ConfigRepository().ScoreSettings;
        score._use = true;
        score._scoreActivateConditions.clear();
        // One extra word is enough to fill the jar.
        RepositoryBase::ConfigRepository().ExtraWords->_extraWordsCounters = {1};
        game.EnterHub();
        game.PassTutorials();
        game.Play("tap OpenSettings\nwait 0.8\ntap ChangeLanguage\nwait 0.6\ntap " + language +
                  "\ntap Close\nwait 0.6\ntap Close\nwait 1\ntap Play\nuntil Wheel 10\nwait 1.2");
        game.PassTutorials();
        if (language == "English") game.Play("swipe LEER\nwait 4"); // the jar is full
        // The jar's reward may show or not, depending on what was paid before, so the script goes
        // on either way.
        if (FindShown("Continue")) game.Play("tap Continue\nwait 4");
        game.PassTutorials();
        for (const auto& word : WordsToSwipe()) game.Play("swipe " + word + "\nwait 1.5");
        game.Play("until ScoreScreen 10");
        EXPECT_EQ(Game().CurrentTickets, 1) << language;
        // The balance must be 50 + 5 + 3 = 58 after each of the three wins, so nothing is added by
        // the second and third.
        EXPECT_EQ(Game().CurrentDiamond, 50 + 5 + 3) << language;
        EXPECT_EQ(Game().CurrentPiggyBankGems, 10) << language;
        // Starts the replay and ends there, so the next game finds the level open again.
        game.Play("until Replay 5\nwait 0.5\ntap Replay\nuntil GameScreen 5\nwait 1");
    }
}

TEST_F(CompletionTest, TheHighestScoreOpensItsGiftOnce) {
    game->EnterLevel();
    Score()._use = true;
    Score()._scoreActivateConditions.clear();
    // Without points for extra words, the words of the board alone can reach the highest score.
    Score()._extraWordScoreParameter._useParameter = false;
    int diamonds = Game().CurrentDiamond;
    game->Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil ScoreScreen 5\nwait 0.4");
    game->Play("tap Anywhere\nuntil ScreenAdditionalReward 5\nwait 2");
    game->Play("tap Continue\nuntil Claim 10\nwait 0.5\ntap Claim\nwait 6");
    EXPECT_EQ(Game().CurrentDiamond, diamonds + 3);
    // The same tap that brought the gift now leads on, so the gift is not given twice.
    game->Play("wait 1\ntap Anywhere\nuntil ScreenLevelCompleted 5");
}

TEST_F(CompletionTest, LeadsStraightIntoATaskThatCanBePaid) {
    game->EnterLevel();
    // Marks the player as a newcomer before the win, so that the completed screen can offer the
    // task.
    DataController::Instance()->getUserData()->oldUser = false;
    Solve(); // which brings the ticket that the task costs
    game->Play("until TaskButton 10\nwait 1\ntap TaskButton\nuntil RoomScreen 10\nwait 3");
    game->PassTutorials();
    // Taps on both counters in the room must not block the way to the next level.
    game->Play("tap Panels/Diamonds\nwait 2\ntap Panels/Money\nwait 2\ntap PlayLevel\nuntil Wheel 10");
}

TEST(CompletionVideo, MultipliesTheRewardOfTheCombo) {
    PlayerFolder folder;
    folder.StandAtLevel(12); // TRAIN RAIN ANT TIN ART
    GameRun game(folder);
    game.EnterLevel();
    auto& settings = *RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings;
    auto& point = *settings.GetPointSettings(RewardVideoEntryPoint::LevelComplete);
    point._use = true;
    point._multiplierNumber = 3;
    auto& network = Part<AdMediation>();
    // Has to be set before the level is won, for the video to be on offer when the screen opens.
    network.isRewardedReady = true;
    for (std::string word : {"TRAIN", "RAIN", "ANT", "TIN", "ART"}) game.Play("swipe " + word + "\nwait 1.5");
    game.Play("until Next 15\nwait 1\ntap Ads\nwait 0.2");
    // The notices are raised by hand in this order: the video has been watched to its end, and
    // then it is closed.
    network.Noticed.Raise(AdNotice::RewardedEnded, {});
    network.Noticed.Raise(AdNotice::RewardedClosed, {});
    game.Play("wait 0.2");
    EXPECT_EQ(FindShown("ComboCount")->Get<Text>()->text, "9");
    // The combo's 3 become 3 * 3 = 9 in all, added to the 50 of the start. The 9 replace the 3 and
    // do not come on top.
    EXPECT_EQ(Game().CurrentDiamond, 50 + 9);
    EXPECT_FALSE(FindShown("Ads"));
    ShowAgain(game);
    EXPECT_TRUE(FindShown("ComboCount"));
    // The video was used up, so showing the screen again must not offer it a second time.
    EXPECT_FALSE(FindShown("Ads"));
}
