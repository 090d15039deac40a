/*
 * Keeps the wish for a banner apart from whether one is loaded, and brings the two together. Want
 * records the wish and acts on it; OnNotice follows the loading through the notices of the
 * mediation. When a banner arrives, the recorded wish is applied again, so a wish made too early
 * is not lost.
 */
#include "services/ads/AdBanner.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "services/ads/AdEvents.h"
#include "services/ads/AdsMultiRewardConfig.h"

namespace Quillmere {

bool AdBanner::IsAllowed() {
    return RepositoryBase::ConfigRepository().AdsReward->_bannerSettings->IsAchievementCondition();
}

void AdBanner::Want(bool wanted) {
    _isWanted = wanted;
    if (wanted) return Show();
    Log::Info("Hide Banner");
    Part<AdMediation>().Ask(AdRequest::HideBanner);
    SetView(BannerViewStatus::Hided);
}

void AdBanner::Show() {
    // Bought no-ads or the banner's settings stop the showing, but the wish stays recorded.
    if (DataController::Instance()->GetAdsData()->NoAdsBuyed || !IsAllowed()) return;
    Log::Info("Start Show Banner. Statuses: load - {}. view - {}", NameOf(_loadStatus), NameOf(_viewStatus));
    // BannerLoaded calls Want again, so nothing has to be queued here.
    if (_loadStatus != AdsLoadStatus::Loaded) return;
    Log::Info("Shown Banner");
    Part<AdMediation>().Ask(AdRequest::ShowBanner);
    SetView(BannerViewStatus::Shown);
}

void AdBanner::SetView(BannerViewStatus status) {
    _viewStatus = status;
    AdEvents::SendShown("banner", status == BannerViewStatus::Shown ? "shown" : "hidden");
}

void AdBanner::OnNotice(AdNotice notice, std::string error) {
    switch (notice) {
    case AdNotice::Started:
        Log::Info("Banner loading");
        _loadStatus = AdsLoadStatus::Loading;
        // Set directly and not through SetView, so analytics hears nothing of this change.
        _viewStatus = BannerViewStatus::Hided;
        Part<AdMediation>().Ask(AdRequest::LoadBanner);
        break;
    case AdNotice::BannerLoaded:
        _loadStatus = AdsLoadStatus::Loaded;
        _pause.Reset();
        // If no banner is wanted by now, this asks the mediation to hide it.
        Want(_isWanted);
        break;
    case AdNotice::BannerLoadFailed:
        Log::Info("OnBannerFailed. {}", error);
        _loadStatus = AdsLoadStatus::LoadingFail;
        LoadAgain();
        break;
    default: break;
    }
}

Task<> AdBanner::LoadAgain() {
    // Failures in a row wait 1, 2, 4, 8, 16 and then 30 seconds; a loaded banner resets this to 1.
    // The wait runs in real seconds.
    co_await RealSeconds(_pause.Next());
    Part<AdMediation>().Ask(AdRequest::LoadBanner);
}

} // namespace Quillmere
