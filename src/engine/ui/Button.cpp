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

bool Button::CanClick() const {
    if (!interactable || !IsRunning()) return false;
    for (Ref<Object> object = &Host(); object; object = object->Parent())
        if (auto group = object->Get<CanvasGroup>(); group && !group->interactable) return false;
    return true;
}

void Button::Click() {
    if (CanClick()) clicked.Raise();
}

void Button::OnPointerDown(const PointerEvent&) { _pressed = CanClick(); }
void Button::OnPointerUp(const PointerEvent&) { _pressed = false; }
void Button::OnPointerClick(const PointerEvent&) { Click(); }
void Button::OnPointerEnter(const PointerEvent&) { _over = true; }
void Button::OnPointerExit(const PointerEvent&) { _over = false; }

void Button::OnFrame() {
    if (auto image = Get<Image>()) image->grey = !interactable;
    float target = _pressed && _over ? 1 : 0;
    if (_press == target) return;
    // Down at once, back up softly.
    float rate = target > _press ? 30.0f : 14.0f;
    float press = Lerp(_press, target, std::min(Clock::RealDelta() * rate, 1.0f));
    ShowPress(std::abs(press - target) < 0.01f ? target : press);
}

// The scale is changed by a factor, so that it stays free for animations.
void Button::ShowPress(float press) {
    float before = Lerp(1, pressedScale, _press), now = Lerp(1, pressedScale, press);
    Host().SetScale(Host().Scale() * (now / before));
    _press = press;
}

void Button::OnDisable() {
    _pressed = _over = false;
    ShowPress(0);
}

} // namespace Engine
