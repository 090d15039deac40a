/*
 * Runs the buttons around a reward box: claim, and an optional rewarded video that multiplies the
 * contents or pays an extra amount. SetupAdsData has to run before OnShow, which decides from the
 * entry point whether the ad button appears. The container reports back twice, when the box opens
 * and when it is finished, and the second report closes the screen through the derived class and
 * saves.
 */
#include "economy/screens/BaseRewardScreen.h"

#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/platform/Device.h"
#include "level/BoosterService.h"
#include "services/PluginInitializer.h"
#include "services/ads/AdsEntryPointService.h"

#include <fmt/format.h>

namespace Quillmere {

void BaseRewardScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), BaseRewardScreen, _screenAnimator, _rewardBoxContainer, _confetti,
           _noInternetPanel, _titleText, _claimButton, _adsButton, _adsButtonImage);
}

void BaseRewardScreen::OnScreenCreated() {
    _adsButtonView = _adsButton->Get<AdsButtonView>();
    _adsEntryPointService = Service<AdsEntryPointService>();
    _adsButton->clicked.Add(this, [this] { OnAdsButtonClicked(); });
    _claimButton->clicked.Add(this, &BaseRewardScreen::OnClaimButtonClicked);
    _rewardBoxContainer->RewardBoxOpened.Add(this, &BaseRewardScreen::OnRewardBoxOpened);
}

void BaseRewardScreen::SetupAdsData(RewardVideoEntryPoint entryPoint, const Shared<RewardBox>& reward) {
    // The entry point and the reward info are set together or not at all, and the test for an
    // empty list must come before front().
    if (!reward || reward->IsUseChestReward() || reward->GetRewardList().empty()) return;
    _entryPoint = entryPoint;
    _adsRewardInfo = reward->GetRewardList().front();
}

void BaseRewardScreen::OnShow() {
    _AdsRewardActive = false;
    if (_entryPoint == RewardVideoEntryPoint::None) return;
    _pointInfo = RepositoryBase::AdsRepository().RewardVideoInfo->GetPointInfo(_entryPoint);
    _pointSettings =
        RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings->GetPointSettings(_entryPoint);
    // Settings can be null for an entry point. The ad is then off, which keeps ShowAdsButton from
    // reading them.
    _AdsRewardActive = _pointSettings && _pointInfo->CanShowRewardVideo();
    _adsButton->Host().SetActive(_AdsRewardActive);
    if (_AdsRewardActive) ShowAdsButton();
}

void BaseRewardScreen::ShowAdsButton() {
    // A multiplier of 2 reads "x2"; without one, a first reward of 50 reads "+50", the amount the
    // video adds.
    _adsButtonView->SetActiveStatus(true).SetLabelText(
        _pointSettings->_useMultiplier ? fmt::format("x{}", _pointSettings->_multiplierNumber)
                                       : fmt::format("+{}", _adsRewardInfo->rewardValue));
    // During a cooldown this overrides the active status set just above and shows the remaining
    // time instead.
    if (_pointInfo->IsCoolDownActive())
        _adsButtonView->SetActiveStatus(false).StartTimer(_pointInfo->CoolDownSeconds());
    _adsButtonImage->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(_adsRewardInfo->rewardType);
}

void BaseRewardScreen::OnRewardBoxOpened() { _screenAnimator->SetBool(_BUTTONS_BOOL_KEY, true); }

void BaseRewardScreen::OnClaimButtonClicked() {
    // Only the first press gets through. The ad button checks the same flag, so no video can be
    // started after claiming.
    if (std::exchange(_pressed, true)) return;
    _rewardBoxContainer->CompleteButtonClick();
    _screenAnimator->SetBool(_DISAPPEAR_BOOL_KEY, true);
    ClaimClicked.Raise();
}

Task<> BaseRewardScreen::OnAdsButtonClicked() {
    if (_pressed) co_return;
    if (!PluginInitializer::Instance().AdsManager().IsAvailableRewarded()) {
        // The panel gets true only when the device is offline; online but without a loaded video
        // it gets false.
        _noInternetPanel->Activate(!Part<Device>().isOnline());
        co_return;
    }
    // Checked again at the tap, because the button's look was set when the screen was shown.
    if (_pointInfo->IsCoolDownActive()) co_return;
    if (co_await _adsEntryPointService->HandleRewardVideoPoint(_entryPoint, ScreenName))
        OnRewardedVideoCompleted();
}

void BaseRewardScreen::OnRewardedVideoCompleted() {
    _adsButton->Host().SetActive(false);
    // The container pays the multiplied contents, so nothing is earned here and AdsCompleted is
    // not raised on this path.
    if (_pointSettings->_useMultiplier)
        return _rewardBoxContainer->MultiplyReward(_pointSettings->_multiplierNumber);
    AdsCompleted.Raise();
    // A type with no matching booster is paid as a currency.
    auto booster = QMEnumConvertor::RewardTypeToBoosterType(_adsRewardInfo->rewardType);
    if (booster == BoosterType::None)
        Service<CurrencyService>()->EarnCurrency(_adsRewardInfo->rewardType, _adsRewardInfo->rewardValue,
                                                 ScreenName, "ads");
    else
        Service<BoosterService>()->EarnBooster(booster, _adsRewardInfo->rewardValue, ScreenName, "ads");
}

void BaseRewardScreen::OnExitFromRewardContainer() {
    if (_confetti) _confetti->Stop();
    _adsButtonView->Dispose();
    OnExitFromRewardContainerDelayEnd();
    // Saving comes last so that it includes what the derived class changes in the call above, such
    // as the progress ScreenAdditionalReward adds.
    DataController::Instance()->Save();
}

} // namespace Quillmere
