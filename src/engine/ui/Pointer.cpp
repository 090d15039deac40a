/*
 * Turns fed presses, moves and releases into the frame's list of touches and into calls on the
 * objects below. The static feeders only queue; Step, in the input phase, ages the touches, passes
 * each input to Take or defers it, and then refreshes hovering. Take updates the finger and its
 * touch, then goes on to PressOn, DragOn or ReleaseFrom. A press fixes the targets for release,
 * click and drag, each being the nearest object upwards that takes such events, and later steps
 * rely on these remembered targets.
 */
#include "engine/ui/Pointer.h"

#include "engine/async/Clock.h"
#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"
#include "engine/render/View.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Graphic.h"

#include <algorithm>
#include <ranges>

namespace Engine {

namespace {

// Gives null for a component that is disabled, is no T or currently takes no touches.
template <class T> T* TakerIn(Component& component) {
    T* taker = component.IsEnabled() ? dynamic_cast<T*>(&component) : nullptr;
    return taker && taker->TakesTouches() ? taker : nullptr;
}

// Starts with the object itself and climbs to the root, so a hit on a picture inside a button
// finds the button.
template <class T> Ref<Object> Nearest(Ref<Object> object) {
    for (; object; object = object->Parent())
        for (const auto& component : object->Components())
            if (TakerIn<T>(*component)) return object;
    return {};
}

// Handlers may add components, so those present count; none goes before the frame ends.
template <class T>
void Tell(const Ref<Object>& target, void (T::*method)(const PointerEvent&), const PointerEvent& event) {
    // Targets are remembered from the press on, and may have been destroyed before the release.
    if (!target || target->IsDestroyed()) return;
    const auto& components = target->Components();
    for (std::size_t i = 0, present = components.size(); i < present; ++i) {
        // Asked only when its turn comes, as an earlier handler may have disabled this component.
        T* taker = TakerIn<T>(*components[i]);
        if (!taker) continue;
        // Caught for each handler, so that one that throws does not keep the others from hearing
        // of the event.
        try {
            (taker->*method)(event);
        } catch (...) {
            LogEscaped("touch of " + target->Path());
        }
    }
}

} // namespace

Pointer::Pointer() {
    Part<FrameLoop>().Add(Phase::Input, [this] { Step(); });
}

void Pointer::Press(Vector2 screen, int touch) {
    Part<Pointer>()._inputs.push_back({TouchPhase::Began, screen, touch});
}
void Pointer::Move(Vector2 screen, int touch) {
    Part<Pointer>()._inputs.push_back({TouchPhase::Moved, screen, touch});
}
bool Pointer::AnyPress() {
    return std::ranges::any_of(Touches(), [](auto& touch) { return touch.phase == TouchPhase::Began; });
}
bool Pointer::PressedOutside(const Object& object) {
    return std::ranges::any_of(Touches(), [&](const Touch& touch) {
        if (touch.phase != TouchPhase::Began) return false;
        // A press that hits nothing at all counts as outside.
        auto hit = Hit(touch.screen);
        return !hit || !hit->IsWithin(object);
    });
}
void Pointer::Release(Vector2 screen, int touch) {
    Part<Pointer>()._inputs.push_back({TouchPhase::Ended, screen, touch});
}

void Pointer::ReleaseAll() {
    for (Finger& finger : Part<Pointer>()._fingers) {
        if (!finger.down) continue;
        // Cleared before the release is queued, so that the next step still tells of the release
        // and the end of a drag, but of no click.
        finger.clickTarget = {};
        Release(finger.screen, finger.id);
    }
}

const std::vector<Pointer::Touch>& Pointer::Touches() { return Part<Pointer>()._touches; }

Ref<Object> Pointer::Hit(Vector2 screen) {
    Vector2 world = View::ToWorld(screen);
    // What is drawn last lies on top, so the search runs backwards and the first match wins.
    for (const Shown& shown : std::views::reverse(DrawOrder::Collect())) {
        // A transform without an inverse, such as a scale of zero, offers no way to bring the
        // point into the graphic's own space.
        if (!shown.touches || !shown.graphic->touchable || !shown.toWorld.Invertible()) continue;
        // The clip is compared in screen coordinates, the graphic itself in its own.
        if (shown.clipped && !shown.clip.Contains(screen)) continue;
        if (shown.graphic->TakesTouchAt(shown.toWorld.Inverse().Apply(world))) return &shown.graphic->Host();
    }
    return {};
}

// Adding or erasing a finger may move the others in the vector, so the reference is good only
// until then.
Pointer::Finger& Pointer::FingerOf(int touch) {
    auto known = std::ranges::find(_fingers, touch, &Finger::id);
    return known != _fingers.end() ? *known : _fingers.emplace_back(touch);
}

// A press lasts a frame at least, however short, so that those who look at touches see it.
bool Pointer::MustWait(const Input& input) const {
    // Once one input of a touch waits, its later ones wait as well, which keeps their order. If a
    // press and its release arrive together, the press is taken now and the release in the next
    // step.
    if (std::ranges::find(_inputs, input.touch, &Input::touch) != _inputs.end()) return true;
    auto touch = std::ranges::find(_touches, input.touch, &Touch::id);
    return input.phase == TouchPhase::Ended && touch != _touches.end() && touch->phase == TouchPhase::Began;
}

void Pointer::Step() {
    // An ended touch stays listed for one frame, so that it can be seen, and goes here.
    std::erase_if(_touches, [](const Touch& touch) { return touch.phase == TouchPhase::Ended; });
    // Movement is counted per frame, so it starts again from zero.
    for (Touch& touch : _touches) touch.phase = TouchPhase::Stayed, touch.moved = {};
    for (const Input& input : std::exchange(_inputs, {}))
        if (MustWait(input))
            _inputs.push_back(input);
        else
            Take(input);
    // Once a frame, as a mouse moves far more often and things also move below a resting pointer.
    auto left = [](const Finger& finger) { return finger.id != Mouse && !finger.down; };
    // A finger that was lifted hovers over nothing, which tells the last object of its exit before
    // the finger is erased. The mouse remains and goes on hovering.
    for (Finger& finger : _fingers)
        HoverOver(finger, left(finger) ? Ref<Object>() : Hit(finger.screen),
                  {finger.id, finger.screen, View::ToWorld(finger.screen), {}});
    std::erase_if(_fingers, left);
}

void Pointer::Take(const Input& input) {
    Finger& finger = FingerOf(input.touch);
    // Once still is false it stays so until the next press, even if the finger returns. At 2
    // pixels per unit the threshold of 20 is 40 pixels.
    if (input.phase == TouchPhase::Began) {
        finger.screen = finger.pressedAt = input.screen;
        finger.still = true;
    } else if (Distance(input.screen, finger.pressedAt) >= DragThreshold * View::PixelsPerUnit())
        finger.still = false;
    Vector2 world = View::ToWorld(input.screen);
    // The movement and the flag below compare with the previous position, so both must be worked
    // out before finger.screen is overwritten.
    PointerEvent event{input.touch, input.screen, world, world - View::ToWorld(finger.screen), finger.still};
    bool moved = input.screen != finger.screen;

    auto touch = std::ranges::find(_touches, input.touch, &Touch::id);
    if (touch == _touches.end() && input.phase == TouchPhase::Began)
        _touches.push_back({input.touch, TouchPhase::Began, input.screen, {}});
    else if (touch != _touches.end()) {
        touch->moved += input.screen - touch->screen;
        touch->screen = input.screen;
        // A press keeps its phase for the whole frame, even when moves follow it; only the
        // position goes along.
        if (touch->phase != TouchPhase::Began) touch->phase = input.phase;
    }

    finger.screen = input.screen;
    // A press or release needs the object under it at once. Mere moves leave the search to the end
    // of Step.
    if (input.phase != TouchPhase::Moved) HoverOver(finger, Hit(input.screen), event);
    if (input.phase == TouchPhase::Began)
        PressOn(finger, event);
    else if (finger.down && moved)
        DragOn(finger, event);
    // A release at a new position has already been told as a drag above, so the drag target knows
    // the last position before the end.
    if (input.phase == TouchPhase::Ended && finger.down) ReleaseFrom(finger, event);
}

void Pointer::HoverOver(Finger& finger, Ref<Object> hit, const PointerEvent& event) {
    finger.hit = std::move(hit);
    auto left = finger.hovered, entered = Nearest<IPointerHover>(finger.hit);
    // Moving between parts of the same taker tells neither an exit nor an entry.
    if (left == entered) return;
    finger.hovered = entered;
    Tell(left, &IPointerHover::OnPointerExit, event);
    Tell(entered, &IPointerHover::OnPointerEnter, event);
}

// Concerns the drag target only: two fingers may press different objects at the same time.
bool Pointer::IsHeldByAnother(const Finger& finger) const {
    return std::ranges::any_of(_fingers, [&](const Finger& other) {
        return &other != &finger && other.holds && other.dragTarget == finger.dragTarget;
    });
}

bool Pointer::IsMeantForAnother(const Finger& finger) const {
    // After a click on A, a press on B 0.2 s later and 10 units away loses its click, while a
    // second press on A keeps it. The initial time of -1 lies further back than the limit, so a
    // first press is not affected.
    return _lastClick.target != finger.clickTarget &&
           Clock::RealTime() - _lastClick.time < DoubleTapSeconds &&
           Distance(finger.pressedAt, _lastClick.screen) < DoubleTapReach * View::PixelsPerUnit();
}

// Who is pressed here keeps what follows, wherever the finger or the object goes.
void Pointer::PressOn(Finger& finger, const PointerEvent& event) {
    finger.down = true;
    finger.dragging = finger.holds = false;
    finger.upTarget = Nearest<IPointerUp>(finger.hit);
    finger.clickTarget = Nearest<IPointerClick>(finger.hit);
    finger.dragTarget = Nearest<IPointerDrag>(finger.hit);
    if (IsMeantForAnother(finger)) finger.clickTarget = {};
    auto pressed = Nearest<IPointerDown>(finger.hit);
    // A second finger on an object that is both pressed and dragged by another is held back
    // entirely, so the object sees one finger at a time.
    finger.waits = pressed && pressed == finger.dragTarget && IsHeldByAnother(finger);
    if (!finger.waits) TellPress(finger, pressed, event);
}

void Pointer::TellPress(Finger& finger, const Ref<Object>& target, const PointerEvent& event) {
    // If press and drag go to different objects, the finger holds the drag target only once it
    // really drags.
    finger.holds = target && target == finger.dragTarget;
    Tell(finger.dragTarget, &IPointerDrag::OnDragPossible, event);
    Tell(target, &IPointerDown::OnPointerDown, event);
}

void Pointer::DragOn(Finger& finger, const PointerEvent& event) {
    if (!finger.dragTarget || IsHeldByAnother(finger)) return;
    // The other finger has let go: the press held back is told now, at the place where it
    // happened, so that the target hears of a press before the drag.
    if (std::exchange(finger.waits, false))
        TellPress(finger, finger.dragTarget,
                  {finger.id, finger.pressedAt, View::ToWorld(finger.pressedAt), {}});
    // A click target other than the drag target delays the drag until the finger has passed the
    // threshold. Without one, or when both are the same, the first movement drags.
    if (finger.clickTarget && finger.clickTarget != finger.dragTarget) {
        if (event.still) return;
        // The click becomes a drag: the button is let go, so that lists of buttons scroll.
        finger.clickTarget = {};
        // The exchange empties the target, so the release does not tell it again. A drag target
        // that also takes the release hears it only when the finger is lifted.
        if (finger.upTarget != finger.dragTarget)
            Tell(std::exchange(finger.upTarget, {}), &IPointerUp::OnPointerUp, event);
    }
    finger.holds = true;
    if (!std::exchange(finger.dragging, true)) Tell(finger.dragTarget, &IPointerDrag::OnDragBegin, event);
    Tell(finger.dragTarget, &IPointerDrag::OnDrag, event);
}

void Pointer::ReleaseFrom(Finger& finger, const PointerEvent& event) {
    finger.down = finger.holds = false;
    // The press was never told, so neither a release, an end of dragging nor a click may follow.
    if (std::exchange(finger.waits, false)) return;
    Tell(finger.upTarget, &IPointerUp::OnPointerUp, event);
    if (std::exchange(finger.dragging, false)) Tell(finger.dragTarget, &IPointerDrag::OnDragEnd, event);
    // The click counts only if the finger is lifted above the target it pressed. A target that
    // takes both clicks and drags gets its click after a drag too, and can tell by the event's
    // still.
    if (!finger.clickTarget || Nearest<IPointerClick>(finger.hit) != finger.clickTarget) return;
    if (_lastClick.time == Clock::RealTime()) return; // of two fingers at once the first one counts
    _lastClick = {finger.clickTarget, event.screen, Clock::RealTime()};
    Tell(finger.clickTarget, &IPointerClick::OnPointerClick, event);
}

} // namespace Engine
