#pragma once

#include "engine/animation/Animator.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// What holds something until a tap breaks it.
class BreakMountPointer : public Pointer {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Pointer>(), BreakMountPointer, _anim); }
    bool IsAvailable() const { return _isAvailable; }
    void Init(Action clickAction) {
        PointerAction down(this, [this, clickAction](PointerEvent) {
            if (!std::exchange(_isAvailable, false)) return;
            clickAction();
            _anim->Play("Break");
        });
        InitPointer(std::move(down), {}, {});
    }

private:
    Ref<Animator> _anim;
    bool _isAvailable = true;
};

} // namespace Quillmere
