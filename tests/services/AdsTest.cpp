/*
 * Checks when ads may be shown, who gets paid for them, and how their limits last over time and
 * restarts. The fixture runs a game at level 2 with a clock it moves by hand, and the tests change
 * the live settings through references into the repositories. The ad network is a part that counts
 * requests and shows nothing by itself, so a test raises the notices a real one would send.
 * Without such a notice an opened ad stays open.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "level/GeneralCoreInfo.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/ads/ZampAdsManager.h"
#include "services/outside/OfferWallAccount.h"
#include "services/publisher/PluginInitializer.h"

#include <limits>

using namespace Quillmere;

namespace {

// The clock stands where the test puts it.
struct AdsTest : ::testing::Test {
    PlayerFolder folder;
    // The comma operator puts the level into the folder before the run takes it. This happens
    // while members are built, ahead of the constructor body.
    GameRun game{(folder.StandAtLevel(2), folder)}; // the first has no hub
    DateTime now = DateTime::Parse("2026-12-22T12:00");
    // This and the references below point into objects the running game provides, so they have to
    // stay declared after it.
    AdsMultiRewardConfig& settings = *RepositoryBase::ConfigRepository().AdsReward;
    InterstitialInfo& interstitials = *RepositoryBase::AdsRepository().InterstitialInfo;
    RewardVideoInfo& videos = *RepositoryBase::AdsRepository().RewardVideoInfo;
    ZampAdsManager& ads = *ZampAdsManager::Instance();
    AdMediation& network = Part<AdMediation>();

    AdsTest() {
        // Set before the hub is entered, so ads start on the fixed time. The lambda reads the
        // member at each call, which is how Pass moves the clock for the whole game.
        DateTime::SetClock([this] { return now.ToUtc().ticks; });
        game.EnterHub(); // ads start on the way
    }
    // The clock is global and holds this fixture's address, so it has to be replaced before the
    // fixture is gone.
    ~AdsTest() override { DateTime::SetClock({}); }
    void Pass(double seconds) { now = now.AddSeconds(seconds); }
};

} // namespace

TEST_F(AdsTest, LevelsAskForAPauseOrAnIntervalAndStoriesForBoth) {
    InterstitialPointSettings point;
    EXPECT_FALSE(point.IsAchievementCondition()); // not in use
    point._use = point._checkLevelIntervalBlock = point._checkInterstitialBlock = true;
    point._levelOnSessionToStartAds = 0;
    point._levelInterval = 2;
    point._interstitialBlockTime._mins = 1;
    // With an interval of 2 and a pause of one minute, a level needs either one: 2 in a row opens
    // at once, and 0 in a row opens at 61 seconds but not at 60. A story needs both, so 2 in a row
    // at 0 seconds and 1 in a row at 61 both stay closed.
    struct {
        GameLevelsType type;
        int inRow;
        double seconds;
        bool isOpen;
    } cases[] = {{GameLevelsType::Level, -1, 0, true},  {GameLevelsType::Level, 0, 0, false},
                 {GameLevelsType::Level, 0, 60, false}, {GameLevelsType::Level, 0, 61, true},
                 {GameLevelsType::Level, 2, 0, true},   {GameLevelsType::Story, 2, 0, false},
                 {GameLevelsType::Story, 1, 61, false}, {GameLevelsType::Story, 2, 61, true}};
    for (const auto& one : cases) {
        // Stamps the last ad at the present time, so the seconds passed next are the pause since
        // that ad.
        interstitials.SetShowTime();
        Pass(one.seconds);
        point._gameLevelsType = one.type;
        *interstitials.InRow(one.type) = one.inRow;
        EXPECT_EQ(point.IsAchievementCondition(), one.isOpen) << NameOf(one.type) << one.inRow << one.seconds;
    }
    // Back to the defaults, so that only the feature level is left to decide.
    point = InterstitialPointSettings();
    point._use = point._useBlockFeatureLevel = true;
    EXPECT_FALSE(point.IsAchievementCondition()); // no level was played yet
    point._levelOnSessionToStartAds = 0;
    point._blockFeatureLevel = 2;
    EXPECT_TRUE(point.IsAchievementCondition());
    // The point was open at level 2, the level of the folder, and closes one above its limit of 2.
    DataController::Instance()->GetGameData()->CurrentLevel = 3;
    EXPECT_FALSE(point.IsAchievementCondition());
}

TEST_F(AdsTest, InterstitialsStopAtTheDaysCapAndForThoseWhoPaid) {
    settings._interstitialSettings->_payerTemporaryBlockingDays = 7;
    settings._interstitialSettings->_dailyCapCondition = {true, 2};
    network.isInterstitialReady = true;
    int closed = 0;
    // Tells whether an ad really opened by comparing the number of show requests. An opened one is
    // closed again at once, which runs its callback and makes room for the next.
    auto show = [&] {
        int before = network.requests[AdRequest::ShowInterstitial];
        ads.ShowInterstitial("hub", Action::Free([&] { ++closed; }));
        if (network.requests[AdRequest::ShowInterstitial] == before) return false;
        network.Noticed.Raise(AdNotice::InterstitialClosed, {});
        return true;
    };
    for (bool shown : {true, true, false}) EXPECT_EQ(show(), shown);
    // Two for three calls: the one refused by the cap does not run its callback.
    EXPECT_EQ(closed, 2);
    Pass(86'400);
    EXPECT_TRUE(show()); // which leaves the next day all of its own
    Pass(86'400);
    for (bool shown : {true, true, false}) EXPECT_EQ(show(), shown);

    auto data = DataController::Instance();
    data->getUserData()->payer = true;
    data->LastPurchaseTime = now;
    // One second short of the seven days the payer is still spared, and at exactly seven days ads
    // return.
    Pass(7 * 86'400 - 1);
    EXPECT_FALSE(show());
    Pass(1);
    EXPECT_TRUE(show());
    // Only one of this day's two ads has been shown, so the refusal below comes from the purchase
    // and not from the cap.
    data->GetAdsData()->NoAdsBuyed = true;
    EXPECT_FALSE(show());
}

TEST_F(AdsTest, AVideoPaysOnceAndOnlyWhenItWasWatched) {
    std::string heard;
    // Asks for a video, raises the given notices in order and returns what the callbacks said. The
    // text is cleared first but shared between calls, so a video left open by one call can still
    // speak in the next.
    auto watch = [&](std::initializer_list<AdNotice> notices) {
        heard.clear();
        ads.ShowRewarded(Action::Free([&] { heard += "paid "; }), Action::Free([&] { heard += "not "; }),
                         "x");
        for (AdNotice notice : notices) network.Noticed.Raise(notice, {});
        return heard;
    };
    using enum AdNotice;
    EXPECT_EQ(watch({}), "not "); // there is none
    network.isRewardedReady = true;
    // Both the reward and the end are reported, and the closing comes twice, yet the viewer is
    // paid once.
    EXPECT_EQ(watch({RewardedRewarded, RewardedEnded, RewardedClosed, RewardedClosed}), "paid ");
    EXPECT_EQ(videos.ShowCount(), 1);
    // Closing settles the matter, so a reward that arrives afterwards pays nothing.
    EXPECT_EQ(watch({RewardedClosed, RewardedRewarded}), "not ");
    EXPECT_EQ(watch({RewardedShowFailed}), "not ");
    // Leaves this video open on purpose for the next call to run into.
    watch({});
    EXPECT_EQ(watch({RewardedEnded, RewardedClosed}), "not paid "); // the caller of an open one waits, too
}

TEST_F(AdsTest, EntryPointsKeepTheirPaceOverRestarts) {
    auto& point = *settings._rewardVideoSettings->GetPointSettings(RewardVideoEntryPoint::DailyBonus);
    point._use = true;
    point._customTimeCapCondition._use = true;
    // Two videos in two hours, and a wait of 30 seconds.
    point._customTimeCapCondition._cap = 2;
    point._customTimeCapCondition._capTime._hours = 2;
    point._coolDownCondition._use = true;
    point._coolDownCondition._coolDownTime._seconds = 30;
    auto info = videos.GetPointInfo(RewardVideoEntryPoint::DailyBonus);
    EXPECT_FALSE(videos.GetPointInfo(RewardVideoEntryPoint::None));
    network.isRewardedReady = true;
    for (int i = 0; i < 2; ++i) {
        EXPECT_TRUE(info->CanShowRewardVideo());
        auto watched = Service<AdsEntryPointService>()->HandleRewardVideoPoint(info->EntryPoint(), "bonus");
        network.Noticed.Raise(AdNotice::RewardedEnded, {});
        network.Noticed.Raise(AdNotice::RewardedClosed, {});
        // The awaited answer is read only after a frame has run.
        game.Frame();
        EXPECT_TRUE(watched.Result()->value.value());
    }
    Pass(10);
    EXPECT_TRUE(info->IsCoolDownActive());
    // 10 of the 30 seconds are over.
    EXPECT_EQ(info->CoolDownSeconds(), 20);
    EXPECT_FALSE(info->CanShowRewardVideo());

    // Writes the counts and times into the player's data. A second object built from that data and
    // the same settings then plays the part of the game after a restart.
    videos.Serialize();
    auto data = DataController::Instance();
    RewardVideoInfo restarted(settings._rewardVideoSettings, data->SerializableRewardVideoInfo(),
                              data->GetGameData(), RepositoryBase::CoreRepository().GeneralCoreInfo.get());
    ASSERT_EQ(restarted.Points().size(), 1u);
    // Both limits are still in force from the saved state: two videos were watched and only 10
    // seconds have passed.
    EXPECT_FALSE(restarted.Points()[0]->CanShowRewardVideo());
    Pass(2 * 3600);
    EXPECT_TRUE(restarted.Points()[0]->CanShowRewardVideo());
    // One more show after the two hours, then 40 seconds to get past the wait. Had the old two
    // still counted, the cap of 2 would refuse here.
    restarted.Points()[0]->IncreaseShowCount();
    restarted.Points()[0]->SetShowTime();
    Pass(40);
    EXPECT_TRUE(restarted.Points()[0]->CanShowRewardVideo()); // the count began anew

    settings._rewardVideoSettings->_globalSettings._dailyCap = {true, 2};
    EXPECT_FALSE(restarted.CanShowRewardVideo()); // over all points
    // The clock goes from 14:00:50 to 02:00:50 of the next day, where the daily cap starts over.
    Pass(12 * 3600);
    EXPECT_TRUE(restarted.CanShowRewardVideo());
}

TEST_F(AdsTest, TheBannerFollowsTheScreensThatCarryIt) {
    settings._bannerSettings->_used = true;
    EXPECT_FALSE(ads.IsBannerEnabled());
    game.Play("tap Play\nuntil Wheel 10\nwait 1");
    EXPECT_TRUE(ads.IsBannerEnabled());
    // The screen already wants its banner, but no request goes out until one is loaded.
    EXPECT_EQ(network.requests[AdRequest::ShowBanner], 0);
    network.Noticed.Raise(AdNotice::BannerLoaded, {}); // now the wish comes true
    EXPECT_EQ(network.requests[AdRequest::ShowBanner], 1);
    DataController::Instance()->GetAdsData()->NoAdsBuyed = true;
    // The purchase takes effect on the banner with the next frame.
    game.Frame();
    EXPECT_FALSE(ads.IsBannerEnabled());
}

TEST_F(AdsTest, DebugAdsCountAsWatchedAndTheOfferwallPaysDiamonds) {
    ZampUnifiedControl::Instance()->useDebugAds = true;
    bool paid = false;
    ads.ShowRewarded(Action::Free([&] { paid = true; }), {}, "x");
    EXPECT_TRUE(paid);
    game.Play("wait 0.2\ntap CloseAd\nwait 0.2");
    EXPECT_FALSE(FindShown("CloseAd"));

    int diamonds = DataController::Instance()->GetGameData()->CurrentDiamond;
    Part<OfferWallAccount>().CurrencyEarned.Raise("points", 40);
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentDiamond, diamonds + 40);
}
