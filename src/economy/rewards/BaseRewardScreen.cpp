/*
 * Ties a reward box to its claim button and to a rewarded video. SetupAdsData must run before
 * OnShow, which fills the ads button from the item picked there. A claim is passed to the
 * container, and a watched video either multiplies the box or pays the picked item on its own.
 * When the container is done, the derived screen leaves and the game is saved.
 */
#include "economy/rewards/BaseRewardScreen.h"

#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/RewardPackage.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/AdsButtonView.h"
#include "ui/NoInternetPanel.h"

namespace Quillmere {

void BaseRewardScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), BaseRewardScreen, _screenAnimator, _rewardBoxContainer, _confetti,
           _noInternetPanel, _titleText, _claimButton, _adsButton, _adsButtonImage);
}

void BaseRewardScreen::OnScreenCreated() {
    _adsButtonView = _adsButton->Get<AdsButtonView>();
    _adsButton->clicked.Add(this, [this] { OnAdsButtonClicked(); });
    _claimButton->clicked.Add(this, &BaseRewardScreen::OnClaimButtonClicked);
    _rewardBoxContainer->RewardBoxOpened.Add(this, &BaseRewardScreen::OnRewardBoxOpened);
}

void BaseRewardScreen::SetupAdsData(RewardVideoEntryPoint entryPoint, const Shared<RewardBox>& reward) {
    // A chest, an empty box or a missing one leaves the entry point and the item as they were.
    if (!reward || reward->IsUseChestReward() || reward->GetRewardList().empty()) return;
    _entryPoint = entryPoint;
    _adsRewardInfo = reward->GetRewardList().front();
}

void BaseRewardScreen::OnShow() {
    SetCanUseButton(false); // the bar at the top leads nowhere while a reward is on its way
    InitTopBar();
    _AdsRewardActive = false;
    _video.Init(_entryPoint);
    _AdsRewardActive = _video.CanShow();
    _adsButton->Host().SetActive(_AdsRewardActive);
    if (!_AdsRewardActive) return;
    // From here the item is read, so an entry point that can show a video needs one from
    // SetupAdsData.
    _video.ShowOn(*_adsButtonView, _adsRewardInfo->rewardValue);
    _adsButtonImage->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(_adsRewardInfo->rewardType);
}

void BaseRewardScreen::OnRewardBoxOpened() { _screenAnimator->SetBool(_BUTTONS_BOOL_KEY, true); }

void BaseRewardScreen::OnClaimButtonClicked() {
    // The first press sets the flag and goes on, later ones stop here. The flag also shuts the ads
    // button until OnEnable resets it.
    if (std::exchange(_pressed, true)) return;
    _rewardBoxContainer->CompleteButtonClick();
    _screenAnimator->SetBool(_DISAPPEAR_BOOL_KEY, true);
    ClaimClicked.Raise();
}

Task<> BaseRewardScreen::OnAdsButtonClicked() {
    if (_pressed) co_return;
    if (co_await _video.Watch(_noInternetPanel, ScreenName)) OnRewardedVideoCompleted();
}

void BaseRewardScreen::OnRewardedVideoCompleted() {
    _adsButton->Host().SetActive(false);
    // With a multiplier of 2 a box of 50 becomes 100 in the container. Nothing is paid separately
    // on this path, and AdsCompleted is not raised.
    if (_video.Settings()._useMultiplier)
        return _rewardBoxContainer->MultiplyReward(_video.Settings()._multiplierNumber);
    AdsCompleted.Raise();
    EarnReward(_adsRewardInfo->rewardType, _adsRewardInfo->rewardValue, ScreenName, "ads");
}

void BaseRewardScreen::OnExitFromRewardContainer() {
    if (_confetti) _confetti->Stop();
    _adsButtonView->Dispose();
    OnExitFromRewardContainerDelayEnd();
    // Saved last, so that what the derived screen changes on its way out is included.
    DataController::Instance()->Save();
}

} // namespace Quillmere
