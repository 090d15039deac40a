/*
 * Shows a reward box either closed, with a button that opens a panel about the reward, or
 * complete. Init takes the state from the info and then sets the look at once, animates the
 * change, or leaves it to the owner. The jump stores the owner's action, which OnEndJump runs.
 */
#include "ui/ProgressbarMiniBox.h"

#include "core/sound/SoundManager.h"
#include "economy/MiniBoxInfo.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

// Awaits refers to OnEndJump by the string that Method lists, so the two must change together.
void ProgressbarMiniBox::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ProgressbarMiniBox, _anim, _rewardButton, _completeContainer, _particle,
           _needPassLevelsToOpenText, _boxType)
        .Method("OnEndJump", &ProgressbarMiniBox::OnEndJump)
        .Awaits(_JUMP_ANIMATION_KEY, "OnEndJump");
}

void ProgressbarMiniBox::OnCreate() {
    _rewardButton->clicked.Add(this, &ProgressbarMiniBox::OnRewardButtonClick);
}

Task<> ProgressbarMiniBox::Init(Shared<MiniBoxInfo> info, bool isUseAnimationComplete, bool isShowParticle) {
    _reward = info->RewardBox();
    _isComplete = info->IsComplete();
    _levelToOpen = info->LevelToOpen();
    _positionInProgressbar = info->PositionInProgressbar();
    if (_needPassLevelsToOpenText) _needPassLevelsToOpenText->text = std::to_string(_levelToOpen);

    auto box = Ref<Object>(&_rewardButton->Host());
    // Read before anything is switched. A box that already looks complete is not closed, so a
    // repeated Init does not animate it again.
    bool wasClosed = !_completeContainer->IsSwitchedOn() && box->IsSwitchedOn();
    if (_isComplete && wasClosed && _particle) _particle->SetActive(isShowParticle);
    if (!_isComplete || !wasClosed || !isUseAnimationComplete) {
        ShowComplete(_isComplete);
        co_return;
    }
    // The box still looks closed here, though _isComplete is already true.
    if (isShowParticle) co_return; // its owner lets it jump first
    _completeContainer->SetScale(0);
    co_await Tween::Scale(box, {0, 0}, 0.2f);
    // The swap falls between the two tweens, when both objects have a scale of 0, so it is not
    // seen; the whole change takes 0.4 seconds.
    box->SetActive(false);
    _completeContainer->SetActive(true);
    co_await Tween::Scale(_completeContainer, {1, 1}, 0.2f);
}

void ProgressbarMiniBox::ShowComplete(bool isComplete) {
    _rewardButton->Host().SetScale(isComplete ? 0 : 1);
    _rewardButton->Host().SetActive(!isComplete);
    _completeContainer->SetScale(isComplete ? 1 : 0);
    _completeContainer->SetActive(isComplete);
}

void ProgressbarMiniBox::OnRewardButtonClick() {
    if (!_giftCreator) return;
    SoundManager::PlayEffect(ClipType::Click);
    _giftCreator->SetRewardInfoForGiftInfoPanel(_reward);
    _giftCreator->CreateGiftInfoPanel(&Host(), _levelToOpen);
}

void ProgressbarMiniBox::StartFlyJump(Action endJumpAction) {
    // Stored before the clip starts, since the end of the clip takes it.
    _onEndJumpAction = std::move(endJumpAction);
    _anim->Play(_JUMP_ANIMATION_KEY);
}

void ProgressbarMiniBox::OnEndJump() { std::exchange(_onEndJumpAction, {})(); }

Task<> ProgressbarMiniBox::JumpAnimationAsync() {
    _anim->Play(_JUMP_ANIMATION_KEY);
    // Waits for the length of the clip, not for OnEndJump.
    co_await Seconds(_anim->ClipLength(_JUMP_ANIMATION_KEY));
}

} // namespace Quillmere
