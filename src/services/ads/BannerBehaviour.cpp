/*
 * Works out on each frame whether a banner should be visible and passes changes on to the
 * ZampAdsManager. Popups, the loading cover, a temporary pause of ads and bought no-ads each rule
 * it out, whatever the screen.
 */
#include "services/ads/BannerBehaviour.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "services/ads/ZampAdsManager.h"
#include "ui/FakeLoading.h"
#include "ui/PopupController.h"

namespace Quillmere {

void BannerBehaviour::OnStart() {
    _guiController = GUIController::Instance();
    _popupController = PopupController::Instance();
}

// CoreEventInfoScreen carries the banner only when the current core screen is GameScreen; the
// others in the list carry it by themselves.
bool BannerBehaviour::IsCarried() const {
    auto screen = _guiController->CurrentScreen(), level = _guiController->CurrentCoreScreen();
    return screen && (screen->IsOneOf({"GameScreen", "ExtraWordScreen", "ScreenLevelCompleted",
                                       "BuyBoosterScreen", "ScoreScreen", "ScreenFillPiggyBank",
                                       "DailyGameScreen", "ScreenDailyLevelComplete"}) ||
                      (screen->IsOneOf({"CoreEventInfoScreen"}) && level && level->IsOneOf({"GameScreen"})));
}

void BannerBehaviour::OnFrame() {
    auto ads = ZampAdsManager::Instance();
    bool isCovered =
        _popupController->CurrentPopup() || (FakeLoading::IsAwake() && FakeLoading::Instance()->Enabled());
    bool wanted = !isCovered && !ads->TemporaryNoAds() &&
                  !DataController::Instance()->GetAdsData()->NoAdsBuyed && IsCarried();
    // Compared with the present state first, so the switch is not called again on every frame.
    if (wanted != ads->IsBannerEnabled()) ads->BannerSwitcher(wanted);
}

} // namespace Quillmere
