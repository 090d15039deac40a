#include "services/ads/BannerBehaviour.h"

#include "core/save/DataController.h"
#include "services/PluginInitializer.h"
#include "ui/FakeLoading.h"
#include "ui/PopupController.h"

#include <algorithm>

namespace Quillmere {

// Or a screen derived from it.
static bool IsOneOf(const Ref<GUIScreen>& screen, std::initializer_list<std::string_view> names) {
    if (!screen) return false;
    for (const TypeInfo* type = &TypeRegistry::Instance().Of(*screen); type; type = type->base)
        if (std::ranges::find(names, type->name) != names.end()) return true;
    return false;
}

void BannerBehaviour::OnStart() {
    _guiController = GUIController::Instance();
    _popupController = PopupController::Instance();
}

bool BannerBehaviour::IsCarried() const {
    auto screen = _guiController->CurrentScreen();
    return IsOneOf(screen,
                   {"GameScreen", "ExtraWordScreen", "ScreenLevelCompleted", "BuyBoosterScreen",
                    "ScoreScreen", "ScreenFillPiggyBank", "DailyGameScreen", "ScreenDailyLevelComplete"}) ||
           (IsOneOf(screen, {"CoreEventInfoScreen"}) &&
            IsOneOf(_guiController->CurrentCoreScreen(), {"GameScreen"}));
}

void BannerBehaviour::OnFrame() {
    auto& ads = PluginInitializer::Instance().AdsManager();
    bool isCovered =
        _popupController->CurrentPopup() || (FakeLoading::IsAwake() && FakeLoading::Instance()->Enabled());
    bool wanted = !isCovered && !ads.TemporaryNoAds() &&
                  !DataController::Instance()->GetAdsData()->NoAdsBuyed && IsCarried();
    if (wanted != ads.IsBannerEnabled()) ads.BannerSwitcher(wanted);
}

} // namespace Quillmere
