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
    static constexpr float DragThreshold = 20; // canvas units by which a finger trembles while it taps
    // Two taps as near as this mean one thing. What has come up there meanwhile does not take the second.
    static constexpr float DoubleTapSeconds = 0.4f, DoubleTapReach = 60;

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
    static void ReleaseAll(); // where they are, without a click: nobody may hear of their ends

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
        bool down = false, dragging = false, still = true;
        bool holds = false; // its dragTarget, which follows no other finger meanwhile
        bool waits = false; // with its press, until that one is let go
        Vector2 screen, pressedAt;
        Ref<Object> hit, hovered; // below it, and the nearest there that takes hovering
        Ref<Object> upTarget, clickTarget, dragTarget;
    };

    struct Click {
        Ref<Object> target;
        Vector2 screen;
        double time = -1;
    };

    void Step();
    bool MustWait(const Input& input) const;
    void Take(const Input& input);
    void HoverOver(Finger& finger, Ref<Object> hit, const PointerEvent& event);
    bool IsHeldByAnother(const Finger& finger) const;
    bool IsMeantForAnother(const Finger& finger) const;
    void PressOn(Finger& finger, const PointerEvent& event);
    static void TellPress(Finger& finger, const Ref<Object>& target, const PointerEvent& event);
    void DragOn(Finger& finger, const PointerEvent& event);
    void ReleaseFrom(Finger& finger, const PointerEvent& event);
    Finger& FingerOf(int touch);

    std::vector<Input> _inputs;
    std::vector<Finger> _fingers;
    std::vector<Touch> _touches;
    Click _lastClick;
};

} // namespace Engine
