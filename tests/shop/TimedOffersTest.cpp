/*
 * Plays the shop's timed offers in a whole running game: scripts tap and wait, and the checks then
 * read what is shown and what the player owns. The fixture keeps a save folder and a moment in
 * time that outlive the game, so a restart builds a new game from the same save at a chosen later
 * hour. A save has to be written before the game is built, and offers that should differ from the
 * start are changed between building it and entering the hub. The rotation of offer kinds is also
 * tried by itself, on fresh data.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/AtExit.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"
#include "level/SessionGameBoardInfo.h"
#include "services/outside/Store.h"
#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/ShopManager.h"

using namespace Quillmere;

namespace {

struct TimedOffersTest : ::testing::Test {
    PlayerFolder folder;
    // The clock reads this each time it is asked, so a test can also move the time while a game is
    // running.
    DateTime now = DateTime::Parse("2026-12-22T12:00");
    // Members go in reverse order, so the game ends first, then this takes the clock away, and the
    // moment it reads goes after that. The clock's function holds a pointer to the fixture and
    // must not stay behind it.
    AtExit<void (*)()> clock{[] { DateTime::SetClock({}); }};
    std::unique_ptr<GameRun> game;

    // The level has to be in the folder before Restart, since the new game is built from it.
    void StartAtLevel(int level) {
        folder.Save(R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":)" +
                    std::to_string(level) + "}");
        Restart();
    }
    // Zero hours give a restart at the same moment, and the hours of several calls add up.
    // Restart(49) moves the time by 49 * 3600 = 176400 seconds.
    void Restart(double hoursLater = 0) {
        // Without this the old game would still be alive while make_unique builds the new one,
        // because the assignment lets go of it only afterwards.
        game.reset();
        now = now.AddSeconds(hoursLater * 3600);
        DateTime::SetClock([this] { return now.ToUtc().ticks; });
        game =
            std::make_unique<GameRun>(folder, [](StartSettings& settings) { settings.useDebugAds = true; });
        game->Play("until Play 10");
        // Counted from the moved time and set before the hub opens, so the daily bonus is an hour
        // away after a restart, however many hours were skipped.
        DataController::Instance()->GetDailyBonusData()->NextDailyBonusTime = DateText(now.AddSeconds(3600));
        RepositoryBase::CoreRepository().CoreEventData->CompleteEvent(); // the next one is a day away
        game->EnterHub();
    }
    // Asked for anew at each use, so a check after Restart does not read through a pointer taken
    // from the game before.
    static Shared<GameData> Player() { return DataController::Instance()->GetGameData(); }
    static std::string TextOf(const char* name) { return FindShown(name)->Get<Text>()->text; }
};

} // namespace

TEST_F(TimedOffersTest, TheWelcomeBasketRunsWaitsForALastChanceAndIsThenOver) {
    StartAtLevel(16);
    game->Play("until StarterPackOfferPopup 3\nwait 0.5");
    EXPECT_EQ(TextOf("Timer"), "Ends in 2d 00h");
    // Closing the popup does not end the offer: its face on the hub opens it again, and is still
    // there after the second closing.
    game->Play("tap Close\nwait 1\ntap StarterOffer/OfferFace\nwait 0.8\ntap Close\nwait 1");
    EXPECT_TRUE(FindShown("StarterOffer/OfferFace"));

    // The timer began at two days, so 49 hours later the run is over. The popup still comes once
    // more, and closing it this time takes the offer off the hub.
    Restart(49);
    game->Play("until StarterPackOfferPopup 3\nwait 1.5");
    EXPECT_EQ(TextOf("Timer"), "Last chance!");
    game->Play("tap Close\nwait 1");
    EXPECT_FALSE(FindShown("StarterOffer/OfferFace"));
    // No time passes here, so the offer has to stay away because the save remembers its end.
    Restart();
    EXPECT_FALSE(FindShown("StarterOffer/OfferFace"));
    EXPECT_FALSE(FindShown("StarterPackOfferPopup"));
}

TEST_F(TimedOffersTest, ABoughtOfferGivesItsContentsAndMakesWayForTheNext) {
    StartAtLevel(25);
    Player()->RateAsWasRated = true;
    EXPECT_FALSE(FindShown("DiscountOffer/OfferFace")); // the basket blocks it
    int diamonds = Player()->CurrentDiamond;
    // A purchase that fails leaves the popup open for another try. The diamonds were counted
    // before it, so the later sum of diamonds + 200 also shows that the failed one gave nothing.
    Part<Store>().isOpen = false;
    game->Play("until StarterPackOfferPopup 3\nwait 0.5\ntap Buy\nwait 0.5");
    EXPECT_TRUE(FindShown("StarterPackOfferPopup"));
    Part<Store>().isOpen = true;
    game->Play("tap Buy\nuntil ScreenPurchaseResult 2\nwait 1\ntap Claim\nwait 5");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 200);
    EXPECT_EQ(Driver::GameHooks().screen(), "MainScreen");
    EXPECT_FALSE(FindShown("StarterOffer/OfferFace"));

    Player()->CurrentDiamond = diamonds; // who has many is not offered more
    // Restart builds the next game from the folder, so the lowered balance has to be written there
    // first.
    DataController::Instance()->Save();
    Restart();
    game->Play(
        "until DiscountOfferPopup 3\nwait 0.5\ntap Product2/Buy\nuntil ScreenPurchaseResult 2\nwait 1\n"
        "tap Claim\nwait 5");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 200);
}

TEST_F(TimedOffersTest, ASaleOpensOnTheWayToTheNextLevelWhichFollows) {
    // The sale is met on the hub and again after Next. Closed or bought the second time, it must
    // let the player through to the GameScreen.
    for (const char* answer :
         {"tap Close", "tap Product1/Buy\nuntil ScreenPurchaseResult 2\nwait 1\ntap Claim"}) {
        SCOPED_TRACE(answer);
        PlayerFolder player("sale");
        player.StandAtLevel(3);
        // Built without Restart, so the fixture's clock is not set and its moment plays no part
        // here.
        game = std::make_unique<GameRun>(player);
        auto& sale = RepositoryBase::ConfigRepository().Offers->standardOffers.at(1);
        // With no conditions left, nothing is asked of the player before the sale can start. It
        // has to be done before the hub opens, where the sale is awaited first.
        sale->_offerActivateConditions.clear();
        sale->_offerConfiguration._offerIdentificator = "sale";
        game->EnterHub();
        game->Play(
            "until DiscountOfferPopup 3\nwait 1\ntap Close\nwait 1\ntap Play\nuntil Wheel 10\nwait 1.2");
        game->PassTutorials();
        game->Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil Next 15\nwait 2\ntap Next\n"
                   "until DiscountOfferPopup 3\nwait 1\n" +
                   std::string(answer) + "\nuntil GameScreen 15");
        // The folder is local to the loop and the game is a member, so without this the game would
        // outlive the folder it was built from.
        game.reset();
    }
}

TEST_F(TimedOffersTest, TheChainOfGiftsGoesOnWhereItWasLeft) {
    StartAtLevel(17);
    // With the first standard offer closed in the save, the chain is what opens by itself after
    // the restart.
    DataController::Instance()->GetOffersData()->standardOffersData.at(0)->offerClosed = true;
    DataController::Instance()->Save();
    Restart();
    game->Play("until InfinityOfferScreen 3\nwait 0.6");
    // All later sums start from this one pair, across the restart too: diamonds grow by 5 and then
    // 100 to make 105, coins by 50 and then 150 to make 200.
    int coins = Player()->CurrentMoney, diamonds = Player()->CurrentDiamond;
    game->Play("tap Take\nwait 2\ntap Take\nwait 2");
    EXPECT_EQ(Player()->CurrentMoney, coins + 50);
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 5);
    Restart();
    game->Play("until InfinityOfferScreen 3\nwait 0.6\n" // paid ones too
               "tap Take\nuntil ScreenPurchaseResult 2\nwait 1\ntap Claim\nwait 5");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 105);
    EXPECT_EQ(Driver::GameHooks().screen(), "InfinityOfferScreen");
    game->Play("tap Take\nwait 1.5\ntap Continue\nwait 6"); // in a box
    EXPECT_EQ(Player()->CurrentMoney, coins + 200);
    game->Play("tap InfinityOfferScreen/Stage/Close\nwait 1");
    EXPECT_EQ(Driver::GameHooks().screen(), "MainScreen");

    // Counted from the first start, the chain still opens after 47 hours, is gone after 49, and
    // opens again after 49 + 73 = 122.
    Restart(47);
    game->Play("until InfinityOfferScreen 3");
    Restart(2); // the run is over, and the next one waits for days
    EXPECT_FALSE(FindShown("InfinityOffer/OfferFace"));
    Restart(73);
    game->Play("until InfinityOfferScreen 3");
}

TEST_F(TimedOffersTest, TheChainStaysClosedWhenItWasOpenedByHand) {
    StartAtLevel(17);
    DataController::Instance()->GetOffersData()->standardOffersData.at(0)->offerClosed = true;
    DataController::Instance()->Save();
    Restart();
    game->Play("until InfinityOfferScreen 3\nwait 0.6\ntap InfinityOfferScreen/Stage/Close\nwait 1");
    // A player at level 17 is past this placement once it opens from level 1. Together with the
    // time added below, the hub is free to bring up an offer, and the chain must still not return
    // by itself after it was closed.
    RepositoryBase::ConfigRepository().Offers->_offersSettings->_placementSettings.at(0)->_openFeatureLevel =
        1;
    now = now.AddSeconds(1900); // the hub may show an offer again
    game->Play("tap InfinityOffer/OfferFace\nuntil InfinityOfferScreen 3\nwait 0.6\n"
               "tap InfinityOfferScreen/Stage/Close\nwait 3");
    EXPECT_EQ(Driver::GameHooks().screen(), "MainScreen");
}

TEST_F(TimedOffersTest, WhoPaysInTheChainFindsTheGiftBehindItAlsoAfterWholePasses) {
    folder.StandAtLevel(17);
    Restart();
    // The index runs on over whole passes: 9 leaves 2 when divided by 7, which is the third gift,
    // the one that follows two free ones.
    DataController::Instance()->GetOffersData()->infinityOfferIndex = 9; // of 7: the first that is paid
    OfferController::Instance()->ShowInfinityOffer();
    game->Play("until InfinityOfferScreen 2\nwait 0.6\ntap Take\nuntil ScreenPurchaseResult 2\nwait 1\n"
               "tap Claim\nwait 5\ntap InfinityOfferScreen/Stage/Close\nwait 1");
    OfferController::Instance()->ShowInfinityOffer();
    game->Play("until InfinityOfferScreen 2\nwait 0.6\ntap Take\nwait 1.5\ntap Continue\nwait 6");
    // Two gifts were taken but one sale is listed, so the gift behind the paid one was free.
    EXPECT_EQ(Part<Store>().sold, std::vector<std::string>{"quillmere.offer_chain_small"});
}

// Each ends with a hub that can be used.
TEST_F(TimedOffersTest, EnergyThatDoesNotCountIsNotSoldByAnOldSave) {
    // The saved offer starts at the very moment the game does, so it cannot be missing merely
    // because its time ran out.
    folder.Save(R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":10},"offersData":{
                   "standardOffersData":[{"offerIdentificator":"energy","offerStartTime":")" +
                DateText(now) + "\"}]}");
    Restart();
    EXPECT_FALSE(FindShown("EnergyOfferPopup"));
}

TEST_F(TimedOffersTest, OddValuesFromOutsideSpoilOnlyTheirOwnOffer) {
    constexpr const char* chain =
        "until InfinityOfferScreen 3\nwait 0.6\ntap InfinityOfferScreen/Stage/Close\nwait 1\n";
    // The name serves as the trace and as the folder's name. Where a standard offer is spoiled or
    // removed the chain is expected to open, and where the chain itself is spoiled the starter
    // pack is.
    struct {
        const char* name;
        void (*change)(OffersConfig&);
        const char* script; // ends what opens by itself
    } cases[] = {
        {"a condition on what nobody has",
         [](OffersConfig& offers) {
             auto& condition = offers.standardOffers.at(0)->_offerActivateConditions.at(0);
             condition._activateConditionType = OfferActivateConditionType::ValueCondition;
             condition._valueCondition = {RewardTypeEnum::Ads, ">=", 0};
         },
         chain},
        {"no products", [](OffersConfig& offers) { offers.standardOffers.at(0)->offerList.clear(); }, chain},
        {"no such unit of time",
         [](OffersConfig& offers) {
             offers._infinityOffer->_infinityOfferSettings._timeType = static_cast<TimeType>(900'000'000);
         },
         "until StarterPackOfferPopup 3\nwait 0.6\ntap Close\nwait 1\n"},
        {"more gifts than places",
         [](OffersConfig& offers) {
             // The standard offers are removed so that the chain, which carries the odd count
             // here, is the one that opens.
             offers.standardOffers.clear();
             offers._infinityOffer->_infinityOfferSettings._countOffersToShow = 9;
         },
         chain},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.name);
        PlayerFolder player(one.name);
        player.Save(R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":17},)"
                    R"("dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
        game.reset();
        game = std::make_unique<GameRun>(player);
        one.change(*RepositoryBase::ConfigRepository().Offers);
        game->EnterHub();
        game->Play(std::string(one.script) + "tap Diamonds\nuntil ShopGemsScreen 2\nwait 1");
    }
}

TEST_F(TimedOffersTest, EachKindShowsOnceBeforeAnyShowsAgain) {
    StartAtLevel(5);
    using enum OfferProductTypeEnum;
    auto data = MakeShared<OffersData>();
    OfferRotation rotation(data);
    // Takes the first kind on the list and marks it as shown, since the next answer depends on
    // that mark. An empty list would throw at at(0), so the last check asks the rotation directly.
    auto next = [&](const OfferRotation::Kinds& active) {
        auto kind = rotation.CalculateOffersToShow(active).at(0);
        rotation.SetShown(kind);
        return kind;
    };
    const OfferRotation::Kinds both{StarterPackOffer, DiscountOffer};
    for (auto kind : {StarterPackOffer, DiscountOffer, StarterPackOffer, DiscountOffer})
        EXPECT_EQ(next(both), kind);
    EXPECT_EQ(next(both), StarterPackOffer);
    // After five turns the starter pack is one ahead and the discount is due. As the discount is
    // not active now, the energy offer must not wait for it.
    EXPECT_EQ(next({EnergyOffer}), EnergyOffer); // what is over keeps nothing back
    EXPECT_TRUE(rotation.CalculateOffersToShow({}).empty());
}

TEST_F(TimedOffersTest, VideosPayOnTheHubUntilTheDayIsFull) {
    StartAtLevel(16);
    game->Play("until StarterPackOfferPopup 3\nwait 0.5\ntap Close\nwait 1");
    auto currency = Service<CurrencyService>();
    // These 7 coins are owned but not yet shown, so the two counts differ from here on. After the
    // second video the player has coins + 100 and the bar shows coins + 93.
    currency->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, 7, "a level, whose coins still fly");
    int coins = Player()->CurrentMoney;
    for (int i = 1; i <= 3; ++i) {
        game->Play("tap Coins/VideoFace\nwait 0.2\ntap CloseAd\nwait 3");
        EXPECT_EQ(Player()->CurrentMoney, coins + 50 * i);
        EXPECT_EQ(currency->GetShownCount(RewardTypeEnum::Money), coins + 50 * i - 7);
    }
    EXPECT_FALSE(FindShown("Coins/VideoFace"));
    game->Play("tap Diamonds\nuntil ShopGemsScreen 2"); // the bar can be used again
}

TEST_F(TimedOffersTest, AfterMistakesALevelOffersABoosterInPlaceOfDiamonds) {
    folder.StandAtLevel(15);
    Restart();
    game->Play("tap Play\nuntil Wheel 10\nwait 1.2");
    game->PassTutorials();
    game->Play("until GemsFace 2\nwait 0.5");
    // Mistakes are added straight to the board, which spares swiping wrong words. Four of them are
    // enough to bring the other face.
    for (int i = 0; i < 4; ++i) RepositoryBase::CoreRepository().WordConnectGameBoard->AddMistake();
    game->Play("until HelpFace 2\nwait 0.6");
    EXPECT_FALSE(FindShown("GemsFace"));
    auto lamps = Player()->GetBoosterInfo(BoosterType::Letter);
    // A known stock shows which booster is spent: 3 would mean that the won one was kept, and 1
    // that an owned one went as well.
    lamps->BoosterValue = 2;
    game->Play("tap HelpFace\nwait 0.2\ntap CloseAd\nwait 1.5");
    EXPECT_FALSE(FindShown("HelpFace"));
    EXPECT_EQ(lamps->BoosterValue, 2); // the one that was won was used
    int diamonds = Player()->CurrentDiamond;
    // With the booster used, the diamonds are offered again and pay 3.
    game->Play("tap GemsFace\nwait 0.2\ntap CloseAd\nwait 2");
    EXPECT_EQ(Player()->CurrentDiamond, diamonds + 3);
}
