/*
 * Decides which offer or ad follows a won level. TryShowActiveOfferAsync has to finish before
 * ShowInterstitialAsync is asked, because a shown offer sets _isOfferShowed and thereby rules the
 * interstitial out until Reset. An interstitial that was started is followed by an attempt at the
 * no-ads offer, which keeps its own limits.
 */
#include "level/screens/LevelCompletedAds.h"

#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/ZampAdsManager.h"
#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/offers/OfferInfo.h"
#include "shop/offers/OfferPlacementInfo.h"
#include "shop/screens/NoAdsOfferPopup.h"
#include "ui/GUIController.h"

namespace Quillmere {

LevelCompletedAds::LevelCompletedAds(Ref<ScreenLevelCompleted> screen) : _screen(std::move(screen)) {
    _interstitialInfo = RepositoryBase::AdsRepository().InterstitialInfo.get();
    _pointSettings =
        RepositoryBase::ConfigRepository().AdsReward->_interstitialSettings->GetInterstitialSettingsContainer(
            InterstitialEntryPoint::LevelCompletedScreenOut);
}

bool LevelCompletedAds::CanShowInterstitial() const {
    // The settings may be null, and then this entry point shows no interstitial.
    return _pointSettings && _pointSettings->IsAchievementCondition() && !_isOfferShowed;
}

Task<> LevelCompletedAds::ShowInterstitialAsync(std::string placement, bool awaitContentShown) {
    auto ads = ZampAdsManager::Instance();
    if (!CanShowInterstitial() || DataController::Instance()->GetAdsData()->NoAdsBuyed ||
        ads->TemporaryNoAds())
        co_return;
    // An ad that is not ready is only requested, and the player moves on without waiting for it.
    // The no-ads offer is skipped as well, since it follows only an ad that was started.
    if (!ads->IsInterstitialReady()) {
        ads->LoadInterstitial(0);
        co_return;
    }
    // The ad is not awaited, so the offer below starts as soon as this call returns. The row of
    // levels is reset in the callback.
    ads->ShowInterstitial(placement, {this, [this] { _interstitialInfo->ResetLevelsInRow(); }});
    co_await TryShowNoAdsOffer(awaitContentShown);
}

Task<> LevelCompletedAds::TryShowNoAdsOffer(bool awaitContentShown) {
    constexpr auto kind = OfferProductTypeEnum::NoAds;
    auto& offers = RepositoryBase::OffersRepository();
    auto settings = RepositoryBase::ConfigRepository().Offers->_offersSettings->GetSettings(kind);
    auto offer = offers.GetOfferInfo(kind);
    auto placement = offers.GetOfferPlacementInfo(OfferPlacement::LevelComplete);
    if (!settings || !settings->_use || !placement) co_return;
    // This comes before CanAutoShowOffer so that the check sees the renewed state.
    offer->TryResetShownInfo();
    if (!placement->CanAutoShowOffer() || !offer->CanAutoShowOffer()) co_return;
    auto screens = GUIController::Instance();
    auto popup = screens->FoundScreen<NoAdsOfferPopup>();
    auto result = screens->FoundScreen<ScreenPurchaseResult>();
    screens->ShowScreen(popup, false);
    // Counted only once the popup is really shown; the early exits above leave the counters alone.
    offer->IncreaseShownCount();
    placement->ResetCompletedLevelCount();
    placement->SetOfferPlacementShowTime();
    // Waits for the purchase result too, so that closing the popup does not let the flow go on
    // while the result is still open.
    co_await Until([=] { return !popup->IsShowed() && !result->IsShowed(); });
    if (awaitContentShown) co_await Until([this] { return _screen->ContentShowed(); });
}

Task<> LevelCompletedAds::TryShowActiveOfferAsync() {
    _isOfferShowed =
        co_await OfferController::Instance()->TryShowActiveOfferAsync(OfferPlacement::LevelComplete);
    if (_isOfferShowed) co_await Until([this] { return _screen->ContentShowed(); });
}

} // namespace Quillmere
