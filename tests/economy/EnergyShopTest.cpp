/*
 * Runs the energy shop and the hints that lead to it, from the hub of a game at level 12. Tests
 * set diamonds and energy directly in the game data, open the shop or ask for a hint, and tap
 * through the offers by script. They then read the balances back through the currency service or
 * look for what is on screen.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/energy/BuyEnergyScreen.h"
#include "economy/energy/EnergyHintService.h"
#include "engine/ui/Text.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;
using enum RewardTypeEnum;

namespace {

struct EnergyShopTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void SetUp() override {
        folder.StandAtLevel(12);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    static int Count(RewardTypeEnum type) { return Service<CurrencyService>()->GetCurrencyCount(type); }
    // Writes the stored number without going through the currency service. It serves two kinds:
    // anything but Diamond ends up in the energy.
    static void Set(RewardTypeEnum type, int count) {
        auto data = DataController::Instance()->GetGameData();
        (type == Diamond ? data->CurrentDiamond : data->CurrentEnergy) = count;
    }
    void EnterShop() {
        GUIController::Instance()->ShowScreen<BuyEnergyScreen>(false);
        game->Play("until Offers 3\nwait 1");
    }
};

} // namespace

TEST_F(EnergyShopTest, SellsForDiamondsAndForMoney) {
    Set(Diamond, 12);
    Set(Energy, 100);
    EnterShop();
    EXPECT_TRUE(FindShown("Panels/Diamonds"));
    game->Play("tap Buy\nwait 2.5"); // 20 for 10 diamonds
    EXPECT_EQ(Count(Diamond), 2);
    EXPECT_EQ(Count(Energy), 120);
    game->Play("tap ForMoney/Buy\nuntil ScreenPurchaseResult 3");
    EXPECT_EQ(Count(Energy), 120); // granted there
    game->Play("wait 1\ntap Claim\nuntil BuyEnergyScreen 6\nwait 1");
    // The purchase for money adds its 500 on Claim, not on Buy.
    EXPECT_EQ(Count(Energy), 620);
    // The 2 diamonds left do not cover the price of 10, so the gem shop opens and nothing is
    // taken.
    game->Play("tap Buy\nuntil ShopGemsScreen 3");
    EXPECT_EQ(Count(Diamond), 2);
}

TEST_F(EnergyShopTest, TheFirstOneIsAGift) {
    Set(Diamond, 50);
    Set(Energy, 5);
    EnterShop();
    game->Play("tap Buy\nwait 2.5");
    // With 5 energy the first 20 cost nothing, unlike the test above, which begins with 100; the
    // second purchase costs the usual 10.
    EXPECT_EQ(Count(Diamond), 50);
    EXPECT_EQ(Count(Energy), 25);
    game->Play("tap Buy\nwait 2.5");
    EXPECT_EQ(Count(Diamond), 40);
}

TEST_F(EnergyShopTest, EachWayOutIsOfferedOnce) {
    DataController::Instance()->getUserData()->oldUser = true;
    Set(Diamond, 50);
    Set(Energy, 100);
    // Gives the hint screen a chest to point to, which its Action button then leads to.
    DataController::Instance()->ChestDataHandler().AddPlayerChest(ChestType::small, false);
    for (const char* screen : {"BuyEnergyScreen", "EnergyHintScreen"}) {
        Service<EnergyHintService>()->ShowEnergyHint(true);
        game->Play(std::string("until ") + screen + " 3\nwait 0.6");
    }
    game->Play("tap Action\nuntil ChestsScreen 3\nwait 1");
    Service<EnergyHintService>()->ShowEnergyHint(true); // from the beginning
    game->Play("until BuyEnergyScreen 3");
}

TEST_F(EnergyShopTest, TheBarCountsEndlessEnergyDownToItsEnd) {
    Set(Energy, 100);
    EnterShop();
    EXPECT_TRUE(FindShown("EnergyCount"));
    Service<CurrencyService>()->EarnCurrency(EnergyInfinity, 3600, EarnedSource::Gift);
    EXPECT_EQ(FindShown("EnergyTime")->Get<Text>()->text, "59:59");
    EXPECT_FALSE(FindShown("EnergyCount"));
    // `now` is captured once, so this clock stands still at one second past the end of the hour.
    DateTime::SetClock([now = DateTime::Now().ToUtc()] { return now.AddSeconds(3601).ticks; });
    game->Play("wait 1.1");
    DateTime::SetClock({});
    EXPECT_TRUE(FindShown("EnergyCount"));
    EXPECT_FALSE(FindShown("EnergyTime"));
}
