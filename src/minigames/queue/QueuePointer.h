/*
 * Each change of state sets a flag and plays the animation that goes with it. Selection can be
 * switched on and off again, but hiding has no way back here.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// One of several things that look alike.
class QueuePointer : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<NumberedPointer>(), QueuePointer, _anim); }
    bool IsHide() const { return _isHide; }
    bool IsSelect() const { return _isSelect; }
    void Hide() {
        // Leaves the selection flag as it was, so a pointer can be both hidden and selected.
        _isHide = true;
        _anim->Play("Hide");
    }
    void Select() {
        _isSelect = true;
        _anim->Play("Select");
    }
    void Deselect() {
        _isSelect = false;
        _anim->Play("Deselect");
    }

private:
    Ref<Animator> _anim;
    bool _isHide = false, _isSelect = false;
};

} // namespace Quillmere
