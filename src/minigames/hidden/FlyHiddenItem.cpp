/*
 * Starts at a found thing's place, flies to a target and hands back the number it was given. Init
 * has to come before StartFly, which uses the target and the callback stored there.
 */
#include "minigames/hidden/FlyHiddenItem.h"

#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

void FlyHiddenItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), FlyHiddenItem, _anim, _itemParent, _effectObject);
}

void FlyHiddenItem::Init(int itemsCountByStartFly, const Ref<VisualHiddenItem>& item, Ref<Object> toPos,
                         Callback<int> endAction) {
    Host().SetWorldPosition(item->Host().WorldPosition());
    _itemsCountByStartFly = itemsCountByStartFly;
    _toPos = std::move(toPos);
    _endAction = std::move(endAction);
}

Task<> FlyHiddenItem::StartFly() {
    _anim->Play("Appearance");
    // Dividing by 1000.0 gives 0.5 seconds; with a whole 1000 the integer division would give 0.
    co_await Seconds(_WAIT_FOR_FLY_TO_LIST / 1000.0);
    SoundManager::PlayEffect(ClipType::Whoosh);
    _effectObject->Play();
    // The side is judged from the parent's origin: a thing to the left of it flies right.
    _anim->Play(Host().LocalPosition().x < 0 ? "FlyToRight" : "FlyToLeft");
    // The target's position is read after the wait, so it is the one at take-off and not the one
    // at Init.
    co_await Tween::Move(&Host(), _toPos->WorldPosition(), _FLY_TIME).Ease(Easing::InOutSine);
    _anim->Play("HideColor");
    _effectObject->Stop();
    _endAction(_itemsCountByStartFly);
}

} // namespace Quillmere
