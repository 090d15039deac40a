#pragma once

#include "engine/animation/Animator.h"
#include "minigames/targets/BreakablePointer.h"

namespace Quillmere {

// A mount that holds something to a wall.
class BreakMountPointer : public BreakablePointer {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<BreakablePointer>(), BreakMountPointer, _anim);
    }

protected:
    void Break() override { _anim->Play("Break"); }

private:
    Ref<Animator> _anim;
};

} // namespace Quillmere
