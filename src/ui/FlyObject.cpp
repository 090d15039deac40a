/*
 * Moves one icon to its target and then destroys it.
 */
#include "ui/FlyObject.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void FlyObject::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), FlyObject, icon, tailParticle); }

void FlyObject::SetFlyMaterial(const Shared<Sprite>& sprite) {
    if (sprite && icon) icon->sprite = sprite;
}

// The target may still be on its way, as the currency bar often is.
Tween FlyObject::PlayFlying(float flyTime, Ref<Object> target, Action flyAction, bool useTailParticle) {
    if (tailParticle) tailParticle->Host().SetActive(useTailParticle);
    // The start is fixed at the call, while the target's position is read again at each step.
    auto fly = [this, target, start = Host().WorldPosition()](float part) {
        // If the target goes, the icon stops where it is, but the tween runs on and the action
        // still comes.
        if (target) Host().SetWorldPosition(Lerp(start, target->WorldPosition(), part));
    };
    return Tween::Value(this, 0, 1, flyTime, fly)
        .Ease(Easing::InOutSine)
        .OnEnd(Action(this, [this, flyAction] {
            flyAction();
            Host().Destroy();
        }));
}

} // namespace Quillmere
