#include "minigames/MiniGameCompleteScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameCompleteScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), MiniGameCompleteScreen, _continueButton, _anim)
        .Method("EndHide", &MiniGameCompleteScreen::EndHide);
}

void MiniGameCompleteScreen::OnCreate() {
    _continueButton->clicked.Add(this, [this] { _anim->Play("Win"); });
}

void MiniGameCompleteScreen::OnShow() {
    SoundManager::PlayEffect(ClipType::ShowRateUs);
    if (auto sound = SoundManager::Instance()) sound->Play(ClipType::ShineStarInLevelComplete, true);
}

void MiniGameCompleteScreen::OnHide() {
    if (auto sound = SoundManager::Instance()) sound->Stop(ClipType::ShineStarInLevelComplete);
}

void MiniGameCompleteScreen::EndHide() {
    Hide();
    std::exchange(_endAction, {})();
}

} // namespace Quillmere
