/*
 * Plays the reward screens in a running game and compares what the player owns with what the
 * display shows, step by step between the taps. The fixture prepares a save, enters the hub and
 * counts in one field how often a screen was left. Rewards go in as a box, the scripted taps open
 * and claim it, and the balances are read before, between and after. The moment of payment is the
 * main subject, since it differs for plain boxes, videos, boxes paid in advance and chests.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "engine/data/Files.h"
#include "engine/data/JsonReader.h"
#include "engine/objects/Templates.h"
#include "engine/ui/Text.h"
#include "level/BoosterService.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "ui/GUIController.h"

using namespace Quillmere;
using enum RewardTypeEnum;

namespace {

struct RewardScreensTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    int left = 0; // times that the screen was left

    void SetUp() override {
        // The save is prepared before the game is made from it.
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    static Shared<RewardBox> Box(std::vector<std::pair<RewardTypeEnum, int>> items) {
        std::vector<Shared<RewardItemInfo>> rewards;
        for (auto [type, value] : items) rewards.push_back(MakeShared<RewardItemInfo>(type, value));
        return MakeShared<RewardBox>(rewards);
    }
    // Init comes before ShowScreen, as the screen needs its box when it opens. The script then
    // waits for Continue, so each test goes on with a closed box.
    void Show(const Shared<RewardBox>& box, RewardVideoEntryPoint video = RewardVideoEntryPoint::None) {
        auto screens = GUIController::Instance();
        auto screen = screens->FoundScreen<ScreenAdditionalReward>();
        screen->Init(box, {}, RewardBoxType::Red, Action::Free([this] { ++left; }), "test", video, "");
        screens->ShowScreen<ScreenAdditionalReward>(false, {}, false, false);
        game->Play("until Continue 3");
    }
    static int Count(RewardTypeEnum type) { return Service<CurrencyService>()->GetCurrencyCount(type); }
    static std::string Shown(const char* name) { return FindShown(name)->Get<Text>()->text; }
};

} // namespace

TEST_F(RewardScreensTest, PayWhatCanBeGrantedOnceAndClose) {
    // Taken beforehand, so that the checks on money and diamonds are differences and hold for
    // whatever the player begins with.
    int money = Count(Money), diamonds = Count(Diamond);
    auto hammers = [] { return Service<BoosterService>()->GetBoosterCount(BoosterType::Hammer); };
    // Stars are mixed in as a kind that is not granted: it must neither stop the others nor keep
    // the screen open.
    Show(Box({{Money, 100}, {Stars, 3}, {BoosterHammer, 1}, {Diamond, 5}}));
    game->Play("tap Continue\nuntil Claim 3");
    EXPECT_EQ(Count(Money), money); // open, but not taken yet
    game->Play("wait 0.5\ntap Claim");
    // The coins belong to the player as soon as Claim is tapped, while they still fly. The same
    // sum after the wait shows that landing does not pay them again.
    EXPECT_EQ(Count(Money), money + 100);
    EXPECT_EQ(hammers(), 1);
    game->Play("wait 3");
    EXPECT_EQ(Count(Money), money + 100);
    EXPECT_EQ(Count(Diamond), diamonds + 5);
    EXPECT_EQ(left, 1);
    EXPECT_FALSE(FindShown("Claim"));

    Show(Box({{Stars, 3}})); // nothing that could fly
    game->Play("tap Continue\nuntil Claim 3\nwait 0.5\ntap Claim\nwait 2");
    EXPECT_EQ(left, 2);

    Show(Box({})); // an empty box holds no coins, and closes as well
    game->Play("tap Continue\nuntil Claim 3\nwait 0.5");
    EXPECT_EQ(Shown("MoneyReward/Count"), "0");
    game->Play("tap Claim\nwait 3");
    // Still the 100 of the first box: neither the stars nor the empty box added coins.
    EXPECT_EQ(Count(Money), money + 100);
    EXPECT_EQ(left, 3);
}

TEST_F(RewardScreensTest, EnergyHasItsPlaceInTheBarAndCountsWhenItLands) {
    int before = Count(Energy);
    Show(Box({{Energy, 20}}));
    game->Play("tap Continue\nuntil Claim 3\nwait 0.5");
    EXPECT_FALSE(FindShown("EnergyCount"));
    // Shortly after the tap the bar is there with the old number; a second later the 20 have
    // landed and are counted in.
    game->Play("tap Claim\nwait 0.2");
    EXPECT_EQ(Shown("EnergyCount"), std::to_string(before));
    game->Play("wait 1");
    EXPECT_EQ(Shown("EnergyCount"), std::to_string(before + 20));
}

TEST_F(RewardScreensTest, AVideoMultipliesTheBoxOrAddsToIt) {
    // The JSON is read into the settings object that the config repository holds, so the screen
    // meets these entry points. Score and DailyBonus multiply by 3, CoreEvents and ExtraWords have
    // no multiplier and add the box once more.
    auto settings = RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings;
    ReadJson(R"({"_pointSettings":[{"_entryPoints":["Score","DailyBonus"],"_use":true,
                                    "_useMultiplier":true,"_multiplierNumber":3},
                                   {"_entryPoints":["CoreEvents","ExtraWords"],"_use":true}]})",
             *settings, "test");
    // With 50 in the box, a multiplier pays nothing until Claim and then 50 * 3 = 150. Without one
    // the video pays its 50 when it closes and Claim pays the other 50, which makes 100.
    for (bool isMultiplied : {true, false}) {
        int money = Count(Money);
        Show(Box({{Money, 50}}),
             isMultiplied ? RewardVideoEntryPoint::Score : RewardVideoEntryPoint::CoreEvents);
        game->Play("tap Continue\nuntil Ads 3\nwait 0.5");
        EXPECT_EQ(Shown("AdsCount"), isMultiplied ? "x3" : "+50");
        // The first tap finds no video and must leave the button usable, as the second tap needs
        // it.
        ZampUnifiedControl::Instance()->useDebugAds = false;
        game->Play("tap Ads\nwait 0.3");
        EXPECT_TRUE(FindShown("Why")); // there is no video now
        ZampUnifiedControl::Instance()->useDebugAds = true;
        game->Play("tap Ads\nwait 0.3\ntap CloseAd\nwait 0.3");
        EXPECT_FALSE(FindShown("Ads"));
        EXPECT_EQ(Count(Money), isMultiplied ? money : money + 50);
        game->Play("tap Claim\nwait 3");
        EXPECT_EQ(Count(Money), isMultiplied ? money + 150 : money + 100);
    }

    for (bool isMultiplied : {true, false}) { // paid before it shows, as in the houses
        int money = Count(Money);
        Show(Box({{Money, 50}}),
             isMultiplied ? RewardVideoEntryPoint::DailyBonus : RewardVideoEntryPoint::ExtraWords);
        // Pays the 50 before the box is opened, so the video owes only the rest: 100 more with the
        // multiplier, 50 more without. The full sum is therefore there before Claim.
        GUIController::Instance()->FoundScreen<ScreenAdditionalReward>()->GrantNow();
        game->Play("tap Continue\nuntil Ads 3\nwait 0.5\ntap Ads\nwait 0.3\ntap CloseAd\nwait 0.3");
        EXPECT_EQ(Count(Money), isMultiplied ? money + 150 : money + 100);
        EXPECT_EQ(Service<CurrencyService>()->GetShownCount(Money), // what is in the box flies yet
                  isMultiplied ? money : money + 50);
        game->Play("tap Claim\nwait 3");
    }
}

TEST_F(RewardScreensTest, AChestJoinsTheOthers) {
    auto& chests = DataController::Instance()->ChestDataHandler();
    int amount = chests.GetAmountPlayerChest();
    auto screens = GUIController::Instance();
    auto screen = screens->FoundScreen<ScreenAdditionalReward>();
    // A box made from a chest type leads to the chest's own screen without a tap on the box.
    screen->Init(MakeShared<RewardBox>(ChestType::middle), {}, RewardBoxType::Red,
                 Action::Free([this] { ++left; }), "test", RewardVideoEntryPoint::Score, "");
    screens->ShowScreen<ScreenAdditionalReward>(false, {}, false, false);
    game->Play("until NewChestScreen 3\nwait 1");
    // The chest is not the player's until Continue is tapped, unlike the one in the panel of the
    // next test.
    EXPECT_EQ(chests.GetAmountPlayerChest(), amount);
    game->Play("tap Continue\nwait 2");
    EXPECT_EQ(chests.GetAmountPlayerChest(), amount + 1);
    EXPECT_EQ(left, 1);
}

TEST_F(RewardScreensTest, AChestShownInsideTheBoxIsThePlayersAtOnce) {
    Files::Mount(TEST_FILES "/content");
    auto& chests = DataController::Instance()->ChestDataHandler();
    int amount = chests.GetAmountPlayerChest();
    auto page = &GUIController::Instance()->CurrentScreen()->Host();
    auto box = Templates::Create("widgets/BoxWithChestPanel", page)->Get<RewardBoxContainer>();
    box->Init(MakeShared<RewardBox>(ChestType::small), "test", "");
    box->Show(RewardBoxType::Red, Action::Free([this] { ++left; }));
    // Counted right after Show, with no frame played and nothing tapped. The same number after
    // Continue shows that closing the panel does not add it again.
    EXPECT_EQ(chests.GetAmountPlayerChest(), amount + 1);
    EXPECT_EQ(Shown("ChestName"), "Small chest");
    game->Play("until Continue 1\ntap Continue\nwait 1.5");
    EXPECT_EQ(left, 1);
    EXPECT_FALSE(FindShown("ChestName"));
    EXPECT_EQ(chests.GetAmountPlayerChest(), amount + 1);
}
