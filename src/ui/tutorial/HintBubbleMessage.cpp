/*
 * Places, mirrors and animates the bubble. _state lets Show and Hide act only on a change, and
 * Initialize sets it back to hidden.
 */
#include "ui/tutorial/HintBubbleMessage.h"

namespace Quillmere {

void HintBubbleMessage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Bubble>(), HintBubbleMessage, _showDuration, _hideAfterTime, _bubbleText, _pinTransform,
           _bubbleTransform);
}

void HintBubbleMessage::Initialize(Vector2 position) {
    // Only the first call reads the scale: later the object may stand at the 0 set below, which
    // would then pass for its full size.
    if (!std::exchange(_isInitialized, true)) _startScale = Host().Scale();
    _state = State::Hided;
    Host().SetScale(0);
    SetPosition(position);
    // Mirror flips whatever is there, so it runs only on a change of side: x = -3 twice mirrors
    // once, and x = 2 then turns it back.
    if ((position.x < 0) != _isMirrored) Mirror();
}

void HintBubbleMessage::Mirror() {
    _isMirrored = !_isMirrored;
    for (const auto& part : {_bubbleTransform, _pinTransform})
        part->SetAnchoredPosition({-part->AnchoredPosition().x, part->AnchoredPosition().y});
    _pinTransform->SetScale({-_pinTransform->Scale().x, _pinTransform->Scale().y});
}

void HintBubbleMessage::Show(const std::string& text) {
    if (std::exchange(_state, State::Showed) == State::Showed) return;
    _bubbleText->text = text;
    Grow(_showDuration, _hideAfterTime).Ease(Easing::OutBack);
}

void HintBubbleMessage::Hide() {
    if (std::exchange(_state, State::Hided) == State::Showed) Shrink(_showDuration);
}

} // namespace Quillmere
