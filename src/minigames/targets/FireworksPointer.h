/*
 * Lighting is final: Flash sets the flag that makes CanClick false, then plays two animations with
 * a wait between them.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/async/Scheduler.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// A rocket that a tap lights.
class FireworksPointer : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<NumberedPointer>(), FireworksPointer, _anim); }
    bool IsFlash() const { return isFlash; }
    Task<> Flash() {
        isFlash = true;
        _anim->Play("Flash");
        // Gives the first animation 0.666 seconds before the next one takes over.
        co_await Seconds(0.666);
        _anim->Play("Fire");
    }

protected:
    bool CanClick() const override { return !isFlash; }

private:
    Ref<Animator> _anim;
    bool isFlash = false;
};

} // namespace Quillmere
