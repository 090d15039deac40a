/*
 * Declares a drag handler with two observed values, one for the handle's place and one for whether
 * it is held. Subclasses can replace the point that is followed by overriding Pos and PosLocal,
 * and the rest of the movement stays the same.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/async/Observed.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// Moves a handle after the finger, and tells where it is.
class Dragger : public Pointer {
public:
    // In world space if isGlobalMove is set, otherwise in that of the handle's parent.
    Observed<Vector2> currentDragPos;
    Observed<bool> isDown;
    // While false, press, drag and release are all ignored, along with the additional actions.
    bool isCanClick = true;

    static void Describe(TypeBuilder& type);
    Ref<Object> Handle() const { return dragTrans; }
    virtual void Init(PointerAction additionalDownAction, PointerAction additionalDragAction);
    void PointerDown(PointerEvent event);
    void PointerDrag(PointerEvent event);
    void PointerUp(PointerEvent event);

protected:
    virtual Vector2 Pos(const PointerEvent& event) const;
    virtual Vector2 PosLocal(const PointerEvent& event) const;

    PointerAction _additionalDragAction, _additionalDownAction;

private:
    Vector2 PointOf(const PointerEvent& event) const { return isGlobalMove ? Pos(event) : PosLocal(event); }
    Vector2 HandlePosition() const;
    void SetHandlePosition(Vector2 position);
    void MoveHandle(Vector2 target);

    Ref<Object> dragTrans;
    // At 0 or less the handle jumps straight to the target.
    float timeMove = 0.2f; // in which the handle catches up
    bool isGlobalMove = false, isMoveX = true, isMoveY = true, isClampX = false, isClampY = false;
    // x is the lower limit and y the upper, for either axis; std::clamp needs them in that order.
    Vector2 clampXRange, clampYRange; // least and most
    bool isStartInPointDown = false;
    Vector2 transformDownPosition, pointDownV3;
    Tween _following;
};

} // namespace Quillmere
