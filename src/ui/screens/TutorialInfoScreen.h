#pragma once

#include "engine/ui/Button.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Explains a part of the game when its help button is pressed.
class TutorialInfoScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    void Continue();

    Ref<Animator> anim;
    Ref<Button> continueButton;
};

} // namespace Quillmere
