/*
 * Passes touch events on to actions that someone else supplies. InitPointer sets the actions, and
 * the overrides of the pointer interfaces hand each event to the matching one. The class decides
 * nothing itself: subclasses such as NumberedPointer wrap their own conditions into the action
 * they pass.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/PointerEvents.h"

namespace Quillmere {

using PointerAction = Callback<PointerEvent>;

// What the finger meets in a mini-game: tells whoever gave it something to call.
class Pointer : public Component,
                public IPointerDown,
                public IPointerDrag,
                public IPointerUp,
                public IPointerHover {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    // Hover is optional here, while down, drag and up must be named, if only as empty braces.
    // NumberedPointer passes just the first and leaves the others empty.
    void InitPointer(PointerAction downAction, PointerAction dragAction, PointerAction upAction,
                     PointerAction enterAction = {}, PointerAction exitAction = {});

    // The handlers forward without a test of their own, so what an empty action does is up to
    // Callback.
    void OnPointerDown(const PointerEvent& event) override { _downAction(event); }
    void OnDrag(const PointerEvent& event) override { _dragAction(event); }
    void OnPointerUp(const PointerEvent& event) override { _upAction(event); }
    void OnPointerEnter(const PointerEvent& event) override { _enterAction(event); }
    void OnPointerExit(const PointerEvent& event) override { _exitAction(event); }

protected:
    PointerAction _downAction, _dragAction, _upAction, _enterAction, _exitAction;
};

} // namespace Quillmere
