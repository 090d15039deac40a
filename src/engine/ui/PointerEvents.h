#pragma once

#include "engine/data/Geometry.h"

namespace Engine {

// One finger, or the mouse, at one moment.
struct PointerEvent {
    int touch = 0;
    Vector2 screen; // pixels from the top left corner
    Vector2 world;
    Vector2 moved;     // world units since the last event of this touch
    bool still = true; // it has not left the place where it was pressed, but for a tremble
};

// What components of a touched object may take, or those of the nearest ancestor that has any.
struct ITouchable {
    virtual ~ITouchable() = default;
    // While it says no, touches go on to the ancestors.
    virtual bool TakesTouches() const { return true; }
};
struct IPointerDown : ITouchable {
    virtual void OnPointerDown(const PointerEvent& event) = 0;
};
struct IPointerUp : ITouchable {
    virtual void OnPointerUp(const PointerEvent& event) = 0;
};
// Down and up on the same object, with no drag of another one in between.
struct IPointerClick : ITouchable {
    virtual void OnPointerClick(const PointerEvent& event) = 0;
};
struct IPointerDrag : ITouchable {
    virtual void OnDragPossible(const PointerEvent&) {} // a press that may become a drag
    virtual void OnDragBegin(const PointerEvent&) {}
    virtual void OnDrag(const PointerEvent& event) = 0;
    virtual void OnDragEnd(const PointerEvent&) {}
};
struct IPointerHover : ITouchable {
    virtual void OnPointerEnter(const PointerEvent& event) = 0;
    virtual void OnPointerExit(const PointerEvent& event) = 0;
};

} // namespace Engine
