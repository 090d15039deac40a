/*
 * Shows the notice that follows a logout and leads back to the settings, whichever button is
 * pressed.
 */
#include "services/screens/ScreenFacebookDisconnect.h"

#include "core/sound/SoundManager.h"
#include "ui/GUIController.h"
#include "ui/screens/ScreenSettings.h"

namespace Quillmere {

void ScreenFacebookDisconnect::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), ScreenFacebookDisconnect, animator, closeButton, continueButton);
}

void ScreenFacebookDisconnect::OnCreate() {
    // Either button may be absent from the window's layout, so each is tested before it is wired;
    // both do the same.
    for (const auto& button : {closeButton, continueButton})
        if (button) button->clicked.Add(this, &ScreenFacebookDisconnect::Close);
}

void ScreenFacebookDisconnect::OnShow() {
    animator->Play("Dialog_Showing");
    SoundManager::PlayEffect(ClipType::Window);
}

void ScreenFacebookDisconnect::Close() {
    // Presses that arrive while the window is already hiding are dropped, so the settings are not
    // requested a second time.
    if (!InHidingProcess()) GUIController::Instance()->ShowScreen<ScreenSettings>(false);
}

void ScreenFacebookDisconnect::AnimateHide() {
    SoundManager::PlayEffect(ClipType::Window);
    WindowScreen::AnimateHide();
}

} // namespace Quillmere
