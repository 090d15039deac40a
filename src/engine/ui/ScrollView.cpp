/*
 * Scrolls by shifting the anchored position of the content, whose lower left corner is measured
 * against the range where it may stand. Drag events move it at once and add up their steps;
 * OnFrame turns the sum into a speed, which Glide wears down once the drag is over. Listeners are
 * told from OnFrame and not from SetPosition, so several moves between two frames reach them as
 * one.
 */
#include "engine/ui/ScrollView.h"

#include "engine/async/Clock.h"

#include <algorithm>
#include <cmath>

namespace Engine {

void ScrollView::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("content", &ScrollView::content)
        .Field("horizontal", &ScrollView::horizontal)
        .Field("vertical", &ScrollView::vertical);
}

Vector2 ScrollView::Corner() const {
    return content->LocalPosition() + content->LocalRect().min * content->Scale();
}

// Content that is shorter than the view stays at the left and at the top.
Rect ScrollView::Room() const {
    // In a view from 0 to 400 in height, a content 1000 high may have its corner from -600, which
    // shows its top, to 0, which shows its bottom.
    Rect view = Host().LocalRect();
    Vector2 far = view.max - content->Size() * content->Scale();
    return {{std::min(far.x, view.min.x), far.y}, {view.min.x, std::max(far.y, view.min.y)}};
}

Vector2 ScrollView::Beyond() const {
    Rect room = Room();
    Vector2 corner = Corner();
    // An axis that is switched off counts as inside, so nothing pulls the content along it.
    return {horizontal ? corner.x - std::clamp(corner.x, room.min.x, room.max.x) : 0,
            vertical ? corner.y - std::clamp(corner.y, room.min.y, room.max.y) : 0};
}

Vector2 ScrollView::Position() const {
    if (!content) return {};
    Rect room = Room();
    Vector2 way = room.max - Corner(), whole = room.Size();
    return {whole.x > 0 ? way.x / whole.x : 0, whole.y > 0 ? way.y / whole.y : 0};
}

void ScrollView::SetPosition(Vector2 position) {
    if (!content) return;
    StopGliding();
    Rect room = Room();
    MoveBy(room.max - room.Size() * position - Corner());
}

void ScrollView::MoveBy(Vector2 way) {
    Vector2 allowed{horizontal ? way.x : 0, vertical ? way.y : 0};
    if (allowed != Vector2{}) content->SetAnchoredPosition(content->AnchoredPosition() + allowed);
}

void ScrollView::OnDragBegin(const PointerEvent&) {
    _dragging = true;
    _moved = {};
}

void ScrollView::OnDrag(const PointerEvent& event) {
    if (!content) return;
    // The difference of two converted points drops the view's place and keeps its scale.
    Vector2 way = Host().ToLocal(event.world) - Host().ToLocal(event.world - event.moved);
    Vector2 beyond = Beyond();
    // The further it is beyond its end, the less it follows.
    auto follow = [](float step, float outside) {
        // At 80 units outside a step of 10 moves it by 5, while steps back inside count in full.
        return step * outside > 0 ? step / (1 + std::abs(outside) / 80) : step;
    };
    way = {follow(way.x, beyond.x), follow(way.y, beyond.y)};
    _moved += way;
    MoveBy(way);
}

void ScrollView::OnFrame() {
    float delta = Clock::RealDelta();
    if (!content || delta <= 0) return;
    if (_dragging)
        _speed = Lerp(_speed, std::exchange(_moved, {}) / delta, 0.4f);
    else
        Glide(delta);
    if (Vector2 position = Position(); position != _told) scrolled.Raise(_told = position);
}

// Speed wears off, beyond an end at once, and from there the content comes back.
void ScrollView::Glide(float delta) {
    MoveBy(_speed * delta);
    Vector2 beyond = Beyond();
    auto slow = [delta](float speed, float outside) {
        return speed * std::exp((speed * outside > 0 ? -20.0f : -3.0f) * delta);
    };
    _speed = {slow(_speed.x, beyond.x), slow(_speed.y, beyond.y)};
    if (_speed.Length() < 1) _speed = {};
    // At 60 frames a second each frame takes back a fifth of the overshoot; the last half unit
    // goes at once, as shares alone would never quite arrive.
    if (beyond != Vector2{}) MoveBy(beyond.Length() < 0.5f ? -beyond : -beyond * std::min(delta * 12, 1.0f));
}

void ScrollView::OnDisable() {
    _dragging = false;
    StopGliding();
}

} // namespace Engine
