/*
 * Hiding is final: it plays the animation and sets the flag that makes CanClick false, so a bug
 * counts as gone before its animation has ended.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// A bug that a tap chases away.
class BugPointer : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<NumberedPointer>(), BugPointer, _anim); }
    bool IsHide() const { return isHide; }
    void Hide() {
        isHide = true;
        _anim->Play("Hide");
    }

protected:
    bool CanClick() const override { return !isHide; }

private:
    Ref<Animator> _anim;
    bool isHide = false;
};

} // namespace Quillmere
