/*
 * Checks chests from their rules up to their screen: how long they wait, what they cost and hold,
 * and that the contents are paid once even when the game ends in between. The first two tests read
 * rules from JSON and need no game. The others start one at level 12; to restart it they call
 * game.reset() and then Begin, which plays on in the same folder, so what was saved comes back.
 * Tests of the screen call EnterChests before their scripts.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestReward.h"
#include "economy/chests/ChestsScreen.h"
#include "engine/data/JsonReader.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Text.h"
#include "level/BoosterService.h"
#include "renovation/HouseBalance.h"
#include "renovation/RenovationBalanceConfig.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

#include <fmt/format.h>

using namespace Quillmere;
using enum RewardTypeEnum;

TEST(ChestRules, WaitsAndPricesClimbTheirLadders) {
    TimeChest rules;
    ReadJson(R"({"_useTimer":true,"_times":["3m","1h","8h"],"_buyOutChestCostList":[
                 {"_lowLevel":1,"_upperLevel":10,"_costs":[10,20,40]},
                 {"_lowLevel":11,"_upperLevel":50,"_costs":[20,40,80]}]})",
             rules, "test");
    // Each wait is found from the one before: none gives the first, the last repeats, and one that
    // is not on the ladder starts it again.
    for (auto [previous, next] : {std::pair{"", "3m"}, {"3m", "1h"}, {"8h", "8h"}, {"5m", "3m"}})
        EXPECT_EQ(rules.GetChestTime(previous), next) << previous;
    // Level 12 uses the second list, and so does 60, which lies above both. The last cost repeats,
    // and 80 at level 5, more than that list knows, gives its last cost, 40.
    struct {
        int level, previous, next;
    } costs[] = {{12, 0, 20}, {12, 20, 40}, {12, 80, 80}, {60, 0, 20}, {5, 40, 40}, {5, 80, 40}};
    for (auto [level, previous, next] : costs)
        EXPECT_EQ(rules.GetNextChestBuyOutCost(level, previous), next) << level << ", " << previous;
    // Without rules there is no wait, whatever came before.
    EXPECT_EQ(TimeChest().GetChestTime("1h"), "0s");
}

// The whole wait is 3600 seconds and the full price 100. A period of 4 cuts the wait into parts of
// 900, and each part that has passed takes the percentage off the full price. With 2000 left, 1600
// have passed, which is one whole part: 80. With 100 left it is three: 40. A step that would bring
// the price to 0 or below is not taken, so 25 percent ends at 25 and 60 percent at 40. A period of
// 0, or more left than the whole wait, leaves the price alone.
TEST(ChestRules, SkippingGetsCheaperButNeverFree) {
    struct {
        int period, percent, left, price;
    } cases[] = {{4, 20, 3600, 100}, {4, 20, 2000, 80}, {4, 20, 100, 40},   {4, 20, 0, 20},    {4, 25, 0, 25},
                 {4, 60, 0, 40},     {0, 20, 0, 100},   {9999, 20, 0, 100}, {4, 20, 9000, 100}};
    for (auto [period, percent, left, price] : cases) {
        DecreaseTimePrice rules;
        ReadJson(fmt::format(R"({{"_useDecreaseTimePrice":true,"_priceReductionPeriod":{},
                                  "_priceReductionPercentage":{}}})",
                             period, percent),
                 rules, "test");
        EXPECT_EQ(rules.Reduced(100, 3600, left), price) << period << ", " << percent << ", " << left;
    }
}

namespace {

struct ChestsTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // The save has to be written before the game that reads it is made.
    void SetUp() override {
        folder.StandAtLevel(12);
        Begin();
    }
    // Replacing a game that still runs would build the new one before the old one is gone. That is
    // why tests reset it first.
    void Begin(GameRun::Videos videos = GameRun::Videos::None) {
        game = std::make_unique<GameRun>(folder, nullptr, videos);
        game->EnterHub();
    }
    // Looked up at each call, so it is the right one after a restart as well.
    static ChestDataHandler& Chests() { return DataController::Instance()->ChestDataHandler(); }
    static int Count(RewardTypeEnum type) { return Service<CurrencyService>()->GetCurrencyCount(type); }
    static void Earn(RewardTypeEnum type, int count) {
        Service<CurrencyService>()->EarnCurrency(type, count, EarnedSource::Cheats);
    }
    // A short rest lets a test act while the screen is still coming in.
    void EnterChests(float rest = 0.8f) {
        // Marked as seen before the screen opens, or the lessons would start over it and get in
        // the way of the taps.
        for (int step : {0, 1, 2}) TutorialManager::Instance()->SetComplete(TutorialType::Chest, step);
        GUIController::Instance()->ShowScreen<ChestsScreen>(false);
        game->Play(fmt::format("until Slots 3\nwait {}", rest));
    }
    // The name must be on the screen: there is no check for one that is not found.
    static std::string Shown(const char* name) { return FindShown(name)->Get<Text>()->text; }
    // Reads into the config object the running game uses, so it takes effect at once.
    template <class T> static void Read(const char* json, const Shared<T>& config) {
        ReadJson(json, *config, "test");
    }
};

} // namespace

TEST_F(ChestsTest, AreHeldBySize) {
    std::vector<std::pair<ChestType, int>> told;
    Chests().ChestCountChanged.Add(
        Callback<ChestType, int>::Free([&](ChestType type, int count) { told.emplace_back(type, count); }));
    // Without a chest of that size there is no time to tell.
    EXPECT_EQ(Chests().GetChestTime(ChestType::small), "");
    EXPECT_FALSE(Chests().IsAnyChestAvailable());
    EXPECT_EQ(Chests().AddPlayerChest(ChestType::small, true), 1);
    auto small = Chests().GetPlayerChestData(ChestType::small);
    auto middle = Chests().GetPlayerChestData(ChestType::middle);
    EXPECT_EQ(small->openTime, "15m");
    EXPECT_EQ(small->chestsBuyOutCount, 1);
    // A size the player does not hold has its price all the same.
    EXPECT_GT(middle->buyOutCost, 0);
    small->chestCount = 99; // a copy
    EXPECT_EQ(Chests().GetAmountPlayerChest(), 1);
    EXPECT_EQ(Chests().RemovePlayerChest(ChestType::small), 0);
    // At 0 the count stays at 0, but listeners are told again, which is the third entry in the
    // list below.
    EXPECT_EQ(Chests().RemovePlayerChest(ChestType::small), 0);
    using Told = std::vector<std::pair<ChestType, int>>;
    EXPECT_EQ(told, (Told{{ChestType::small, 1}, {ChestType::small, 0}, {ChestType::small, 0}}));
    // Stays true although the chest is gone.
    EXPECT_TRUE(Chests().IsPlayerReceivedFirstChest());
}

TEST_F(ChestsTest, OfASizeWithoutASlotCanBeOpenedAsMiddleOnes) {
    // Writes into the saved data itself, to make the state of a player who is opening a big one.
    // It must come before the chests are added, as adding them is what saves it.
    auto opened = DataController::Instance()->Tree().chestData;
    opened->type = ChestType::big;
    opened->isActive = true;
    for (int i = 0; i < 2; ++i) Chests().AddPlayerChest(ChestType::big, false); // saves, too
    game.reset();
    Begin();
    // After the restart the active chest and the two held ones count as middle, so the player
    // loses none.
    EXPECT_EQ(Chests().ActiveChestType(), ChestType::middle);
    EXPECT_EQ(Chests().GetCountPlayerChest(ChestType::middle), 2);
    EXPECT_EQ(Chests().GetAmountPlayerChest(), 2);

    auto& configs = RepositoryBase::ConfigRepository();
    // Goes on until there is no further house. The chest each one gives must have an entry in the
    // screen's config.
    for (int i = 0; auto house = configs.RenovationBalance->GetHouseBalance(i); ++i)
        EXPECT_TRUE(configs.Chests->GetChestsUI()->GetChestUI(house->CompleteHouseChest())) << "house " << i;
}

TEST_F(ChestsTest, HoldWhatTheBalanceSays) {
    auto config = RepositoryBase::ConfigRepository().Chests;
    Read(R"({"_chestItemBalances":[{"_type":"small","_rewardSettings":[{"_count":3,"_chance":100}],
        "_mainRewards":{"_rewardItems":[{"_rewardType":"Money","_rewardValue":9,"_rewardItemChance":100},
                                        {"_rewardType":"Diamond","_rewardValue":9,"_rewardItemChance":0},
                                        {"_rewardType":"Money","_rewardValue":5,"_rewardItemChance":50}]},
        "_additionalRewards":{"_rewardItems":[{"_rewardType":"Tickets","_rewardValue":2}]}}]})",
         config->GetChestsBalance());
    Chests().AddPlayerChest(ChestType::small, false);
    // The first contents do not come from the balance read above: 60 coins are in neither of its
    // money entries.
    auto first = ChestReward().GetReward(ChestType::small); // its contents are set
    EXPECT_EQ(first.size(), 2U);
    EXPECT_EQ(first[0]->RewardValue, 60);
    // Counts two as opened, so that the draws below come from the balance.
    for (int i = 0; i < 2; ++i) Chests().OpenedChest(ChestType::small);
    std::set<int> money;
    // Sixty draws leave next to no chance that the 5 or the 9 fails to come up, while the
    // diamonds, with a chance of 0, must not.
    for (int i = 0; i < 60; ++i) {
        auto drawn = ChestReward().GetReward(ChestType::small);
        ASSERT_EQ(drawn.size(), 2U); // both tickets together
        EXPECT_EQ(drawn[0]->Type, Money);
        // Of the three rewards one is a main one and two are additional. Both of those are 2
        // tickets, and they are put together as 4.
        EXPECT_EQ(drawn[1]->RewardValue, 4);
        money.insert(drawn[0]->RewardValue);
    }
    EXPECT_EQ(money, (std::set{5, 9}));
    // The balance now knows the small size only; another gives an empty list and no error.
    EXPECT_TRUE(ChestReward().GetReward(ChestType::big).empty());
}

TEST_F(ChestsTest, UnpackAndPayWhatTheyShow) {
    Chests().AddPlayerChest(ChestType::small, false);
    EnterChests();
    EXPECT_EQ(Shown("OpeningTime"), "3s"); // the first one of all
    int money = Count(Money), letters = Service<BoosterService>()->GetBoosterCount(BoosterType::Letter);
    game->Play("tap Unpack\nwait 0.5");
    EXPECT_FALSE(FindShown("Skip"));
    EXPECT_TRUE(FindShown("WaitNote")); // of the other size
    game->Play("until Open 4\ntap Open\nuntil Continue 5\nwait 1");
    // The chest is gone as soon as it is opened, but its contents are paid only with Continue.
    EXPECT_EQ(Chests().GetAmountPlayerChest(), 0);
    EXPECT_EQ(Count(Money), money);
    game->Play("tap Continue");
    EXPECT_EQ(Count(Money), money + 60);
    EXPECT_EQ(Service<BoosterService>()->GetBoosterCount(BoosterType::Letter), letters + 1);
    game->Play("until GetMore 4\nwait 0.5");
    // Asked again after the coins have flown, as they must not be added a second time on arrival.
    EXPECT_EQ(Count(Money), money + 60);
    EXPECT_FALSE(Chests().IsActiveChest());
    EXPECT_EQ(Chests().GetChestTime(ChestType::small), "15m"); // the first one keeps the wait short

    Chests().AddPlayerChest(ChestType::small, true);
    game->Play("tap Unpack\nwait 1");
    // Of the 15 minutes, 900 seconds, about one has passed.
    EXPECT_GT(Chests().CheckChestTime(), 800);
    // The less time is left, the less it costs to skip it.
    EXPECT_LT(Chests().GetUnlockPrice(100)->rewardValue, Chests().GetUnlockPrice(900)->rewardValue);
    Chests().SetChestDate(DateText(DateTime::Now().AddDays(30))); // by a clock that was put right since
    // A start date 30 days ahead must not lengthen the wait: what is left is held to the full 900
    // seconds.
    EXPECT_LE(Chests().CheckChestTime(), 900);
    Earn(Diamond, 100);
    // Read right before the tap, because the price follows the time that is left.
    int diamonds = Count(Diamond), price = Chests().GetUnlockPrice(Chests().CheckChestTime())->rewardValue;
    game->Play("tap Skip\nuntil Continue 5\nwait 1");
    EXPECT_EQ(Count(Diamond), diamonds - price);
    game->Play("tap Continue\nuntil GetMore 4\nwait 0.5");
    // The chest before this one moved the ladder on from 15 to 30 minutes.
    EXPECT_EQ(Chests().GetChestTime(ChestType::small), "30m");
    EXPECT_EQ(Chests().GetPlayerChestData(ChestType::small)->chestsOpenedDuringTimeCount, 1);
    Chests().AddPlayerChest(ChestType::small, true);
    game->Play("tap Unpack\nwait 1");
    // Nearly the full 1800 seconds of 30 minutes: the skip that was paid for does not carry over
    // to the next chest.
    EXPECT_GT(Chests().CheckChestTime(), 1700); // only the one before was skipped
    game->Play("tap Close\nwait 1");
    EXPECT_TRUE(FindShown("Play")); // of the hub
}

TEST_F(ChestsTest, HoldTwiceTheCoinsAfterAVideo) {
    // The fixture has started a game without videos, which must end before one with them can
    // begin.
    game.reset();
    Begin(GameRun::Videos::AsShipped);
    Chests().AddPlayerChest(ChestType::small, false);
    EnterChests();
    int money = Count(Money);
    game->Play("tap Unpack\nuntil Open 5\ntap Open\nuntil Ads 5\nwait 1\ntap Ads\nwait 5.5");
    // The offer is gone once the video was watched, so the coins cannot be doubled twice.
    EXPECT_FALSE(FindShown("Ads"));
    game->Play("tap Claim\nuntil GetMore 4");
    EXPECT_EQ(Count(Money), money + 2 * 60);
}

TEST_F(ChestsTest, AreOpenedOnceEvenWhenTheGameEndsMeanwhile) {
    for (int i = 0; i < 3; ++i) Chests().AddPlayerChest(ChestType::small, false);
    EnterChests();
    game->Play("tap Unpack\nuntil Open 5\ntap Open\nuntil Continue 5");
    auto found = Chests().GetRewardItem();
    // Saves between opening and Continue, when the chest is already taken away but its contents
    // are not yet paid.
    DataController::Instance()->Save();
    game.reset();
    Begin();
    EXPECT_EQ(Chests().GetAmountPlayerChest(), 2);
    EnterChests();
    // The chest that was begun waits to be opened again and brings as many rewards as before; the
    // two others stay untouched.
    game->Play("tap Open\nuntil Continue 5\nwait 1");
    EXPECT_EQ(Chests().GetRewardItem().size(), found.size());
    game->Play("tap Continue\nwait 0.1"); // what was in it flies
    // No Save is called this time. The coins must be stored by the game itself, though they are
    // still flying when it ends.
    game.reset();
    Begin();
    EXPECT_EQ(Count(Money), 60);
    EXPECT_EQ(Chests().GetAmountPlayerChest(), 2);
    // Opened in two runs, but counted once.
    EXPECT_EQ(Chests().GetOpenChestCount(ChestType::small), 1);
}

TEST_F(ChestsTest, KeepWhatIsInThemWhenOneThatOpensFreelyIsInterrupted) {
    auto& settings = RepositoryBase::ConfigRepository().Chests;
    // With this the small chest shows OpenFree, and it is opened without Unpack and its wait.
    Read(R"({"_freeOpen":true})", settings->GetChestsSettings()->GetChestSettings(ChestType::small));
    for (int i = 0; i < 2; ++i) Chests().AddPlayerChest(ChestType::small, false);
    EnterChests();
    game->Play("tap OpenFree\nuntil Continue 5");
    DataController::Instance()->Save();
    game.reset();
    Begin();
    // Read after the restart, so the gain below comes from the chest that was interrupted.
    int money = Count(Money);
    EnterChests();
    // Unpack comes up at the end because one more chest is left, and that one has not been
    // started.
    game->Play("tap Open\nuntil Continue 5\nwait 1\ntap Continue\nuntil Unpack 4");
    EXPECT_GT(Count(Money), money);
    EXPECT_EQ(Chests().GetAmountPlayerChest(), 1);
}

TEST_F(ChestsTest, AreSoldForWhatThePlayerHas) {
    Earn(Money, 1500);
    EnterChests();
    int money = Count(Money);
    game->Play("tap GetMore\nuntil Buy2 3\nwait 0.6\ntap Buy2\nwait 1.2");
    // Five small chests for 1300 coins.
    EXPECT_EQ(Count(Money), money - 1300);
    EXPECT_EQ(Chests().GetCountPlayerChest(ChestType::small), 5);
    EXPECT_TRUE(FindShown("Unpack"));
    // What is left of the coins does not reach 800, so the hint about coins opens in place of the
    // sale: nothing is taken and no chest is given.
    game->Play("tap GetMore\nuntil Buy1 3\nwait 0.6\ntap Buy1\nuntil CoinsHintScreen 3\nwait 0.6"); // 800
    EXPECT_EQ(Count(Money), money - 1300);
    EXPECT_EQ(Chests().GetCountPlayerChest(ChestType::middle), 0);
}

TEST_F(ChestsTest, TellWhatTheyCanHold) {
    EnterChests(0.05f); // they are still coming
    game->Play("tap Info\nuntil ChestInfo 2\nwait 0.6");
    // The info was opened while the screen was still coming in; the screen must reach full opacity
    // all the same and not stop halfway.
    EXPECT_EQ(FindShown("ChestsScreen")->Get<CanvasGroup>()->alpha, 1);
    EXPECT_EQ(Shown("Main1Count"), "30-50");
    game->Play("tap Close\nwait 1");
    EXPECT_FALSE(FindShown("ChestInfo"));
    // Closing the info leads back to the chests and not out of them.
    EXPECT_TRUE(FindShown("GetMore"));
}
