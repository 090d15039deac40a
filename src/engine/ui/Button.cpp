/*
 * Pointer events only set flags and pass taps on to Click, while OnFrame moves the press towards
 * what the flags say and Shape draws it. Click checks again whether it may, so a call from code
 * obeys the same rules as a tap.
 */
#include "engine/ui/Button.h"

#include "engine/async/Clock.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"

namespace Engine {

void Button::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("interactable", &Button::interactable)
        .Field("pressedScale", &Button::pressedScale);
}

bool Button::CanClick() const { return interactable && IsRunning() && CanvasGroup::Allows(Host()); }

void Button::Click() {
    if (!CanClick()) return;
    accompanied.Raise();
    clicked.Raise();
}

void Button::OnPointerDown(const PointerEvent&) { _pressed = CanClick(); }
void Button::OnPointerUp(const PointerEvent&) { _pressed = false; }
void Button::OnPointerClick(const PointerEvent&) { Click(); }
void Button::OnPointerEnter(const PointerEvent&) { _over = true; }
void Button::OnPointerExit(const PointerEvent&) { _over = false; }

void Button::Shape(DrawContext& context) {
    if (context.forTouches || _press <= 0) return;
    float scale = Lerp(1, pressedScale, _press);
    // The shift keeps the centre where it is: at 50 with scale 0.94 it moves by 3, and 47 + 3 is
    // 50 again.
    context.toWorld =
        context.toWorld * Matrix::Place(Host().LocalRect().Centre() * (1 - scale), 0, {scale, scale});
}

void Button::OnFrame() {
    // The image is written only on a change, so a grey set on it by others stays until then.
    if (_grey != !interactable) {
        _grey = !interactable;
        if (auto image = Get<Image>()) image->grey = _grey;
    }
    // Sliding off lets it spring back, yet _pressed stays, so sliding on again presses it anew.
    float target = _pressed && _over ? 1 : 0;
    if (_press == target) return;
    // Down at once, back up softly.
    float rate = target > _press ? 30.0f : 14.0f;
    // The cap of 1 keeps a long frame from overshooting. The approach slows near its end, so the
    // last hundredth is jumped.
    _press = Lerp(_press, target, std::min(Clock::RealDelta() * rate, 1.0f));
    if (std::abs(_press - target) < 0.01f) _press = target;
}

void Button::OnDisable() {
    _pressed = _over = false;
    _press = 0;
}

} // namespace Engine
