/*
 * Declares the yes-or-no window shown before a logout; the answer is kept in a field until the
 * hiding has finished.
 */
#pragma once

#include "engine/ui/Button.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Asks whether the player's account shall be disconnected.
class ScreenFacebookConfirmation : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void Close(bool isConfirmed);
    void AfterHidden();

    Ref<Animator> animator;
    Ref<Button> closeButton, _noButton, _yesButton;
    // Set by Close, read by AfterHidden, and cleared at each showing.
    bool _isClickedConfirm = false;
};

} // namespace Quillmere
