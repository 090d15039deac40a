/*
 * Moves a handle by as much as the finger has moved since the press. PointerDown stores both
 * starting points, PointerDrag adds the difference, limits it and publishes the handle's place,
 * and PointerUp ends the drag. Points and handle are both in world space or both in the space of
 * the handle's parent, as isGlobalMove says.
 */
#include "minigames/eraser/Dragger.h"

#include <algorithm>

namespace Quillmere {

void Dragger::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Pointer>(), Dragger, dragTrans, timeMove, isGlobalMove, isMoveX, isMoveY, isClampX,
           isClampY, clampXRange, clampYRange, isStartInPointDown);
}

void Dragger::Init(PointerAction additionalDownAction, PointerAction additionalDragAction) {
    _additionalDownAction = std::move(additionalDownAction);
    _additionalDragAction = std::move(additionalDragAction);
    InitPointer({this, &Dragger::PointerDown}, {this, &Dragger::PointerDrag}, {this, &Dragger::PointerUp});
}

Vector2 Dragger::Pos(const PointerEvent& event) const { return event.world; }

Vector2 Dragger::PosLocal(const PointerEvent& event) const {
    return dragTrans->Parent()->ToLocal(event.world);
}

Vector2 Dragger::HandlePosition() const {
    return isGlobalMove ? dragTrans->WorldPosition() : dragTrans->LocalPosition();
}

void Dragger::SetHandlePosition(Vector2 position) {
    if (isGlobalMove)
        dragTrans->SetWorldPosition(position);
    else
        dragTrans->SetLocalPosition(position);
}

void Dragger::PointerDown(PointerEvent event) {
    if (!isCanClick) return;
    pointDownV3 = PointOf(event);
    // A tween left from the last drag would go on moving the handle after its starting place is
    // read below.
    _following.Kill();
    if (isStartInPointDown) SetHandlePosition(pointDownV3);
    transformDownPosition = HandlePosition();
    // Set after the starting points are stored, since observers may read the handle as soon as
    // they hear of it.
    isDown.Set(true);
    _additionalDownAction(event);
}

void Dragger::PointerDrag(PointerEvent event) {
    if (!isCanClick) return;
    if (isDown.Get()) {
        // The grip offset is kept: a handle at 10 taken by a finger at 12 goes to 10 + 20 - 12 =
        // 18 when the finger reaches 20.
        Vector2 target = transformDownPosition + PointOf(event) - pointDownV3, before = HandlePosition();
        if (isClampX) target.x = std::clamp(target.x, clampXRange.x, clampXRange.y);
        if (isClampY) target.y = std::clamp(target.y, clampYRange.x, clampYRange.y);
        MoveHandle({isMoveX ? target.x : before.x, isMoveY ? target.y : before.y});
        // The place is read back from the handle, so with a tween it is where the handle is now,
        // not the target.
        currentDragPos.Set(HandlePosition());
    }
    _additionalDragAction(event);
}

void Dragger::MoveHandle(Vector2 target) {
    _following.Kill();
    if (timeMove <= 0) return SetHandlePosition(target);
    _following = isGlobalMove ? Tween::Move(dragTrans, target, timeMove)
                              : Tween::MoveLocal(dragTrans, target, timeMove);
    _following.Real();
}

void Dragger::PointerUp(PointerEvent) {
    if (isCanClick) isDown.Set(false);
}

} // namespace Quillmere
