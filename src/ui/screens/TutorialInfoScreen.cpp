/*
 * Opens an explanation window with an animation and a sound, and closes it on Continue. A subclass
 * that overrides OnShow should call this one, which opens the button lock.
 */
#include "ui/screens/TutorialInfoScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "ui/GUIController.h"

namespace Quillmere {

void TutorialInfoScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), TutorialInfoScreen, anim, continueButton);
}

void TutorialInfoScreen::OnScreenCreated() {
    continueButton->clicked.Add(this, &TutorialInfoScreen::Continue);
}

void TutorialInfoScreen::OnShow() {
    SetCanUseButton(true);
    anim->Play("Dialog_Showing");
    Tween::Wait(this, 0.3f, [] { SoundManager::PlayEffect(ClipType::Window); });
}

void TutorialInfoScreen::Continue() {
    if (!CanUseButton()) return;
    // Keeps a second press from leaving twice while the window closes.
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::CloseWindow);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

} // namespace Quillmere
