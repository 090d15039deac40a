/*
 * Wires the two buttons of a confirmation window: one returns to the previous screen, the other
 * ends the level.
 */
#include "level/screens/ScreenExitConfirm.h"

#include "core/sound/SoundManager.h"
#include "level/screens/LevelScreen.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ScreenExitConfirm::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), ScreenExitConfirm, anim, _okButton, _noButton);
}

void ScreenExitConfirm::OnScreenCreated() {
    // The ok button stays and the no button leaves, so the wording of the window must match this
    // pairing.
    _okButton->clicked.Add(this, &ScreenExitConfirm::Stay);
    _noButton->clicked.Add(this, &ScreenExitConfirm::Leave);
}

void ScreenExitConfirm::OnShow() { anim->SetTrigger("show"); }
void ScreenExitConfirm::Stay() {
    SoundManager::PlayEffect(ClipType::Click);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

// Unlike Stay, this does not close the window itself.
void ScreenExitConfirm::Leave() {
    SoundManager::PlayEffect(ClipType::Click);
    LevelScreen::ExitCurrentLevel();
}

} // namespace Quillmere
