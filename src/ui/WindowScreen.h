#pragma once

#include "engine/animation/Animator.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// A screen that extends widgets/Popup and leaves with its clip.
class WindowScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) {
        type.Base<GUIScreen>().Awaits("Dialog_Hiding", "EndAnimationHide");
    }

protected:
    void AnimateHide() override { Get<Animator>()->Play("Dialog_Hiding"); }
};

} // namespace Quillmere
