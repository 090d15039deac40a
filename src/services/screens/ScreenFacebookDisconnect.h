#pragma once

#include "engine/ui/Button.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Tells that the player's account is disconnected.
class ScreenFacebookDisconnect : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void Close();

    Ref<Animator> animator;
    Ref<Button> closeButton, continueButton;
};

} // namespace Quillmere
