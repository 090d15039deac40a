#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"

namespace Quillmere {

// Tries out the animation of a template's parts.
class TestSkeletonAnimation : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), TestSkeletonAnimation, skeleton);
    }
    void Test() { skeleton->Play(Animation); }
    Routine cr_Test(Ref<Animator> animator); // ten times, each to its end

private:
    static constexpr const char* Animation = "animation";

    Ref<Animator> skeleton;
};

} // namespace Quillmere
