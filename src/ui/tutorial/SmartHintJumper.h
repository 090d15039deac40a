#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// Lets a button jump before an arrow points at it.
class SmartHintJumper : public Component {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), SmartHintJumper, anim); }
    void Jump() {
        if (anim) anim->Play("Jump");
    }

private:
    Ref<Animator> anim;
};

} // namespace Quillmere
