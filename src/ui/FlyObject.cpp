#include "ui/FlyObject.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void FlyObject::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), FlyObject, icon, tailParticle); }

void FlyObject::SetFlyMaterial(const Shared<Sprite>& sprite) {
    if (sprite && icon) icon->sprite = sprite;
}

Tween FlyObject::PlayFlying(float flyTime, Vector2 target, Action flyAction, bool useTailParticle) {
    if (tailParticle) tailParticle->Host().SetActive(useTailParticle);
    return Tween::Move(&Host(), target, flyTime)
        .Ease(Easing::InOutSine)
        .OnEnd(Action(this, [this, flyAction] {
            flyAction();
            Host().Destroy();
        }));
}

} // namespace Quillmere
