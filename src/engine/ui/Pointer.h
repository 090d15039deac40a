#pragma once

#include "engine/objects/Object.h"
#include "engine/ui/PointerEvents.h"

#include <optional>
#include <vector>

namespace Engine {

// Leads touches to the objects below them. The window, the driver and tests feed it; what they feed
// takes effect in the next frame.
class Pointer {
public:
    static constexpr int Mouse = 0;
    static constexpr float DragThreshold = 20; // canvas units that turn a click into a drag

    enum class TouchPhase { Began, Moved, Stayed, Ended };
    struct Touch {
        int id;
        TouchPhase phase;
        Vector2 screen, moved;
    };

    Pointer();

    static void Press(Vector2 screen, int touch = Mouse);
    static void Move(Vector2 screen, int touch = Mouse);
    static void Release(Vector2 screen, int touch = Mouse);

    // Touches of this frame, for what looks at fingers rather than at objects.
    static const std::vector<Touch>& Touches();
    static bool AnyPress();                           // a finger came down in this frame, wherever
    static bool PressedOutside(const Object& object); // or on something that lies on it
    // The topmost object that a touch there would hit; absent when there is none.
    static Ref<Object> Hit(Vector2 screen);

private:
    struct Input {
        TouchPhase phase;
        Vector2 screen;
        int touch;
    };
    // A finger that is down, or the mouse, which stays when its button is let go.
    struct Finger {
        int id;
        bool down = false, dragging = false;
        Vector2 screen, pressedAt;
        Ref<Object> hit, hovered; // below it, and the nearest there that takes hovering
        Ref<Object> upTarget, clickTarget, dragTarget;
    };

    void Step();
    bool MustWait(const Input& input) const;
    void Take(const Input& input);
    void HoverOver(Finger& finger, Ref<Object> hit, const PointerEvent& event);
    bool IsHeldByAnother(const Finger& finger) const;
    void PressOn(Finger& finger, const PointerEvent& event);
    void DragOn(Finger& finger, const PointerEvent& event);
    void ReleaseFrom(Finger& finger, const PointerEvent& event);
    Finger& FingerOf(int touch);

    std::vector<Input> _inputs;
    std::vector<Finger> _fingers;
    std::vector<Touch> _touches;
};

} // namespace Engine
