/*
 * Runs interstitials, rewarded videos, the banner and the offerwall on top of AdMediation. Init
 * adds the notice handlers and starts the mediation, whose Started notice opens the way for the
 * rest. A show call stores the caller's actions and the placement, then sends a request; later
 * notices run those actions, count the show and report events. With debug ads on, the fake sheet
 * replaces the mediation and the actions run at once. Interstitials and rewarded videos share
 * _placement, so it names the latest show call of either kind.
 */
#include "services/ads/ZampAdsManager.h"

#include "core/SingletonBody.h"
#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/async/Guard.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/objects/Templates.h"
#include "engine/platform/AudioDevice.h"
#include "services/ads/AdEvents.h"
#include "services/ads/AdsInfo.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/FakeAd.h"
#include "services/ads/InterstitialInfo.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/outside/AdQuality.h"

namespace Quillmere {

template class Singleton<ZampAdsManager>;

static const AdsMultiRewardConfig& Settings() { return *RepositoryBase::ConfigRepository().AdsReward; }

static bool UsesDebugAds() {
    // IsAwake comes first, so the instance is touched only once it exists.
    return ZampUnifiedControl::IsAwake() && ZampUnifiedControl::Instance()->useDebugAds;
}

// Time and count are updated together, since the limits on shows draw on both.
static void CountShow(AdsInfo& info) {
    info.SetShowTime();
    info.IncreaseShowCount();
}

void ZampAdsManager::OnCreate() { Host().KeepOnSceneChange(); }

// Mutes the whole game while it is out of focus, and returns to full volume rather than to an
// earlier level.
void ZampAdsManager::OnFocus(bool focused) { AudioDevice::SetVolume(focused ? 1.0f : 0.0f); }

void ZampAdsManager::OnPause(bool paused) {
    // Nothing is passed on before the Started notice has set _isInitialized.
    if (_isInitialized) Ask(paused ? AdRequest::Pause : AdRequest::Resume);
}

void ZampAdsManager::Ask(AdRequest request) const { Part<AdMediation>().Ask(request); }

Task<> ZampAdsManager::InitializeAsync(float awaitSeconds) {
    co_await Seconds(awaitSeconds);
    Init();
}

void ZampAdsManager::Init() {
    SetupPurchases();
    _offerWall.Connect();
    auto& mediation = Part<AdMediation>();
    // Each notice reaches all three handlers, and the two of this class ignore the kinds they
    // don't handle. They are added before the Start request so that Started is not missed.
    mediation.Noticed.Add(&_banner, &AdBanner::OnNotice);
    mediation.Noticed.Add(this, &ZampAdsManager::OnInterstitialNotice);
    mediation.Noticed.Add(this, &ZampAdsManager::OnRewardedNotice);
    mediation.ImpressionDataReady.Add(this, [](const AdImpression& one) { AdEvents::SendRevenue(one); });
    Ask(AdRequest::Start);
    Part<AdQuality>().Start([](std::string failure) {
        // An empty string means success here.
        if (failure.empty()) return Log::Info("The watch over ads has started");
        Log::Error("The watch over ads has not started: {}", failure);
    });
}

void ZampAdsManager::SetupPurchases() {
    auto data = DataController::Instance();
    // Restores the flag from the purchase count. It only turns the flag on, so a count of zero
    // leaves an earlier value alone.
    if (data->getUserData()->GetProductPurchasingCount(ProductIdentificatorType::no_ads) > 0)
        data->GetAdsData()->NoAdsBuyed = true;
}

bool ZampAdsManager::CheckTemporaryNoAds() {
    auto data = DataController::Instance();
    double days = SecondsBetween(data->LastPurchaseTime, DateTime::Now()) / 86'400;
    // Whole days are compared: with a limit of 7, a payer whose last purchase was 6.9 days ago
    // counts as 6 and is still spared, while 7.2 counts as 7 and is not. A player who never paid
    // is not spared at all.
    _temporaryNoAds = data->getUserData()->payer &&
                      std::trunc(days) < Settings()._interstitialSettings->_payerTemporaryBlockingDays;
    return _temporaryNoAds;
}

bool ZampAdsManager::IsInterstitialReady() const {
    return UsesDebugAds() || (_isInitialized && Part<AdMediation>().isInterstitialReady);
}

bool ZampAdsManager::IsInterstitialForbidden() {
    auto& shown = *RepositoryBase::AdsRepository().InterstitialInfo;
    // The day is ended before the cap is tested, so the test works on the current count.
    shown.EndDay();
    // After a no-ads purchase CheckTemporaryNoAds is not called, so _temporaryNoAds keeps its last
    // value.
    bool isPaidFor = DataController::Instance()->GetAdsData()->NoAdsBuyed || CheckTemporaryNoAds();
    return isPaidFor || shown.IsCapped(Settings()._interstitialSettings->_dailyCapCondition);
}

void ZampAdsManager::ShowInterstitial(const std::string& placement, Action interstitialCompleted) {
    if (IsInterstitialForbidden()) return;
    Log::Info("Show Iterstitial");
    InterstitialCompleted = std::move(interstitialCompleted);
    _placement = placement;
    if (UsesDebugAds()) {
        // No closing notice will come for a fake ad, so the show is counted and the action run
        // right here.
        CountShow(*RepositoryBase::AdsRepository().InterstitialInfo);
        InterstitialCompleted();
        ShowFakeAd("Interstitial Ads");
        return AdEvents::SendShown("interstitial", "showed", _placement);
    }
    // Without a ready interstitial the request becomes a load, which serves a later call.
    if (IsInterstitialReady())
        Ask(AdRequest::ShowInterstitial);
    else
        LoadInterstitial(0);
}

Task<> ZampAdsManager::LoadInterstitial(float awaitTime) {
    // Zero skips the wait; a positive time delays both the status change and the request.
    if (awaitTime > 0) co_await Seconds(awaitTime);
    _interstitialLoadStatus = AdsLoadStatus::Loading;
    Ask(AdRequest::LoadInterstitial);
}

void ZampAdsManager::OnInterstitialNotice(AdNotice notice, std::string error) {
    switch (notice) {
    // Other code here relies on this flag: until it is set, real ads count as not ready and pauses
    // are not forwarded.
    case AdNotice::Started: _isInitialized = true; break;
    case AdNotice::InterstitialReady: _interstitialLoadStatus = AdsLoadStatus::Loaded; break;
    case AdNotice::InterstitialLoadFailed:
        _interstitialLoadStatus = AdsLoadStatus::LoadingFail;
        // Waits a second before the next try, so that repeated failures don't turn into a tight
        // loop of requests.
        LoadInterstitial(1);
        break;
    case AdNotice::InterstitialOpened: AdEvents::SendShown("interstitial", "showed", _placement); break;
    case AdNotice::InterstitialClosed:
        InterstitialCompleted();
        LoadInterstitial(0);
        CountShow(*RepositoryBase::AdsRepository().InterstitialInfo);
        AdEvents::SendShown("interstitial", "closed", _placement);
        break;
    case AdNotice::InterstitialShowFailed:
        Log::Error("Interstitial Show Failed - {}", error);
        AdEvents::SendShown("interstitial", "failed", _placement);
        break;
    default: break;
    }
}

bool ZampAdsManager::IsAvailableRewarded() const {
    return UsesDebugAds() || (_isInitialized && Part<AdMediation>().isRewardedReady);
}

void ZampAdsManager::ClearRewardEvents() { RewardCompleted = RewardUnComplited = RewardClicked = {}; }

// Takes over the reward state for a new video. Exactly one path follows: the fake ad pays at once,
// a ready video waits for its notices, and without a video the uncompleted action runs
// immediately.
void ZampAdsManager::ShowRewarded(Action rewardCompleted, Action rewardUnCompleted,
                                  const std::string& placement, Action rewardClick) {
    EndRewarded(_isNeedGetReward); // of a video that is still open, whose caller waits
    // Cleared only after the previous video was settled, as that step needs the old value; a
    // leftover true would pay for the new video unwatched.
    _isNeedGetReward = false;
    RewardCompleted = std::move(rewardCompleted);
    RewardUnComplited = std::move(rewardUnCompleted);
    RewardClicked = std::move(rewardClick);
    _placement = placement;
    if (UsesDebugAds()) {
        // Counted before the reward action runs, so the action already sees the new totals.
        CountShow(*RepositoryBase::AdsRepository().RewardVideoInfo);
        EndRewarded(true);
        ShowFakeAd("Rewarded Video Ads");
        AdEvents::SendShown("rewarded_video", "showed", _placement);
    } else if (IsAvailableRewarded()) {
        Ask(AdRequest::ShowRewarded);
        RewardedVideoShowed.Raise();
        AdEvents::SendShown("rewarded_video", "showed", _placement);
    } else {
        EndRewarded(false);
    }
}

// One of the two actions runs, once.
void ZampAdsManager::EndRewarded(bool isPaid) {
    // The action is copied and the stored ones are cleared before it runs. If it starts another
    // video, the actions stored by that call are not wiped afterwards, and a second end finds
    // nothing left to repeat.
    auto end = isPaid ? RewardCompleted : RewardUnComplited;
    ClearRewardEvents();
    end();
}

// The reward follows the end of a video that was watched to its reward.
void ZampAdsManager::OnRewardedNotice(AdNotice notice, std::string) {
    switch (notice) {
    case AdNotice::RewardedOpened: Log::Info("CustomLog: RewardedVideoAdOpenedEvent"); break;
    case AdNotice::RewardedStarted: Log::Info("CustomLog: RewardedVideoAdStartedEvent"); break;
    case AdNotice::RewardedAvailabilityChanged:
        Log::Info("CustomLog: RewardedVideoAvailabilityChangedEvent");
        break;
    case AdNotice::RewardedClicked:
        Log::Info("CustomLog: RewardedVideoAdClickedEvent");
        RewardClicked();
        break;
    case AdNotice::RewardedRewarded:
        Log::Info("CustomLog: RewardedVideoAdRewardedEvent - {}", _isNeedGetReward);
        OnRewardedCompleted();
        break;
    case AdNotice::RewardedEnded:
        Log::Info("CustomLog: RewardedVideoAdEndedEvent - getReward {}", _isNeedGetReward);
        // Either this notice or the rewarded one marks the reward as earned; whichever comes
        // second changes nothing.
        OnRewardedCompleted();
        break;
    case AdNotice::RewardedClosed:
        Log::Info("CustomLog: RewardedVideoAdClosedEvent. Need Reward - {}", _isNeedGetReward);
        // Pays by what the earlier notices recorded: a close without a rewarded or ended notice
        // leaves the flag false and runs the uncompleted action.
        EndRewarded(_isNeedGetReward);
        if (!_isNeedGetReward) AdEvents::SendShown("rewarded_video", "skipped", _placement);
        break;
    case AdNotice::RewardedShowFailed:
        AdEvents::SendShown("rewarded_video", "failed", _placement);
        EndRewarded(false);
        break;
    default: break;
    }
}

void ZampAdsManager::OnRewardedCompleted() {
    Log::Info("CustomLog: OnRewardedCompleted. Is need get reward: {}", !_isNeedGetReward);
    // Sets the flag and reads its old value in one step. With both notices, the first gets false
    // and goes on to count, the second gets true and returns, so a video is counted once.
    if (std::exchange(_isNeedGetReward, true)) return;
    // The flag is already set at this point, so the reward doesn't depend on how the counting and
    // reporting go.
    Guarded("rewarded video", [this] {
        CountShow(*RepositoryBase::AdsRepository().RewardVideoInfo);
        AdEvents::SendShown("rewarded_video", "completed", _placement);
    });
}

void ZampAdsManager::FakeBannerSwitcher(bool enabled) {
    // Only showing needs permission; hiding goes through regardless, so a banner can still be
    // removed after ads are forbidden.
    if (enabled && !AdBanner::IsAllowed()) return;
    FakeAdSheet()->ShowBanner(enabled);
    _banner.SetView(enabled ? BannerViewStatus::Shown : BannerViewStatus::Hided);
}

Ref<FakeAd> ZampAdsManager::FakeAdSheet() {
    // Built on first use and kept across scenes, so one sheet serves the banner and the
    // full-screen fakes.
    if (!_fakeAd) {
        auto sheet = Templates::Create("widgets/FakeAd");
        sheet->KeepOnSceneChange();
        _fakeAd = sheet->Get<FakeAd>();
    }
    return _fakeAd;
}

void ZampAdsManager::ShowFakeAd(const std::string& message) { FakeAdSheet()->Show(message); }
void ZampAdsManager::CloseFakeAd() { FakeAdSheet()->Close(); }

// Sends the show request without a readiness check and stores no actions, then asks for the next
// video a second later.
Task<> ZampAdsManager::TestShowReward() {
    Ask(AdRequest::ShowRewarded);
    co_await RealSeconds(1);
    Ask(AdRequest::LoadRewarded);
}

Task<> ZampAdsManager::TestShowInterstitial() {
    Ask(AdRequest::ShowInterstitial);
    co_await RealSeconds(1);
    Ask(AdRequest::LoadInterstitial);
}

} // namespace Quillmere
