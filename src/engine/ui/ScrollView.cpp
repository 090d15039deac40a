#include "engine/ui/ScrollView.h"

#include "engine/async/Clock.h"

#include <algorithm>
#include <cmath>

namespace Engine {

namespace {

struct Range {
    float low, high; // of the content's lower edge, within the view
};

Range RangeOf(float viewMin, float viewMax, float size) {
    float room = viewMax - viewMin;
    // Shorter content stays at the top, which is also its left.
    return size <= room ? Range{viewMax - size, viewMax - size} : Range{viewMax - size, viewMin};
}

float Outside(float value, Range range) {
    return value < range.low ? value - range.low : value > range.high ? value - range.high : 0;
}

} // namespace

void ScrollView::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("content", &ScrollView::content)
        .Field("horizontal", &ScrollView::horizontal)
        .Field("vertical", &ScrollView::vertical);
}

static Rect ContentArea(const Object& content) {
    Rect area = content.LocalRect();
    Vector2 place = content.LocalPosition(), scale = content.Scale();
    return {place + area.min * scale, place + area.max * scale};
}

Vector2 ScrollView::Beyond() const {
    Rect view = Host().LocalRect(), area = ContentArea(*content);
    return {horizontal ? Outside(area.min.x, RangeOf(view.min.x, view.max.x, area.Size().x)) : 0,
            vertical ? Outside(area.min.y, RangeOf(view.min.y, view.max.y, area.Size().y)) : 0};
}

Vector2 ScrollView::Position() const {
    if (!content) return {};
    Rect view = Host().LocalRect(), area = ContentArea(*content);
    auto part = [](float value, Range range) {
        return range.high > range.low ? (range.high - value) / (range.high - range.low) : 0;
    };
    return {part(area.min.x, RangeOf(view.min.x, view.max.x, area.Size().x)),
            part(area.min.y, RangeOf(view.min.y, view.max.y, area.Size().y))};
}

void ScrollView::SetPosition(Vector2 position) {
    if (!content) return;
    StopGliding();
    Rect view = Host().LocalRect(), area = ContentArea(*content);
    auto way = [](float value, Range range, float part) {
        return range.high - (range.high - range.low) * part - value;
    };
    MoveBy({way(area.min.x, RangeOf(view.min.x, view.max.x, area.Size().x), position.x),
            way(area.min.y, RangeOf(view.min.y, view.max.y, area.Size().y), position.y)});
}

void ScrollView::MoveBy(Vector2 way) {
    Vector2 allowed{horizontal ? way.x : 0, vertical ? way.y : 0};
    if (allowed == Vector2{}) return;
    content->SetAnchoredPosition(content->AnchoredPosition() + allowed);
    scrolled.Raise();
}

void ScrollView::OnDrag(const PointerEvent& event) {
    if (!content) return;
    Vector2 way = Host().ToLocal(event.world) - Host().ToLocal(event.world - event.moved);
    Vector2 beyond = Beyond();
    // The further it is beyond its end, the less it follows.
    auto follow = [](float step, float outside) {
        return step * outside > 0 ? step / (1 + std::abs(outside) / 80) : step;
    };
    way = {follow(way.x, beyond.x), follow(way.y, beyond.y)};
    _moved += way;
    MoveBy(way);
}

void ScrollView::OnFrame() {
    float delta = Clock::RealDelta();
    if (!content || delta <= 0) return;
    if (_dragging) {
        _speed = Lerp(_speed, _moved / delta, 0.4f);
        _moved = {};
        return;
    }
    MoveBy(_speed * delta);
    _speed = _speed * std::pow(0.05f, delta);
    Vector2 beyond = Beyond();
    if (beyond.x != 0) _speed.x = 0;
    if (beyond.y != 0) _speed.y = 0;
    if (beyond == Vector2{}) return;
    Vector2 back = beyond.Length() < 0.5f ? beyond : beyond * std::min(delta * 12, 1.0f);
    MoveBy(-back);
}

void ScrollView::OnDisable() {
    _dragging = false;
    StopGliding();
}

} // namespace Engine
