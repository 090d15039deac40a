/*
 * Times the box's clips and sounds; _isShow, set by StartJump and cleared by Hide, ends the
 * waiting parts.
 */
#include "economy/rewards/UiRewardBox.h"

#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

void UiRewardBox::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), UiRewardBox, _skeleton, _anim);
}

Task<> UiRewardBox::StartJump() {
    _isShow = true;
    _skeleton->Play("2_start");
    co_await Seconds(2.5);
    // Hide may have run during the wait, and a jump now would replace the opening clip.
    if (_isShow) Jump();
}

// Sounds fall at 0.5, 3, 6.5 and 10 seconds, and so on.
Routine UiRewardBox::PlayJumpSounds() {
    co_await Seconds(0.5);
    SoundManager::PlayEffect(ClipType::BoxJump);
    co_await Seconds(2.5);
    while (_isShow) {
        SoundManager::PlayEffect(ClipType::BoxJump);
        co_await Seconds(3.5);
    }
}

Task<> UiRewardBox::Hide(Action endHideAction, int delay) {
    _isShow = false;
    _skeleton->Play("4_appear");
    co_await Seconds(delay / 1000.0);
    endHideAction();
}

} // namespace Quillmere
