/*
 * Drives a button that pays out a reward for a rewarded video. HandleView asks CanShow and scales
 * the button in or out; a click checks the screen, the tween and the ad before the video starts.
 * When the video is done, the reward is booked silently first and announced later through
 * NotifyArrived, either at once or when the flying icons land. While they fly, the screen and its
 * top bar are locked, and the end of the flight is what unlocks them.
 */
#include "shop/screens/OneButtonOffer.h"

#include "core/StringParser.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"
#include "services/ads/ZampAdsManager.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/StartFlyCounter.h"
#include "ui/TopBar.h"

namespace Quillmere {

void OneButtonOffer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), OneButtonOffer, _oneButtonOfferType, _rewardTextField, _offerButton,
           _image, _button, _textField, _noInternetPanel, _showDuration, _enableRewardAnimation);
}

void OneButtonOffer::OnCreate() {
    // The default start of the flight; ChangeRewardAnimationStartPoint can replace it later.
    _rewardAnimationSpawnPoint = _offerButton;
    _currencyService = Service<CurrencyService>();
    _oneButtonOfferInfo = RepositoryBase::OffersRepository().GetOneButtonOfferInfo(_oneButtonOfferType);
    _noInternetPanel->Initialize(Host().WorldPosition());
    _button->clicked.Add(this, &OneButtonOffer::OnButtonClicked);
    // Zero scale and inactive match _isEnabled being false, so the first showing grows from
    // nothing.
    _offerButton->SetScale({0, 0});
    _offerButton->SetActive(false);
    Subscribe();
}

void OneButtonOffer::HandleView() {
    bool isShown = CanShow();
    // The view is filled before the button grows, so it does not appear with old contents.
    if (isShown) SetupView();
    ChangeEnable(isShown);
}

Task<> OneButtonOffer::ChangeEnable(bool enable) {
    // Stores the new state and stops if it was the same already, so repeated HandleView calls do
    // not restart the animation.
    if (std::exchange(_isEnabled, enable) == enable) co_return;
    _scaleTween.Kill();
    // The object must be active for hiding as well, or the shrinking would not be seen.
    _offerButton->SetActive(true);
    float scale = enable ? 1 : 0;
    _scaleTween = Tween::Scale(_offerButton, {scale, scale}, _showDuration)
                      .Ease(enable ? Easing::OutBack : Easing::InBack);
    co_await Tween(_scaleTween);
    // The flag is read again after the wait, because another call may have turned the button back
    // on meanwhile.
    if (!_isEnabled) _offerButton->SetActive(false);
}

void OneButtonOffer::SetupView() {
    auto sprites = RepositoryBase::ConfigRepository().Sprites();
    const auto& settings = Settings();
    if (auto sprite = sprites->GetSprite(settings._buttonSpriteKey)) _image->sprite = sprite;
    if (_textField) _textField->text = settings.ButtonText();
    bool isInfinity = settings._rewardType == RewardTypeEnum::EnergyInfinity;
    // EnergyInfinity is shown in units of 60 with the remainder dropped: a count of 1800 reads 30,
    // and 90 reads 1. The stored count itself is what gets earned.
    _rewardTextField->text = std::to_string(isInfinity ? settings._count / 60 : settings._count);
}

void OneButtonOffer::OnButtonClicked() {
    auto screen = GUIController::Instance()->CurrentScreen();
    // The connection check comes last because it has a side effect: it opens the hint, which
    // should not appear for a tap that is ignored anyway.
    if (!screen->CanUseButton() || _scaleTween.IsActive() || !CheckInternetConnection()) return;
    std::string placement = StringParser::NameFormation(Key());
    ZampAdsManager::Instance()->ShowRewarded({this, [this] { OnRewardVideoCompeted(); }}, {}, placement);
    screen->SendButtonPressed(placement);
}

bool OneButtonOffer::CheckInternetConnection() {
    if (ZampAdsManager::Instance()->IsAvailableRewarded()) return true;
    // The hint is moved to the button on each use, as the button may have moved since OnCreate.
    _noInternetPanel->SetPosition(_offerButton->WorldPosition());
    _noInternetPanel->Show(Localization::Translate("energy.dialog.no_internet"));
    return false;
}

// The reward is the player's at once; the bar counts it when it has flown there.
void OneButtonOffer::OnRewardVideoCompeted() {
    // Time and count are recorded before HandleView runs below, so that CanShow judges the offer
    // with this showing included.
    _oneButtonOfferInfo->SetShowTime();
    _oneButtonOfferInfo->IncreaseShowCount();
    const auto& settings = Settings();
    // Earned without notifying, so each way on from here must end in NotifyArrived with the same
    // type and count, or displays that wait for it would miss the reward.
    _currencyService->WithoutNotifications().EarnCurrency(settings._rewardType, settings._count,
                                                          EarnedSource::OneButtonOffer, Key());
    auto screen = GUIController::Instance()->CurrentScreen();
    auto bar = screen->GetTopBar();
    // Money may fly even when its panel is off, because FlyReward opens that panel itself. Other
    // rewards need theirs enabled already.
    bool canFly = bar && (bar->IsCurrencyPanelEnable(settings._rewardType) ||
                          settings._rewardType == RewardTypeEnum::Money);
    if (_enableRewardAnimation && canFly)
        FlyReward(screen);
    else
        _currencyService->NotifyArrived(settings._rewardType, settings._count);
    HandleView();
}

Task<> OneButtonOffer::FlyReward(Ref<GUIScreen> screen) {
    auto bar = screen->GetTopBar();
    const auto& settings = Settings();
    // Given the check in OnRewardVideoCompeted, this can be true only for Money.
    bool needsMoneyPanel = !bar->IsCurrencyPanelEnable(settings._rewardType);
    // Bar and screen stay locked until OnFlyAnimationCompleted runs, so the flight must be started
    // on every path from here.
    bar->_interactable = false;
    screen->SetCanUseButton(false);
    if (needsMoneyPanel) {
        bar->PlayShowingMoney();
        // Gives the money panel a moment to come up before its position is taken as the target.
        co_await Seconds(0.15);
    }
    CounterFlight flight;
    flight.material = QMEnumConvertor::RewardTypeToMaterialReward(settings._rewardType);
    flight.endFlyPos = bar->GetCurrencyTransform(settings._rewardType);
    flight.value = settings._count;
    flight.flyCount = 5;
    flight.endFlyAction = {this, [=, this] { OnFlyAnimationCompleted(needsMoneyPanel, screen); }};
    flight.useTailParticle = true;
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(_rewardAnimationSpawnPoint, std::move(flight));
}

Task<> OneButtonOffer::OnFlyAnimationCompleted(bool isDisableMoneyPanelAfterFlying, Ref<GUIScreen> screen) {
    // Comes before any check of the screen, so the reward is announced even if the player has
    // moved on.
    _currencyService->NotifyArrived(Settings()._rewardType, Settings()._count);
    screen->SetCanUseButton(true);
    if (GUIController::Instance()->CurrentScreen() != screen) co_return;
    auto bar = screen->GetTopBar();
    if (isDisableMoneyPanelAfterFlying) {
        bar->PlayShowingStars();
        bar->ChangeActivityMoneyPanel(false);
        co_await Seconds(0.07);
    }
    bar->_interactable = true;
}

} // namespace Quillmere
