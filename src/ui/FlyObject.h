#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Particles.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// One icon on its way.
class FlyObject : public Component {
public:
    Ref<Image> icon;
    Ref<Particles> tailParticle;

    static void Describe(TypeBuilder& type);
    void SetFlyMaterial(const Shared<Sprite>& sprite);
    // It is destroyed when it has landed and the action has run.
    Tween PlayFlying(float flyTime, Ref<Object> target, Action flyAction, bool useTailParticle);
};

} // namespace Quillmere
