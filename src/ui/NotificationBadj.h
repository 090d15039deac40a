/*
 * Sets the "Visible" flag of the badge's animator. A call without an animator, or while the host
 * is inactive in the scene, is dropped and not made up for later.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"

namespace Quillmere {

// The badge "new".
class NotificationBadj : public Component {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), NotificationBadj, anim); }
    void SetVisible(bool visible) {
        if (anim && Host().IsActiveInScene()) anim->SetBool("Visible", visible);
    }

protected:
    Ref<Animator> anim;
};

} // namespace Quillmere
