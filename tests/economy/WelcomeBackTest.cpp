/*
 * Checks how a gift for a returning player is chosen, kept in the save, withdrawn and paid. The
 * settings pick a bonus by the player's state and write its index, title and time limit to the
 * saved record, which the hub and the gift screen then go by. Several tests write that record
 * directly to skip the choice, so its flags and its index have to be set together.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/data/RewardItemInfo.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/welcomeback/ScreenWelcomeBackBonus.h"
#include "engine/data/JsonReader.h"
#include "shop/OfferController.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

using namespace Quillmere;
using enum RewardTypeEnum;

namespace {

struct WelcomeBackTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void SetUp() override {
        folder.StandAtLevel(12);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    static const WelcomeBackBonusData& Saved() {
        return *DataController::Instance()->GetGameData()->WelcomeBackBonusData;
    }
};

} // namespace

TEST_F(WelcomeBackTest, TheFirstGiftThatAppliesIsRemembered) {
    // Two bonuses, tried in their order. For a payer the first asks for 3 days of absence and
    // lasts 2 hours, while the second has no conditions but comes once. For others the first asks
    // for energy and level together, the second for infinite energy to be off.
    WelcomeBackBonusSettings settings;
    ReadJson(R"({"welcomeBackBonusConditions":[
        {"rewardConditionsesPayer":[{"RewardConditionType":"LastLoginDaysCount","ConditionValue":3}],
         "rewardConditionsesNonPayer":[{"RewardConditionType":"EnergyCount","ConditionValue":10},
                                       {"RewardConditionType":"LevelNumber","ConditionValue":10}],
         "_checkTimeForActionPayer":true,"timeTypePayer":"Hours","timeForPayer":2,"_titleKeyNoPayer":"hello"},
        {"includeGetOneRewardPayer":true,
         "rewardConditionsesNonPayer":[{"RewardConditionType":"EnergyInfinityDisable"}]}]})",
             settings, "test");
    auto data = DataController::Instance();
    data->LastLoginDaysCount = 5;
    // A payer with 5 days of absence passes the first bonus's 3.
    ASSERT_TRUE(settings.TryGetWelcomeBackBonus(1, 5, 100, false, true));
    EXPECT_EQ(Saved().CurrentBonusIndex, 0);
    EXPECT_FALSE(Saved().IsCurrentBonusUnlimited);
    // 2 hours are 7200 seconds; the tolerance covers the time between setting the end and reading
    // the clock here.
    EXPECT_NEAR(SecondsBetween(DateTime::Now(), data->TimeEndWelcomeBackBonus), 7200, 2);
    // The gift uses up the absence, so the same days cannot earn it again.
    EXPECT_EQ(data->LastLoginDaysCount, 0);
    // With 0 days the first bonus fails, and the second applies for want of conditions.
    EXPECT_TRUE(settings.TryGetWelcomeBackBonus(1, 0, 100, false, true));
    EXPECT_EQ(Saved().CurrentBonusIndex, 1);
    EXPECT_FALSE(settings.TryGetWelcomeBackBonus(1, 0, 100, false, true)); // that one comes once

    // The first bonus takes energy up to 10 and levels from 10 on. So level 9 misses it by the
    // level and energy 11 by the energy, and with infinite energy the second is closed to them
    // too. Energy 11 without infinity falls through to the second.
    struct {
        int level, energy;
        bool isInfinity;
        int bonus; // -1 for none
    } cases[] = {{10, 10, true, 0}, {9, 10, true, -1}, {10, 11, true, -1}, {10, 11, false, 1}};
    for (auto [level, energy, isInfinity, bonus] : cases) {
        EXPECT_EQ(settings.TryGetWelcomeBackBonus(level, 0, energy, isInfinity, false), bonus >= 0);
        if (bonus >= 0) EXPECT_EQ(Saved().CurrentBonusIndex, bonus);
    }
    // The last case chose the second bonus, which has neither title nor time limit, so nothing of
    // the first may remain in the record.
    EXPECT_EQ(Saved().CurrentTitleKey, "");
    EXPECT_TRUE(Saved().IsCurrentBonusUnlimited);
}

TEST_F(WelcomeBackTest, AGiftWhoseSettingIsGoneIsWithdrawn) {
    auto bonus = DataController::Instance()->GetGameData()->WelcomeBackBonusData;
    bonus->CanShowWelcomeBackBonus = bonus->IsCurrentBonusUnlimited = true;
    bonus->CurrentBonusIndex = 99;
    OfferController::Instance()->NeedShowWelcomeBackBonus(); // another one may take its place
    // Exactly one of the two may be true: either index 99 is still there and nothing is shown, or
    // another bonus has replaced it and is shown.
    EXPECT_NE(Saved().CurrentBonusIndex == 99, Saved().CanShowWelcomeBackBonus);
}

TEST_F(WelcomeBackTest, ItIsPaidOnceInABoxOrInPlainView) {
    auto screens = GUIController::Instance();
    auto screen = screens->FoundScreen<ScreenWelcomeBackBonus>();
    auto money = [] { return Service<CurrencyService>()->GetCurrencyCount(Money); };
    for (bool useBox : {false, true}) {
        int before = money();
        auto bonus = DataController::Instance()->GetGameData()->WelcomeBackBonusData;
        // Set anew in each pass, because claiming clears the flag.
        bonus->CanShowWelcomeBackBonus = bonus->IsCurrentBonusUnlimited = true;
        bonus->CurrentBonusIndex = 1;
        auto reward = MakeShared<RewardBox>(MakeShared<RewardItemInfo>(Money, 70));
        screen->Init({reward, useBox});
        screens->ShowScreen<ScreenWelcomeBackBonus>(false);
        game->Play("until Claim 3\nwait 0.8\ntap Claim");
        // The box brings steps of its own between Claim and the hub: one tap opens it, another
        // leaves it.
        if (useBox) game->Play("until Continue 3\ntap Continue\nwait 1.5\ntap Continue");
        game->Play("until Play 6\nwait 1");
        EXPECT_EQ(money(), before + 70);
        EXPECT_FALSE(screen->IsShowed());
        EXPECT_FALSE(Saved().CanShowWelcomeBackBonus);
    }
}

TEST_F(WelcomeBackTest, ItWaitsWhileTheHubLeavesForAnotherScreen) {
    auto bonus = DataController::Instance()->GetGameData()->WelcomeBackBonusData;
    bonus->CanShowWelcomeBackBonus = bonus->IsCurrentBonusUnlimited = true;
    bonus->CurrentBonusIndex = 1;
    // The hub was entered before the record was changed, so its panel has to be told.
    World::Find<MainScreen>()->UpdateWelcomeBackBonusPanel();
    // There is no wait between the taps on Chests and WelcomeBack, so the second comes while the
    // hub is already leaving. The gift must not turn up after the return either.
    game->Play("wait 1\ntap Chests\ntap WelcomeBack\nuntil Slots 5\nwait 1\ntap Close\nuntil Play 5");
    EXPECT_FALSE(FindShown("ScreenWelcomeBackBonus"));
}
