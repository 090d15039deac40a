/*
 * Builds the label from translated words and the minutes, and passes a tap on as Clicked.
 */
#include "ui/spare/SkipButton.h"

#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void SkipButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SkipButton, _skipTimeLabel, _button);
}

void SkipButton::SetSkipTime(int minutes) {
    _skipTimeLabel->text =
        fmt::format("{} {} {}", Localization::Translate(SKIP_KEY), minutes, Localization::Translate(MIN_KEY));
}

void SkipButton::OnClicked() {
    // Locked before the event goes out, so further taps raise nothing until the button is
    // unlocked.
    _button->interactable = false;
    Clicked.Raise();
}

} // namespace Quillmere
