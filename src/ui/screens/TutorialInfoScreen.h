#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Explains a part of the game when its help button is pressed.
class TutorialInfoScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void Continue();

    Ref<Animator> anim;
    Ref<Button> continueButton;
};

} // namespace Quillmere
