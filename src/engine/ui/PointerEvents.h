#pragma once

#include "engine/data/Geometry.h"

namespace Engine {

// One finger, or the mouse, at one moment.
struct PointerEvent {
    int touch = 0;
    Vector2 screen; // pixels from the top left corner
    Vector2 world;
    Vector2 moved; // world units since the last event of this touch
};

// What a component on a touched object, or on the nearest ancestor that has one, may take.
struct IPointerDown {
    virtual ~IPointerDown() = default;
    virtual void OnPointerDown(const PointerEvent& event) = 0;
};
struct IPointerUp {
    virtual ~IPointerUp() = default;
    virtual void OnPointerUp(const PointerEvent& event) = 0;
};
// Down and up on the same object, with no drag of another one in between.
struct IPointerClick {
    virtual ~IPointerClick() = default;
    virtual void OnPointerClick(const PointerEvent& event) = 0;
};
struct IPointerDrag {
    virtual ~IPointerDrag() = default;
    virtual void OnDragBegin(const PointerEvent&) {}
    virtual void OnDrag(const PointerEvent& event) = 0;
    virtual void OnDragEnd(const PointerEvent&) {}
};
struct IPointerHover {
    virtual ~IPointerHover() = default;
    virtual void OnPointerEnter(const PointerEvent& event) = 0;
    virtual void OnPointerExit(const PointerEvent& event) = 0;
};

} // namespace Engine
