/*
 * Checks how balances change, and who hears of it, in a running game. The fixture starts a GameRun
 * on a player's folder and then listens in two places: `events` gathers what analytics is sent,
 * `told` gathers the CurrencyChanged calls. The tests pay, earn and grant through the service or
 * the energy manager and compare balances and lists, so a notice too many fails them as surely as
 * one too few. The expected numbers rest on a start with 200 money and 50 diamonds.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyPackage.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyManager.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/IAnalytics.h"

using namespace Quillmere;

namespace {

// The analytics service takes ownership of the plugin, so what it hears goes by reference into the
// fixture's list, where the tests can read it.
struct HeardEvents : IAnalytics {
    std::vector<EventData>& events;
    explicit HeardEvents(std::vector<EventData>& list) : events(list) {}
    void SendEvent(const EventData& event) override { events.push_back(event); }
};

struct CurrencyTest : ::testing::Test {
    PlayerFolder folder;
    GameRun game{folder};
    Ref<CurrencyService> currency = Service<CurrencyService>();
    std::vector<EventData> events;
    std::vector<std::pair<RewardTypeEnum, int>> told;

    CurrencyTest() {
        Service<AnalyticsService>()->AddPlugin(std::make_unique<HeardEvents>(events));
        // The count that comes with a change is the new balance, not the difference: paying 200
        // out of 200 is told as {Money, 0}.
        currency->CurrencyChanged.Add(Callback<RewardTypeEnum, int>::Free(
            [this](RewardTypeEnum type, int count) { told.push_back({type, count}); }));
    }
    int Count(RewardTypeEnum type) { return currency->GetCurrencyCount(type); }
};

using enum RewardTypeEnum;
using Told = std::vector<std::pair<RewardTypeEnum, int>>;

} // namespace

TEST_F(CurrencyTest, PaysOnlyWhatIsThere) {
    EXPECT_FALSE(currency->SpentCurrency(Money, 201, SpentSource::Shop));
    EXPECT_FALSE(currency->WithoutNotifications().SpentCurrency(Money, 201, SpentSource::Shop));
    EXPECT_TRUE(told.empty() && events.empty());
    EXPECT_TRUE(currency->SpentCurrency(Money, 200, SpentSource::Shop));
    EXPECT_EQ(told, (Told{{Money, 0}}));
    EXPECT_EQ(events.size(), 1u);
    EXPECT_THROW(Count(Stars), std::exception);
    EXPECT_TRUE(currency->SpentCurrency(Energy, 5, SpentSource::Level)); // energy is switched off
    // Still the one notice from the Money payment: spending energy succeeds here without telling
    // anyone.
    EXPECT_EQ(told.size(), 1u);
}

TEST_F(CurrencyTest, HoldsNotificationsBackForOneChange) {
    currency->WithoutNotifications().EarnCurrency(Tickets, 1, EarnedSource::Level);
    EXPECT_TRUE(told.empty());
    currency->NotifyCachedChanges();
    EXPECT_EQ(told, (Told{{Tickets, 1}}));
    told.clear();

    currency->WithoutNotifications().EarnCurrency(Money, 50, EarnedSource::Level);
    currency->EarnCurrency(Diamond, 5, EarnedSource::Level); // tells only of itself, and drops the mark
    // The mark left by the 50 money is gone by now, so this adds nothing; 55 is the starting 50
    // and the 5 earned.
    currency->NotifyCachedChanges();
    EXPECT_EQ(told, (Told{{Diamond, 55}}));
}

TEST_F(CurrencyTest, TellsOfEachRewardAsItArrives) { // one screen's, while the next one's are paid too
    int before = Count(Money);
    // Both rewards are in the balance at once, before + 80, while the shown count follows in steps
    // of 30 and 50 as each arrival is reported.
    for (int reward : {30, 50})
        currency->WithoutNotifications().EarnCurrency(Money, reward, EarnedSource::Level);
    currency->NotifyArrived(Money, 30);
    EXPECT_EQ(currency->GetShownCount(Money), before + 30);
    currency->EarnCurrency(Diamond, 5, EarnedSource::Ads); // a video's, in between
    currency->NotifyArrived(Money, 50);
    EXPECT_EQ(told, (Told{{Money, before + 30}, {Diamond, 55}, {Money, before + 80}}));
}

TEST_F(CurrencyTest, KeepsBalancesInTheirRange) {
    currency->EarnCurrency(Money, 2'000'000'000, EarnedSource::Cheats);
    // Together 4'000'000'000, more than an int holds; the balance must stop at the largest int and
    // not wrap round to a negative one.
    currency->EarnCurrency(Money, 2'000'000'000, EarnedSource::Cheats);
    EXPECT_EQ(Count(Money), 2'147'483'647);
    currency->EarnCurrency(EnergyInfinity, 3600, EarnedSource::Gift);
    EXPECT_TRUE(EnergyManager::Instance().IsEnergyInfinity());
}

TEST_F(CurrencyTest, EnergyIsTakenWhenItSufficesAndNeverWhileItIsEndless) {
    auto& energy = EnergyManager::Instance();
    int taken = 0, asked = 0;
    // Gives the running totals of both callbacks, not the outcome of one call, so each expected
    // pair builds on the one before.
    auto take = [&](int value) {
        energy.RemoveEnergy(value, Action::Free([&] { ++taken; }), Action::Free([&] { ++asked; }));
        return std::pair(taken, asked);
    };
    int count = energy.GetCurrentEnergy();
    EXPECT_EQ(take(count + 1), std::pair(0, 1));
    EXPECT_EQ(take(10), std::pair(1, 1));
    currency->EarnCurrency(Energy, 50, EarnedSource::Gift); // no maximum for what is earned
    // 10 were taken and 50 earned, which leaves 40 more than at the start.
    EXPECT_EQ(energy.GetCurrentEnergy(), count + 40);

    for (int i = 0; i < 2; ++i) energy.SetIsInfinityEnergy(3600);
    // Two hours, since the second grant adds to the first; the tolerance allows for time that
    // passes while the test runs.
    EXPECT_NEAR(energy.GetCurrentInfinityTimer(), 7200, 5);
    EXPECT_EQ(take(1000), std::pair(2, 1));
    EXPECT_EQ(energy.GetCurrentEnergy(), count + 40);
    energy.ResetIsInfinityEnergy();
    EXPECT_FALSE(energy.IsEnergyInfinity());
}

TEST_F(CurrencyTest, GrantsPackagesTogether) {
    auto package = currency->EarnPackage("chest");
    package->AddCurrency(Money, 10).AddCurrency(Tickets, 2).AddCurrency(Money, 5);
    // A refused entry must leave the package usable and unchanged: the total below is 200 + 10 +
    // 5, with neither the -1 nor a hammer in it.
    EXPECT_THROW(package->AddCurrency(Money, -1), std::exception);
    EXPECT_THROW(package->AddCurrency(BoosterHammer, 1), std::exception);
    package->ApplyChanges();
    EXPECT_EQ(Count(Money), 215);
    // The two Money entries are merged into one notice, and the whole package makes one analytics
    // event.
    EXPECT_EQ(told, (Told{{Money, 215}, {Tickets, 2}}));
    EXPECT_EQ(events.size(), 1u);
}
