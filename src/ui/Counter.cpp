/*
 * Puts a number or a text into a label and switches the host object on and off to match the
 * number.
 */
#include "ui/Counter.h"

namespace Quillmere {

void Counter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), Counter, counterText, isActive)
        .Field("deactivateCounterByZero", &Counter::DeactivateCounterByZero);
}

void Counter::SetValue(int value) {
    SetValue(std::to_string(value));
    if (value != 0 && !isActive) SetActive(true);
    // Without the flag, a counter that is on stays on and reads 0.
    if (value == 0 && DeactivateCounterByZero) SetActive(false);
}

void Counter::SetValue(const std::string& value) {
    if (counterText) counterText->text = value;
}

void Counter::SetActive(bool active) {
    isActive = active;
    Host().SetActive(active);
}

} // namespace Quillmere
