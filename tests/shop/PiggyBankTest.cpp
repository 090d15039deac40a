/*
 * Follows the piggy bank from being filled by levels to being sold. The first test asks the
 * controller for its numbers directly, the others tap through the screens and compare the player's
 * balance before and after. Balances and settings are changed in the shared game data and
 * configuration through the two helpers, so a change takes effect in the running game.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "level/GameController.h"
#include "shop/PiggyBankController.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

GameData& Game() { return *DataController::Instance()->GetGameData(); }
PiggyBankConfig& Settings() { return *RepositoryBase::ConfigRepository().PiggyBank; }

} // namespace

TEST(PiggyBank, AddsAPartOfTheLevelsCoinsAndSellsWhatItHolds) {
    PlayerFolder folder;
    folder.StandAtLevel(16);
    GameRun game(folder);
    game.EnterHub();
    // Back to the defaults of the type, on which the amounts below rest.
    Settings() = {};
    auto bank = PiggyBankController::Instance();
    EXPECT_TRUE(bank->IsPiggyBankOpen(16));
    EXPECT_FALSE(bank->IsPiggyBankOpen(15));
    // At level 16, where the bank opens, the whole amount is filled in at once. From level 17 on
    // it is a share of the level's coins.
    EXPECT_EQ(bank->LevelFill(720), 720);
    Game().CurrentLevel = 17;
    auto& words = GameManager::Instance()->GameController()->CurrentWordsCount;
    // The expected values fit a twentieth rounded down, but at least 1: 70 gives 3.5 and so 3, 140
    // gives 7, and 20 and 0 both give 1.
    for (auto [coins, added] : {std::pair(70, 3), {140, 7}, {20, 1}, {0, 1}}) {
        RepositoryBase::ConfigRepository().Balance->RewardInfo->WordGetRewardMoney = 10;
        words = coins / 10;
        EXPECT_EQ(bank->LevelFill(720), added) << coins;
    }
    struct {
        bool useGems;
        int balance;
        bool canBuy;
        // Coins can be bought at any amount above 0, and at 1320 the bank adds 100 diamonds that
        // 1319 does not get. Gems can't be bought at 700 but can at 720.
        std::vector<std::pair<RewardTypeEnum, int>> rewards;
    } sales[] = {
        {false, 0, false, {{RewardTypeEnum::Money, 0}}},
        {false, 1319, true, {{RewardTypeEnum::Money, 1319}}},
        {false, 1320, true, {{RewardTypeEnum::Money, 1320}, {RewardTypeEnum::Diamond, 100}}},
        {true, 700, false, {{RewardTypeEnum::Diamond, 700}}},
        {true, 720, true, {{RewardTypeEnum::Diamond, 720}}},
    };
    for (const auto& sale : sales) {
        Settings().useGems = sale.useGems;
        (sale.useGems ? Game().CurrentPiggyBankGems : Game().CurrentPiggyBankMoney) = sale.balance;
        EXPECT_EQ(bank->CanBuy(), sale.canBuy) << sale.balance;
        std::vector<std::pair<RewardTypeEnum, int>> rewards;
        // TakeOut does not ask CanBuy: it hands out and empties the bank even where a sale is
        // refused, so the caller has to check first.
        for (const auto& one : bank->TakeOut()) rewards.push_back({one->rewardType, one->rewardValue});
        EXPECT_EQ(rewards, sale.rewards) << sale.balance;
        EXPECT_EQ(bank->GetCurrentBalance(), 0);
    }
}

TEST(PiggyBank, IsBoughtAfterALevel) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    GameRun game(folder);
    // Below the level played here, so that the bank is already open at level 3.
    Settings().neededLevelForShowPiggyBank = 2;
    Game().CurrentPiggyBankGems = Settings().maxCountGems;
    game.EnterLevel();
    game.Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil Next 15\nwait 2");
    // Read after the win, so that diamonds the level may bring are not mistaken for those of the
    // bank.
    int diamonds = Game().CurrentDiamond;
    game.Play("tap PiggyFace\nuntil Buy 5\nwait 1\ntap Buy\nuntil ScreenPurchaseResult 5\nwait 2\ntap "
              "Claim\nwait 4");
    EXPECT_EQ(Game().CurrentDiamond, diamonds + Settings().maxCountGems);
    EXPECT_EQ(Game().CurrentPiggyBankGems, 0);
    EXPECT_EQ(Driver::GameHooks().screen(), "ScreenLevelCompleted");
    EXPECT_FALSE(FindShown("Piggy"));
    game.Play("wait 1\ntap Next\nuntil GameScreen 10");
}

TEST(PiggyBank, OfCoinsIsSoldFromTheFirstOneOn) {
    PlayerFolder folder;
    folder.StandAtLevel(20);
    GameRun game(folder);
    Settings().useGems = false;
    // Far from a full bank, yet it must be for sale, and the player must end up with exactly these
    // 40 coins.
    Game().CurrentPiggyBankMoney = 40;
    game.EnterHub();
    GUIController::Instance()->ShowScreen<BuyPiggyBankScreen>(false);
    game.Play("until Buy 5\nwait 1\ntap Buy\nuntil ScreenPurchaseResult 5\nwait 2\ntap Claim\nwait 4");
    EXPECT_EQ(Game().CurrentMoney, 40);
}

TEST(PiggyBank, ASecondTapOnTheWayOutOpensNothing) {
    PlayerFolder folder;
    folder.StandAtLevel(20);
    GameRun game(folder);
    game.EnterHub();
    game.PassTutorials();
    // The second tap comes 0.05 seconds after Close, while the screen is still on its way out. It
    // must open no tutorial, and the hub must still answer to Play afterwards.
    game.Play("tap Piggy\nuntil Rules 5\nwait 1\ntap Close\nwait 0.05\ntap Rules\nwait 2");
    EXPECT_FALSE(FindShown("ScreenTutorialPiggyBank"));
    game.Play("tap Play\nuntil Wheel 10");
}
