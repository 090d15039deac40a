/*
 * Passes its cracks to the base, which counts the breaks, and answers each with the next stage of
 * the plate's animation.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "minigames/targets/PlateCrackPointer.h"
#include "minigames/targets/ThreeBreaksScreen.h"

namespace Quillmere {

// A plate breaks open at the third crack.
class MiniGameOpenPlateScreen : public ThreeBreaksScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ThreeBreaksScreen>(), MiniGameOpenPlateScreen, _plateAnim, _cracks);
    }

protected:
    void OnCreate() override {
        ThreeBreaksScreen::OnCreate();
        InitAll(_cracks);
    }
    // Numbers start at 1, so the second break plays Open_2.
    void OnBreak(int number) override { _plateAnim->Play("Open_" + std::to_string(number)); }

private:
    Ref<Animator> _plateAnim;
    // Needs at least three, as each crack breaks once.
    std::vector<Ref<PlateCrackPointer>> _cracks;
};

} // namespace Quillmere
