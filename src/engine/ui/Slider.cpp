/*
 * Turns the place of a touch along the host's width into a value between the bounds, and shows
 * that value through the anchors of the fill and the handle. Touches and callers meet in SetValue,
 * which raises the event; a value written straight into the field is shown with the next frame but
 * raises nothing.
 */
#include "engine/ui/Slider.h"

#include "engine/ui/CanvasGroup.h"

#include <algorithm>
#include <cmath>

namespace Engine {

void Slider::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("value", &Slider::value)
        .Field("min", &Slider::min)
        .Field("max", &Slider::max)
        .Field("interactable", &Slider::interactable)
        .Field("whole", &Slider::whole)
        .Field("fill", &Slider::fill)
        .Field("handle", &Slider::handle);
}

void Slider::SetValue(float newValue) {
    // The upper bound is never below the lower one, as std::clamp requires.
    newValue = std::clamp(whole ? std::round(newValue) : newValue, min, std::max(min, max));
    if (newValue == value) return;
    value = newValue;
    ShowValue();
    changed.Raise(value);
}

void Slider::MoveTo(const PointerEvent& event) {
    if (!CanvasGroup::Allows(Host())) return;
    Rect area = Host().LocalRect();
    // On a track from -100 to 100 a touch at 50 gives 0.75; the least width of 1 avoids dividing
    // by zero.
    float part = (Host().ToLocal(event.world).x - area.min.x) / std::max(area.Size().x, 1.0f);
    SetValue(min + (max - min) * std::clamp(part, 0.0f, 1.0f));
}

void Slider::ShowValue() {
    float part = std::clamp(Part(), 0.0f, 1.0f);
    if (fill) {
        // In a track of 200 by 20 a part of 0.03 is shown as 0.1, but 0 stays empty.
        Vector2 room = fill->Parent() ? fill->Parent()->Size() : Vector2{};
        // What is begun is at least as wide as it is high: its ends are round.
        float shown = part > 0 && room.x > room.y ? std::max(part, room.y / room.x) : part;
        fill->SetAnchors(fill->AnchorMin(), {shown, fill->AnchorMax().y});
    }
    if (handle) handle->SetAnchors({part, handle->AnchorMin().y}, {part, handle->AnchorMax().y});
}

} // namespace Engine
