/*
 * Moves dropParent by a tween while flyAnim plays, and runs the caller's action once, whether the
 * flight lands or EndFly cuts it short.
 */
#include "ui/spare/GreenDropContainer.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void GreenDropContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GreenDropContainer, flyAnim, dropParent);
}

void GreenDropContainer::Fly(Action endFlyAction, const Ref<Object>& start, const Ref<Object>& end) {
    EndFly();
    endAction = std::move(endFlyAction);
    isFly = true;
    dropParent->SetWorldPosition(start->WorldPosition());
    flyAnim->Play("Fly");
    _flight =
        Tween::Move(dropParent, end->WorldPosition(), flyTime).OnEnd({this, &GreenDropContainer::EndFly});
}

void GreenDropContainer::EndFly() {
    if (!isFly) return;
    StopFly();
    // The action is taken out before it runs, so it may start a new flight without losing that
    // flight's own action.
    std::exchange(endAction, {})();
}

void GreenDropContainer::StopFly() {
    _flight.Kill();
    isFly = false;
}

} // namespace Quillmere
