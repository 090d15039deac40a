#pragma once

#include "engine/ui/Button.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Asks before a level is left.
class ScreenExitConfirm : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    void Stay();
    void Leave();

    Ref<Animator> anim;
    Ref<Button> _okButton, _noButton;
};

} // namespace Quillmere
