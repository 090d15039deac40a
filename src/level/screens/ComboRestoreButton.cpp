/*
 * Runs the button that offers to restore a combo for free, for a video or for currency.
 * _animationState decides what may happen: taps and the check for a changed offer count only in
 * Shown, and after an awaited tween the state is read again, as another call may have taken over.
 * FindView alone chooses the offer; SetupView displays it and OnFrame compares against it. A valid
 * tap is just passed on through ButtonClicked. Initialize comes first, since it stores the scale
 * that showing returns to.
 */
#include "level/screens/ComboRestoreButton.h"

#include "core/configs/BalanceConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/platform/Device.h"
#include "engine/ui/Pointer.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void ComboRestoreButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComboRestoreButton, _restoreButton, _adsStateContainer,
           _freeStateContainer, _currencyContainer, _noInternetPanel, _currencyIcon, _currencyText,
           _showDuration, _showNoInternetPanelDuration, _hideNoInternetPanelAfterDuration);
}

void ComboRestoreButton::Initialize() {
    _gameFeature = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo;
    _currencyService = Service<CurrencyService>();
    _analyticsService = Service<AnalyticsService>();
    // Read before HideInstantly sets the scale to zero; afterwards the button would have no size
    // to grow to.
    _startScale = Host().Scale();
    _restoreButton->clicked.Add(this, &ComboRestoreButton::OnButtonClicked);
    _noInternetPanel->SetScale({0, 0});
    _noInternetPanel->SetActive(false);
    HideInstantly();
}

void ComboRestoreButton::SetupView(bool freeState) {
    // Stored before FindView, which reads it.
    _freeState = freeState;
    _view = FindView();
    _freeStateContainer->SetActive(_view == View::Free);
    _adsStateContainer->SetActive(_view == View::Ads);
    _currencyContainer->SetActive(_view == View::Currency);
    // The icon and number belong to the currency offer alone, so the other views leave them
    // untouched.
    if (_view != View::Currency) return;
    const auto& price = *_gameFeature->_comboRestorePrice;
    _currencyIcon->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(price.rewardType);
    _currencyText->text = std::to_string(price.rewardValue);
}

ComboRestoreButton::View ComboRestoreButton::FindView() const {
    const auto& price = *_gameFeature->_comboRestorePrice;
    if (_freeState) return View::Free;
    if (price.rewardType == RewardTypeEnum::Ads) return View::Ads;
    // With a price of 50, a player who holds 30 gets the video if the feature is on and the device
    // is online. Holding 50, or being offline, gives the currency view, so that view does not
    // prove the player can pay.
    bool isVideoOffered = _gameFeature->_useAdsIfCurrencyNotEnough &&
                          !_currencyService->CanSpentCurrency(price.rewardType, price.rewardValue) &&
                          Device::IsOnline();
    return isVideoOffered ? View::Ads : View::Currency;
}

Task<> ComboRestoreButton::ShowAsync(bool freeState) {
    SetupView(freeState);
    Host().SetActive(true);
    // Stops a hide still in progress, which would work against the growth.
    _showTween.Kill();
    _animationState = AnimationState::Showing;
    Host().SetScale({0, 0});
    _showTween = Tween::Scale(&Host(), _startScale, _showDuration).Ease(Easing::OutBack);
    co_await _showTween;
    // A hide begun during the growth has changed the state; the button must then not count as
    // shown or be reported.
    if (_animationState != AnimationState::Showing) co_return;
    _animationState = AnimationState::Shown;
    // Sent only once the button has fully grown; ShowInstantly reports nothing.
    _analyticsService->CreateEvent(Events::ButtonShowed)
        .AddParameter(Parameters::ScreenName, "game")
        .AddParameter(Parameters::ButtonName, "combo_restore")
        .SendEvent();
}

void ComboRestoreButton::ShowInstantly(bool freeState) {
    SetupView(freeState);
    Host().SetActive(true);
    _showTween.Kill();
    Host().SetScale(_startScale);
    _animationState = AnimationState::Shown;
}

Task<> ComboRestoreButton::HideAsync() {
    _showTween.Kill();
    _animationState = AnimationState::Hiding;
    _showTween = Tween::Scale(&Host(), {0, 0}, _showDuration);
    co_await _showTween;
    // A show begun during the shrinking has set another state, and switching off now would hide
    // the new button.
    if (_animationState == AnimationState::Hiding) HideInstantly();
}

void ComboRestoreButton::HideInstantly() {
    _showTween.Kill();
    Host().SetScale({0, 0});
    _animationState = AnimationState::Hide;
    Host().SetActive(false);
}

Task<> ComboRestoreButton::ChangeView() {
    co_await HideAsync();
    // False is right here: a free button keeps the Free view in FindView, so OnFrame never starts
    // this change for one.
    Show(false);
}

void ComboRestoreButton::OnFrame() {
    // Funds or the connection can change while the button is up, for example turning Ads into
    // Currency. HideAsync leaves Shown at once, so the next frame does not start a second change.
    if (_animationState == AnimationState::Shown && FindView() != _view) ChangeView();
    // A press closes the panel early, but only during its wait, not while it grows or shrinks.
    if (_panelWait.IsActive() && Pointer::AnyPress()) HideNoInternetPanel();
}

void ComboRestoreButton::OnButtonClicked() {
    // The same tween serves both growing and shrinking of the panel, so taps are ignored during
    // either.
    if (_animationState != AnimationState::Shown || _showNoInternetPanelTween.IsActive()) return;
    ButtonClicked.Raise();
}

void ComboRestoreButton::ShowNoInternetPanel() {
    // The panel stays switched on until its shrinking ends, so a repeated call in that time does
    // nothing.
    if (_noInternetPanel->IsSwitchedOn()) return;
    _noInternetPanel->SetActive(true);
    _noInternetPanel->SetScale({0, 0});
    _showNoInternetPanelTween = Tween::Scale(_noInternetPanel, {1, 1}, _showNoInternetPanelDuration);
    _showNoInternetPanelTween.OnEnd(Action(this, [this] {
        // The wait starts after the growth, so its duration is the time the panel stands at full
        // size.
        _panelWait = Tween::Wait(this, _hideNoInternetPanelAfterDuration, [this] { HideNoInternetPanel(); });
    }));
}

void ComboRestoreButton::HideNoInternetPanel() {
    // After an early press the wait would otherwise run out and hide the panel a second time.
    _panelWait.Kill();
    _showNoInternetPanelTween = Tween::Scale(_noInternetPanel, {0, 0}, _showNoInternetPanelDuration);
    // Switched off only at the end, which is what lets ShowNoInternetPanel open it again.
    _showNoInternetPanelTween.OnEnd(Action(this, [this] { _noInternetPanel->SetActive(false); }));
}

} // namespace Quillmere
