#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"

namespace Quillmere {

// The gift box itself: it flies in, jumps until it is tapped, and bursts open.
class UiRewardBox : public Component {
public:
    static void Describe(TypeBuilder& type);

    Task<> Hide(Action endHideAction, int delay); // milliseconds
    Task<> StartJump();
    Routine PlayJumpSounds(); // one for each landing, until it opens
    void Jump() { _skeleton->Play("3_jump"); }
    void Idle() { _skeleton->Play("1_idle"); }
    void FlyArc(bool left) { _anim->Play(left ? "FlyFromLeft" : "FlyFromRight"); }
    bool IsShow() const { return _isShow; }

private:
    Ref<Animator> _skeleton, _anim;
    bool _isShow = false;
};

} // namespace Quillmere
