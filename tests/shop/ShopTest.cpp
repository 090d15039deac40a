#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/ui/Text.h"
#include "shop/ShopManager.h"
#include "services/outside/Store.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

struct ShopTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void SetUp() override {
        folder.StandAtLevel(5);
        Restart();
    }
    void Restart() {
        game.reset();
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    static Shared<GameData> Player() { return DataController::Instance()->GetGameData(); }
    std::string ScreenAfter(const std::string& script) {
        game->Play(script);
        return Driver::GameHooks().screen();
    }
};

} // namespace

TEST_F(ShopTest, ABoughtPackIsGrantedOnceHoweverOftenTheGameIsClosed) {
    int diamonds = Player()->CurrentDiamond, coins = Player()->CurrentMoney;
    Part<Store>().isOpen = false;
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap ShopPack/Buy\nwait 1"), "ShopGemsScreen");
    EXPECT_FALSE(DataController::Instance()->getUserData()->payer);

    Part<Store>().isOpen = true;
    game->Play("tap ShopPack/Buy");
    for (int i = 0; i < 3; ++i) game->Frame(); // paid, and the result does not show yet
    Restart();
    EXPECT_EQ(Part<Store>().sold.size(), 0u);
    EXPECT_TRUE(DataController::Instance()->getUserData()->payer);
    EXPECT_EQ(ScreenAfter("until ScreenPurchaseResult 3\nwait 1"), "ScreenPurchaseResult");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds);

    game->Play("tap Claim"); // the rewards are in the air
    Restart();
    EXPECT_EQ(ScreenAfter("wait 1"), "MainScreen");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 100);
    EXPECT_EQ(Player()->CurrentMoney, coins + 1000);
}

TEST_F(ShopTest, TheFirstPurchasePaysDoubleAndPayersSeeOtherProducts) {
    int diamonds = Player()->CurrentDiamond;
    game->Play("tap Diamonds\nwait 1");
    for (int paid : {120, 200}) {
        EXPECT_EQ(
            ScreenAfter("tap ShopCurrency/Buy\nuntil ScreenPurchaseResult 2\nwait 1\ntap Claim\nwait 4"),
            "ShopGemsScreen");
        diamonds += paid;
        EXPECT_EQ(Player()->CurrentDiamond, diamonds);
    }
    EXPECT_EQ(ScreenAfter("tap Close\nwait 1"), "MainScreen");
}

TEST_F(ShopTest, WhoLeavesWithoutDiamondsIsOfferedAVideoForSome) {
    game.reset();
    game = std::make_unique<GameRun>(folder, [](StartSettings& settings) { settings.useDebugAds = true; });
    game->EnterHub();
    int diamonds = Player()->CurrentDiamond;
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap Close\nuntil OutOfCurrencyScreen 2\nwait 1\ntap Get\n"
                          "wait 0.3\ntap CloseAd\nwait 4"),
              "MainScreen");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 5);
    for (int i = 0; i < 2; ++i) game->Play("tap Diamonds\nwait 1\ntap Close\nwait 1.5\ntap Close\nwait 1.5");
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap Close\nwait 1"), "MainScreen"); // enough for today
}

TEST_F(ShopTest, AdsAreBoughtOffOnceAndCoinsCostDiamonds) {
    Player()->CurrentDiamond = 40;
    int coins = Player()->CurrentMoney;
    game->Play("tap Diamonds\nwait 1\ndrag Shelf 0 900\nwait 1\ntap BuyForGems");
    EXPECT_EQ(Player()->CurrentMoney, coins + 500); // at once
    game->Play("wait 3\ntap BuyForGems\nwait 1");   // too few are left
    EXPECT_EQ(Player()->CurrentDiamond, 10);

    game->Play("tap ShowMore\nwait 2\ndrag Shelf 0 3000\nwait 1\ntap ShopBigSpecial/Buy\n"
               "until ScreenPurchaseResult 2\nwait 1");
    EXPECT_TRUE(FindShown("Special"));
    EXPECT_TRUE(DataController::Instance()->GetAdsData()->NoAdsBuyed);
    EXPECT_EQ(ScreenAfter("tap Claim\nwait 2"), "ShopGemsScreen");
    game->Play("tap ShowMore\nwait 2");
    EXPECT_FALSE(FindShown("ShopBigSpecial"));
}
