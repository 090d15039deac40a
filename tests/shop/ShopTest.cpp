/*
 * Buys in the shop as a player would, by tapping, and checks that what is paid for arrives once
 * and in full. The fixture can close the game and start it again on the same files, which shows
 * what a purchase leaves on disk between paying and claiming. The other tests cover quick double
 * taps, a store that refuses or asks first, products for payers, videos for diamonds and the
 * purchase without ads.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/data/RewardItemInfo.h"
#include "core/data/UserData.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/AtExit.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Text.h"
#include "services/outside/Store.h"
#include "shop/PendingPurchase.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/ShopViewConfig.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

struct ShopTest : ::testing::Test {
    // Declared before the game so that it is destroyed after it; a closing game still has its
    // folder.
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void SetUp() override {
        folder.StandAtLevel(5);
        Restart();
    }
    void Restart() {
        // The old game must be gone before the next one is built. Assigning the new one alone
        // would have both alive for a moment, on the same files.
        game.reset();
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    // Asked for anew each time, since a restart loads the data again and a kept pointer would show
    // the old player.
    static Shared<GameData> Player() { return DataController::Instance()->GetGameData(); }
    std::string ScreenAfter(const std::string& script) {
        game->Play(script);
        return Driver::GameHooks().screen();
    }
};

} // namespace

TEST_F(ShopTest, ABoughtPackIsGrantedOnceHoweverOftenTheGameIsClosed) {
    int diamonds = Player()->CurrentDiamond, coins = Player()->CurrentMoney;
    // With the store closed the tap leads back to the shop and the player must not be marked as a
    // payer.
    Part<Store>().isOpen = false;
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap ShopPack/Buy\nwait 1"), "ShopGemsScreen");
    EXPECT_FALSE(DataController::Instance()->getUserData()->payer);

    Part<Store>().isOpen = true;
    game->Play("tap ShopPack/Buy");
    // Three frames are enough for the payment to go through but not for the result screen. Closing
    // the game here leaves a purchase that is paid and not yet claimed.
    for (int i = 0; i < 3; ++i) game->Frame(); // paid, and the result does not show yet
    Restart();
    // Nothing is sold in the new run, so the result screen that follows comes from what was kept
    // on disk and not from a second payment.
    EXPECT_EQ(Part<Store>().sold.size(), 0u);
    EXPECT_TRUE(DataController::Instance()->getUserData()->payer);
    EXPECT_EQ(ScreenAfter("until ScreenPurchaseResult 3\nwait 1"), "ScreenPurchaseResult");
    // Still the old balance: the pack is credited on Claim, not when its screen appears.
    EXPECT_EQ(Player()->CurrentDiamond, diamonds);

    // The other bad moment to close: claimed, but the rewards still flying. After the restart
    // there must be no second screen, and the 100 diamonds and 1000 coins must be there once.
    game->Play("tap Claim"); // the rewards are in the air
    Restart();
    EXPECT_EQ(ScreenAfter("wait 1"), "MainScreen");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 100);
    EXPECT_EQ(Player()->CurrentMoney, coins + 1000);
}

TEST_F(ShopTest, AQuickHandPaysOnceAndGetsWhatItPaid) {
    // The second tap falls on Buy or on Close, at once or 0.1 seconds later. Either way there must
    // be one sale and a result screen to claim.
    for (const char* second :
         {"tap ShopCurrency/Buy", "wait 0.1\ntap ShopCurrency/Buy", "tap Close", "wait 0.1\ntap Close"}) {
        int diamonds = Player()->CurrentDiamond;
        auto sold = Part<Store>().sold.size();
        game->Play(std::string("tap Diamonds\nwait 1\ntap ShopCurrency/Buy\n") + second +
                   "\nuntil ScreenPurchaseResult 2\nwait 1\ntap Claim\nwait 4\ntap Close\nwait 1");
        EXPECT_EQ(Part<Store>().sold.size(), sold + 1) << second;
        // All four rounds run in one game. In the first nothing has been sold yet and the product
        // gives 120; from the second on the player is a payer and the first product on the shelf
        // gives 200.
        EXPECT_EQ(Player()->CurrentDiamond, diamonds + (sold ? 200 : 120))
            << second; // payers see a jar first
    }
}

TEST_F(ShopTest, APurchaseIsShownTogetherWithWhatIsStillOwed) {
    int diamonds = Player()->CurrentDiamond, coins = Player()->CurrentMoney;
    // Stands for a purchase that was paid and not claimed. One Claim must bring both: 10 owed and
    // 100 from the pack make 110 diamonds, and afterwards nothing may be left pending.
    PendingPurchase::Keep("a", {MakeShared<RewardItemInfo>(RewardTypeEnum::Diamond, 10)});
    game->Play("tap Diamonds\nwait 1\ntap ShopPack/Buy\nuntil ScreenPurchaseResult 2\nwait 1\ntap Claim\n"
               "wait 4");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 110);
    EXPECT_EQ(Player()->CurrentMoney, coins + 1000);
    EXPECT_FALSE(PendingPurchase::Exists());
}

TEST_F(ShopTest, TheStoreAsksBeforeItSells) {
    auto& store = Part<Store>();
    // The store now shows its own sheet before selling. The test goes through its three ends in
    // turn: cancelled, failed and bought. The first two must return to the shop with nothing sold.
    store.asksFirst = true;
    game->Play("tap Diamonds\nwait 1\ntap ShopPack/Buy\nuntil StoreSheet 1\nwait 0.4");
    EXPECT_EQ(FindShown("StoreProduct")->Get<Text>()->text, "Picnic basket");
    EXPECT_EQ(FindShown("StorePrice")->Get<Text>()->text, "$1.99");
    EXPECT_EQ(ScreenAfter("tap StoreCancel\nwait 0.5"), "ShopGemsScreen");
    store.isOpen = false;
    game->Play("tap ShopPack/Buy\nwait 0.5\ntap StoreBuy\nwait 0.1");
    EXPECT_FALSE(FindShown("StoreBuy"));
    EXPECT_EQ(ScreenAfter("tap StoreFailed\nwait 0.5"), "ShopGemsScreen");
    EXPECT_TRUE(store.sold.empty());
    store.isOpen = true;
    game->Play("tap ShopPack/Buy\nwait 0.5\ntap StoreBuy\nuntil ScreenPurchaseResult 2");
}

TEST_F(ShopTest, WhatWasPaidForIsTakenBeforeTheShopOpensAgain) {
    game->Play("tap Diamonds\nwait 1\ntap ShopPack/Buy\nuntil ScreenPurchaseResult 2\nwait 1");
    // The diamonds panel would open the shop, but with a result unclaimed the tap must leave that
    // screen in place.
    EXPECT_EQ(ScreenAfter("tap Panels/Diamonds\nwait 1"), "ScreenPurchaseResult");
    EXPECT_TRUE(World::FindObject("sound_RewardGlow"));
    // Leaves the result screen without Claim. The glow's sound belongs to that screen and must end
    // with it, or it would play on in the hub.
    GUIController::Instance()->ShowCurrentRootScreen();
    game->Play("wait 1");
    EXPECT_FALSE(World::FindObject("sound_RewardGlow"));
}

TEST_F(ShopTest, EveryProductHasANameInEveryLanguage) {
    // The language is shared by the whole process, so it is set back even if the test ends early;
    // later tests tap and read in English.
    AtExit back([] { Localization::SetLanguage("English"); });
    for (const auto& language : Localization::Languages()) {
        Localization::SetLanguage(language);
        // The check counts on Translate handing back the key itself when a language has no text
        // for it.
        for (const auto& price : RepositoryBase::ConfigRepository().Purchase->purchasesPriceInfo)
            EXPECT_NE(Localization::Translate(price._productIdAndroid), price._productIdAndroid) << language;
    }
}

TEST_F(ShopTest, AProductThatIsMissingLeavesTheOthers) {
    // The shelf still refers to the pack that is taken out here. The shop must open all the same
    // and sell the next product.
    std::erase_if(RepositoryBase::ConfigRepository().Purchase->purchases, [](const auto& one) {
        return one->productIdentificator == ProductIdentificatorType::shop_pack_starter;
    });
    game->Play("tap Diamonds\nwait 1\ntap ShopCurrency/Buy\nuntil ScreenPurchaseResult 2");
}

TEST_F(ShopTest, TheFirstPurchasePaysDoubleAndPayersSeeOtherProducts) {
    int diamonds = Player()->CurrentDiamond;
    game->Play("tap Diamonds\nwait 1");
    // The same script both times: the first purchase brings 120, and the second 200, as the shelf
    // then starts with another product.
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
    // Restart can't pass settings, so its steps are repeated here with debug ads switched on. The
    // old game is again closed first.
    game.reset();
    game = std::make_unique<GameRun>(folder, [](StartSettings& settings) { settings.useDebugAds = true; });
    game->EnterHub();
    int diamonds = Player()->CurrentDiamond;
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap Close\nuntil OutOfCurrencyScreen 2\nwait 1\ntap Get\n"
                          "wait 0.3\ntap CloseAd\nwait 4"),
              "MainScreen");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 5);
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap ShopCurrency/Buy\nuntil ScreenPurchaseResult 2\nwait 1\n"
                          "tap Claim\nwait 4\ntap Close\nwait 1.5"),
              "MainScreen"); // who has bought some is not
    // In each round the first Close leaves the shop and the second shuts the offer of a video.
    // With the one taken above that makes three offers, and the next time the shop is left the hub
    // comes straight away.
    for (int i = 0; i < 2; ++i) game->Play("tap Diamonds\nwait 1\ntap Close\nwait 1.5\ntap Close\nwait 1.5");
    EXPECT_EQ(ScreenAfter("tap Diamonds\nwait 1\ntap Close\nwait 1"), "MainScreen"); // enough for today
}

TEST_F(ShopTest, AdsAreBoughtOffOnceAndCoinsCostDiamonds) {
    // Puts the product without ads on the shelf of players who have not paid yet, as this one has
    // not.
    RepositoryBase::ConfigRepository().ShopView->_viewSorting.nonPayerSettings.viewItems.push_back(
        {"no_ads"});
    Player()->CurrentDiamond = 30;
    auto currency = Service<CurrencyService>();
    // Diamonds earned silently count towards the balance but not yet towards what the panel shows.
    currency->WithoutNotifications().EarnCurrency(RewardTypeEnum::Diamond, 10, EarnedSource::Level);
    int coins = Player()->CurrentMoney;
    game->Play("tap Diamonds\nwait 1\ndrag Shelf 0 900\nwait 1\ntap BuyForGems");
    EXPECT_EQ(Player()->CurrentMoney, coins + 500); // at once
    game->Play("wait 3\ntap BuyForGems\nwait 1");   // too few are left
    EXPECT_EQ(Player()->CurrentDiamond, 10);
    // The 10 diamonds left are as many as were earned silently, so the shown count is 10 less 10.
    EXPECT_EQ(currency->GetShownCount(RewardTypeEnum::Diamond), 0); // those of the level fly when it ends

    game->Play("tap ShowMore\nwait 2\ndrag Shelf 0 3000\nwait 1\ntap ShopBigSpecial/Buy\n"
               "until ScreenPurchaseResult 2\nwait 1");
    EXPECT_TRUE(FindShown("Special"));
    // Already set while the result screen is open, before Claim is tapped.
    EXPECT_TRUE(DataController::Instance()->GetAdsData()->NoAdsBuyed);
    EXPECT_EQ(ScreenAfter("tap Claim\nwait 2"), "ShopGemsScreen");
    game->Play("tap ShowMore\nwait 2");
    // Once ads are bought off the product must leave the shelf, so that it can't be paid for
    // twice.
    EXPECT_FALSE(FindShown("ShopBigSpecial"));
}
