/*
 * Asks for a yes or no before the account is logged out. The three buttons end in Close, which
 * notes the answer and starts hiding; the action itself waits for AfterHidden, when the window is
 * gone. From there a no returns to the previous screen, and a yes logs out and opens the window
 * that confirms it.
 */
#include "services/screens/ScreenFacebookConfirmation.h"

#include "core/sound/SoundManager.h"
#include "services/cloud/FacebookManager.h"
#include "services/screens/ScreenFacebookDisconnect.h"
#include "ui/GUIController.h"
#include "ui/VeilHandover.h"

namespace Quillmere {

void ScreenFacebookConfirmation::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), ScreenFacebookConfirmation, animator, closeButton, _noButton,
           _yesButton);
}

void ScreenFacebookConfirmation::OnScreenCreated() {
    closeButton->clicked.Add(this, [this] { Close(false); });
    _noButton->clicked.Add(this, [this] { Close(false); });
    _yesButton->clicked.Add(this, [this] { Close(true); });
}

void ScreenFacebookConfirmation::OnShow() {
    _isClickedConfirm = false;
    SetCanUseButton(true);
    animator->Play("Dialog_Showing");
    SoundManager::PlayEffect(ClipType::Window);
}

void ScreenFacebookConfirmation::Close(bool isConfirmed) {
    // The first press wins: a yes right after a no cannot change the answer while the window
    // hides. OnShow allows presses again.
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    // AfterHidden gets no argument, so the answer travels in this field.
    _isClickedConfirm = isConfirmed;
    VeilHandover::Keep(Host().Find("Veil")); // a window follows either way
    Hide({this, &ScreenFacebookConfirmation::AfterHidden});
}

void ScreenFacebookConfirmation::AnimateHide() {
    SoundManager::PlayEffect(ClipType::Window);
    WindowScreen::AnimateHide();
}

void ScreenFacebookConfirmation::AfterHidden() {
    if (!_isClickedConfirm) return GUIController::Instance()->ExitToPreviousScreen(this);
    FacebookManager::Instance()->FacebookLogOut();
    GUIController::Instance()->ShowScreen<ScreenFacebookDisconnect>(false);
}

} // namespace Quillmere
