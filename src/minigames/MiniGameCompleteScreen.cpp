/*
 * Shows a closing screen with an optional picture, and runs the caller's action once the continue
 * animation has ended and the screen is hidden.
 */
#include "minigames/MiniGameCompleteScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameCompleteScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), MiniGameCompleteScreen, _continueButton, _anim, _picture)
        .Method("EndHide", &MiniGameCompleteScreen::EndHide);
}

void MiniGameCompleteScreen::OnCreate() {
    // The button just plays Win; the screen closes later, in EndHide.
    _continueButton->clicked.Add(this, [this] { _anim->Play("Win"); });
}

void MiniGameCompleteScreen::Init(Action endAction, const Ref<Object>& picture) {
    _endAction = std::move(endAction);
    if (!picture) return;
    // The old picture is replaced by a copy under the same parent, so the caller's object is left
    // in place. Destroy comes before its parent is asked for, so the reference must still answer
    // then.
    _picture->Destroy();
    _picture = Object::Copy(picture, _picture->Parent());
}

void MiniGameCompleteScreen::OnShow() {
    SoundManager::PlayEffect(ClipType::ShowRateUs);
    SoundManager::SetLoop(ClipType::ShineStarInLevelComplete, true);
}

void MiniGameCompleteScreen::OnHide() { SoundManager::SetLoop(ClipType::ShineStarInLevelComplete, false); }

void MiniGameCompleteScreen::EndHide() {
    Hide();
    // Emptied before the call, so the action runs once and may call Init again.
    std::exchange(_endAction, {})();
}

} // namespace Quillmere
