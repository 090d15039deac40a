/*
 * Keeps a switch and its two marks in step. Taps and callers go through SetValue, which updates
 * state and marks before it raises the event, so listeners find both already changed.
 */
#include "engine/ui/Toggle.h"

#include "engine/data/Fields.h"
#include "engine/ui/CanvasGroup.h"

namespace Engine {

void Toggle::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), Toggle, isOn, interactable, onMark, offMark);
}

void Toggle::SetValue(bool on) {
    if (on == isOn) return;
    isOn = on;
    ShowMarks();
    changed.Raise(on);
}

void Toggle::OnPointerClick(const PointerEvent&) {
    if (interactable && CanvasGroup::Allows(Host())) SetValue(!isOn);
}

void Toggle::ShowMarks() {
    if (onMark) onMark->SetActive(isOn);
    if (offMark) offMark->SetActive(!isOn);
}

} // namespace Engine
