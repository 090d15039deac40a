#include "engine/ui/Pointer.h"

#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/objects/App.h"
#include "engine/render/View.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Graphic.h"

#include <algorithm>
#include <ranges>

namespace Engine {

namespace {

template <class T> Ref<T> Nearest(const Ref<Object>& object) {
    return object ? object->GetUp<T>() : Ref<T>();
}

// A target may have gone meanwhile; what it throws stays here.
template <class T>
void Tell(const Ref<T>& target, void (T::*method)(const PointerEvent&), const PointerEvent& event) {
    if (target) Guarded("touch", [&] { ((*target).*method)(event); });
}

bool SameObject(const AnyRef& a, const AnyRef& b) {
    auto* one = dynamic_cast<Component*>(a.Target());
    auto* other = dynamic_cast<Component*>(b.Target());
    return one && other && &one->Host() == &other->Host();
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
void Pointer::Release(Vector2 screen, int touch) {
    Part<Pointer>()._inputs.push_back({TouchPhase::Ended, screen, touch});
}

const std::vector<Pointer::Touch>& Pointer::Touches() { return Part<Pointer>()._touches; }

Ref<Object> Pointer::Hit(Vector2 screen) {
    Vector2 world = View::ToWorld(screen);
    for (const Shown& shown : std::views::reverse(DrawOrder::Collect())) {
        if (!shown.touches || !shown.graphic->touchable || !shown.toWorld.Invertible()) continue;
        if (shown.clipped && !shown.clip.Contains(screen)) continue;
        if (shown.graphic->Area().Contains(shown.toWorld.Inverse().Apply(world)))
            return &shown.graphic->Host();
    }
    return {};
}

Pointer::Finger& Pointer::FingerOf(int touch) {
    auto known = std::ranges::find(_fingers, touch, &Finger::id);
    return known != _fingers.end() ? *known : _fingers.emplace_back(touch);
}

void Pointer::Step() {
    std::erase_if(_touches, [](const Touch& touch) { return touch.phase == TouchPhase::Ended; });
    for (Touch& touch : _touches) touch.phase = TouchPhase::Stayed, touch.moved = {};
    auto inputs = std::exchange(_inputs, {});
    for (const Input& input : inputs) Take(input);
    // What moves below a resting pointer is entered and left too.
    if (inputs.empty())
        for (Finger& finger : _fingers)
            Hover(finger, {finger.id, finger.screen, View::ToWorld(finger.screen), {}});
}

void Pointer::Take(const Input& input) {
    Finger& finger = FingerOf(input.touch);
    Vector2 world = View::ToWorld(input.screen);
    PointerEvent event{input.touch, input.screen, world, world - View::ToWorld(finger.screen)};
    bool moved = input.screen != finger.screen;

    auto touch = std::ranges::find(_touches, input.touch, &Touch::id);
    if (touch == _touches.end() && input.phase == TouchPhase::Began)
        _touches.push_back({input.touch, TouchPhase::Began, input.screen, {}});
    else if (touch != _touches.end()) {
        touch->moved += input.screen - touch->screen;
        touch->screen = input.screen;
        if (touch->phase != TouchPhase::Began || input.phase == TouchPhase::Ended) touch->phase = input.phase;
    }

    finger.screen = input.screen;
    Hover(finger, event);
    if (input.phase == TouchPhase::Began)
        PressOn(finger, event);
    else if (finger.down && moved)
        DragOn(finger, event);
    if (input.phase == TouchPhase::Ended && finger.down) ReleaseFrom(finger, event);
}

void Pointer::Hover(Finger& finger, const PointerEvent& event) {
    Ref<Object> hit = Hit(event.screen);
    if (hit == finger.hovered) return;
    auto left = Nearest<IPointerHover>(finger.hovered), entered = Nearest<IPointerHover>(hit);
    finger.hovered = hit;
    if (left == entered) return;
    Tell(left, &IPointerHover::OnPointerExit, event);
    Tell(entered, &IPointerHover::OnPointerEnter, event);
}

void Pointer::PressOn(Finger& finger, const PointerEvent& event) {
    finger.down = true;
    finger.dragging = false;
    finger.pressedAt = event.screen;
    finger.pressed = finger.hovered;
    finger.downTarget = Nearest<IPointerDown>(finger.pressed);
    finger.upTarget = Nearest<IPointerUp>(finger.pressed);
    finger.clickTarget = Nearest<IPointerClick>(finger.pressed);
    finger.dragTarget = Nearest<IPointerDrag>(finger.pressed);
    Tell(finger.downTarget, &IPointerDown::OnPointerDown, event);
}

void Pointer::DragOn(Finger& finger, const PointerEvent& event) {
    if (!finger.dragTarget) return;
    float way = Distance(event.screen, finger.pressedAt) / View::PixelsPerUnit();
    bool clickToo = finger.clickTarget && !SameObject(finger.clickTarget, finger.dragTarget);
    if (clickToo && way < DragThreshold) return;
    if (clickToo) {
        // The click becomes a drag: the button is let go, so that lists of buttons scroll.
        Tell(finger.upTarget, &IPointerUp::OnPointerUp, event);
        finger.upTarget = {};
        finger.clickTarget = {};
    }
    if (!std::exchange(finger.dragging, true)) Tell(finger.dragTarget, &IPointerDrag::OnDragBegin, event);
    Tell(finger.dragTarget, &IPointerDrag::OnDrag, event);
}

void Pointer::ReleaseFrom(Finger& finger, const PointerEvent& event) {
    finger.down = false;
    Tell(finger.upTarget, &IPointerUp::OnPointerUp, event);
    if (std::exchange(finger.dragging, false)) Tell(finger.dragTarget, &IPointerDrag::OnDragEnd, event);
    if (finger.clickTarget && Nearest<IPointerClick>(finger.hovered) == finger.clickTarget)
        Tell(finger.clickTarget, &IPointerClick::OnPointerClick, event);
}

} // namespace Engine
