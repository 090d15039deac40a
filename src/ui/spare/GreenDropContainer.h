#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

// A single drop that flies from one place to another. A new flight ends the one before it.
class GreenDropContainer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Fly() { Fly({}, &Host(), &Host()); }
    void Fly(Action endFlyAction, const Ref<Object>& start, const Ref<Object>& end);
    void EndFly();
    void StopFly(); // without telling its end

private:
    static constexpr float flyTime = 0.67f;

    Ref<Animator> flyAnim;
    Ref<Object> dropParent;
    Action endAction;
    Tween _flight;
    bool isFly = false;
};

} // namespace Quillmere
