/*
 * Shows a house's progress with its reward boxes, and hands out a box once enough items are built.
 * Setup comes first, as it stores the balance and the settings that the other methods work from.
 * FillProgressBarAsync flies a star to the bar, runs the slider and then tries for a reward. The
 * count of built items and RewardIndex belong to the current home in Renovation and are read
 * afresh when needed, so the bar keeps no copy that could fall behind.
 */
#include "renovation/screens/RenovationAdditionalRewardProgressBar.h"

#include "core/data/RewardItemInfo.h"
#include "core/data/UserData.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/GUIController.h"

namespace Quillmere {

static int BuiltItems() { return Renovation::Instance()->CurrentHome()->GetCompletedRoomItemsCount(); }

void RenovationAdditionalRewardProgressBar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RenovationAdditionalRewardProgressBar, _giftInfoPanelPrefab, _boxButtons,
           _slider, _sliderImage, _canvasGroup, _leftPosition, _rightPosition, _starFlyObject, _rootContainer,
           _bubbleContainer, _fillDuration);
}

void RenovationAdditionalRewardProgressBar::Setup(Shared<HouseBalance> houseBalance) {
    _houseBalance = std::move(houseBalance);
    _additionalRewardSettings = _houseBalance->AdditionalRewardSettings();
    _rootContainer->SetActive(IsFeatureEnabled());
    SetupBoxes();
    SetupProgress();
}

bool RenovationAdditionalRewardProgressBar::IsFeatureEnabled() const {
    // The order matters: missing settings count as switched off and are not read any further.
    return _additionalRewardSettings && _additionalRewardSettings->Enable() && !_userData->oldUser;
}

void RenovationAdditionalRewardProgressBar::SetupBoxes() {
    if (IsFeatureEnabled())
        HouseRewardBoxes::SetupBoxes(_boxButtons, _leftPosition, _rightPosition, *_houseBalance, this);
}

void RenovationAdditionalRewardProgressBar::SetupProgress() {
    if (IsFeatureEnabled()) ShowFill(GetFillAmount(BuiltItems()));
}

void RenovationAdditionalRewardProgressBar::ShowFill(float amount) {
    _slider->SetValue(amount);
    _sliderImage->SetActive(amount > 0);
}

float RenovationAdditionalRewardProgressBar::GetFillAmount(int progress) const {
    return HouseRewardBoxes::GetFillAmount(progress, *_houseBalance);
}

Task<> RenovationAdditionalRewardProgressBar::FadeAsync(bool show, float duration) {
    if (!IsFeatureEnabled()) co_return;
    // The fade before is ended first, or two tweens would pull at the same alpha.
    _fadeTween.Kill();
    // Set before the fade runs, so a bar that is going away stops taking input at once.
    _canvasGroup->interactable = show;
    _fadeTween = Tween::Fade(_canvasGroup, show ? 1 : 0, duration);
    co_await _fadeTween;
}

void RenovationAdditionalRewardProgressBar::FadeInstantly(bool show) {
    if (!IsFeatureEnabled()) return;
    _fadeTween.Kill();
    _canvasGroup->alpha = show ? 1 : 0;
}

Task<> RenovationAdditionalRewardProgressBar::FillProgressBarAsync(Vector2 decorationPosition) {
    if (!IsFeatureEnabled()) co_return;
    int built = BuiltItems();
    _sliderImage->SetActive(built > 0);
    // With nothing built there is no fill to show and no star to fly.
    if (built == 0) co_return;
    co_await StarToProgressBarAnimationAsync(decorationPosition);
    // Starts from where the slider stands now: when the fifth of 20 items is built, it runs from
    // 0.2 to 0.25.
    _sliderTween = Tween::Value(this, _slider->value, GetFillAmount(built), _fillDuration,
                                [this](float value) { _slider->SetValue(value); });
    co_await _sliderTween;
    TryGetReward();
}

Task<> RenovationAdditionalRewardProgressBar::StarToProgressBarAnimationAsync(Vector2 position) {
    _starFlyObject->SetWorldPosition(position);
    _starFlyObject->SetActive(true);
    co_await Tween::Move(_starFlyObject, Host().WorldPosition(), 0.5f).Ease(Easing::InOutQuad);
    _starFlyObject->SetActive(false);
}

// Cuts a running fill short by jumping to its end value. When the slider is not moving, nothing
// changes.
void RenovationAdditionalRewardProgressBar::ForceStop() {
    if (!_sliderTween.IsActive()) return;
    _sliderTween.Kill();
    _slider->SetValue(GetFillAmount(BuiltItems()));
}

bool RenovationAdditionalRewardProgressBar::CanGetReward() const {
    if (!IsFeatureEnabled()) return false;
    // Rewards are taken strictly in order. With RewardIndex at 0 the next is 1, and if its level
    // is 8, it is due from the eighth built item on.
    int next = Renovation::Instance()->CurrentHome()->RewardIndex + 1;
    // The bounds are tested first, so no level is asked for past the last reward.
    return next < _additionalRewardSettings->RewardsCount() &&
           BuiltItems() >= _additionalRewardSettings->GetRewardLevelByIndex(next);
}

// Gives one reward at a time: if two levels have been passed, the second waits for the next call.
void RenovationAdditionalRewardProgressBar::TryGetReward() {
    if (!CanGetReward()) return;
    int next = Renovation::Instance()->CurrentHome()->RewardIndex + 1;
    GetAdditionalReward(_boxButtons[static_cast<std::size_t>(next)],
                        _additionalRewardSettings->GetRewardByIndex(next));
}

Task<> RenovationAdditionalRewardProgressBar::GetAdditionalReward(Ref<ProgressbarMiniBox> box,
                                                                  Shared<RewardBox> reward) {
    auto screens = GUIController::Instance();
    auto screen = screens->FoundScreen<ScreenAdditionalReward>();
    // Has to come before GrantNow, since it tells the screen which reward it is for.
    screen->Init(
        reward, &box->Host(), box->BoxType(),
        [] {
            GUIController::Instance()->ExitToPreviousScreen(GUIController::Instance()->CurrentScreen(),
                                                            false);
        },
        "renovation_additional_reward", RewardVideoEntryPoint::RenovationAdditionalReward, "");
    // Raised before the first wait, so another try during the jump already looks at the next box
    // and can't give this one twice.
    ++Renovation::Instance()->CurrentHome()->RewardIndex;
    // Granted before the jump, so the reward does not depend on the animation reaching its end.
    screen->GrantNow();
    co_await box->JumpAnimationAsync();
    screens->ShowScreen(screen, false, {}, false, true);
    box->Host().SetActive(false);
}

void RenovationAdditionalRewardProgressBar::OnGiftInfoPanelCreated(InfoPanel& panel,
                                                                   const Ref<Object>& target, int) {
    // Told apart by its object, since only the last box may need the wider shift for a long list
    // of rewards.
    bool isLastBox = target == Ref<Object>(&_boxButtons.back()->Host());
    HouseRewardBoxes::PlaceGiftInfoPanel(panel, _bubbleContainer, isLastBox, *_houseBalance);
}

} // namespace Quillmere
