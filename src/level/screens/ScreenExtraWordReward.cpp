/*
 * Shows a reward box that was handed over before the screen opens, and returns to the previous
 * screen once the box is done. Init must run before OnShow, which displays what Init put into the
 * container.
 */
#include "level/screens/ScreenExtraWordReward.h"

#include "core/sound/SoundManager.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ScreenExtraWordReward::Init(const Shared<RewardBox>& reward) {
    _rewardBoxContainer->Init(reward, ScreenName, "");
    // Granting comes here, ahead of the opening animation, so the reward does not hang on the
    // player's tap.
    _rewardBoxContainer->GrantNow();
    SetupAdsData(RewardVideoEntryPoint::ExtraWords, reward);
}

// With a video on offer the player claims by hand.
void ScreenExtraWordReward::OnShow() {
    BaseRewardScreen::OnShow();
    _rewardBoxContainer->Show(RewardBoxType::Red, {this, &BaseRewardScreen::OnExitFromRewardContainer},
                              _AdsRewardActive ? TypeOpenBox::TapOpenBox : TypeOpenBox::TapOpenBox_AutoFly);
}

void ScreenExtraWordReward::OnHide() { SoundManager::Instance()->PlayGameMusic(); }

void ScreenExtraWordReward::OnExitFromRewardContainerDelayEnd() {
    GUIController::Instance()->ExitToPreviousScreen(this, false);
}

} // namespace Quillmere
