/*
 * Fills a bubble with a translated text and grows or shrinks it, with the timing left to the base
 * class.
 */
#include "ui/FailBubble.h"

#include "engine/platform/Localization.h"

#include <stdexcept>

namespace Quillmere {

void FailBubble::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Bubble>(), FailBubble, _descriptionText, _scaleDuration, _awaitBeforeHideDuration);
}

FailBubble& FailBubble::SetText(const std::string& textKey) {
    if (textKey.empty()) throw std::invalid_argument("SetText get null value");
    _descriptionText->text = Localization::Translate(textKey);
    return *this;
}

Task<> FailBubble::ShowAsync() { co_await Grow(_scaleDuration, _awaitBeforeHideDuration); }

void FailBubble::ShowInstantly() {
    // The growing time left out is added to the wait, 0.2 + 2 = 2.2 by default.
    Grow(0, _scaleDuration + _awaitBeforeHideDuration);
    Host().SetScale(_startScale);
}

Task<> FailBubble::HideAsync() { co_await Shrink(_scaleDuration); }

} // namespace Quillmere
