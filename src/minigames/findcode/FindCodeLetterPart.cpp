/*
 * Lets a piece be dragged until it is near its parent's origin, then snaps it there and calls the
 * completion action. The press stores the finger's offset for the drags, and _isComplete shuts out
 * presses and drags from then on.
 */
#include "minigames/findcode/FindCodeLetterPart.h"

namespace Quillmere {

void FindCodeLetterPart::Init(const std::string& symbol, Shared<Sprite> sprite, Action completeAction) {
    _letterText->text = symbol;
    _img->sprite = std::move(sprite);
    _completeAction = std::move(completeAction);
}

void FindCodeLetterPart::OnPointerDown(const PointerEvent& event) {
    if (_isComplete) return;
    _startOffset = event.world - Host().WorldPosition();
    // Puts the held piece in front of its siblings.
    Host().SetAsLastSibling();
}

void FindCodeLetterPart::OnDrag(const PointerEvent& event) {
    if (_isComplete) return;
    Host().SetWorldPosition(event.world - _startOffset);
    Vector2 place = Host().LocalPosition();
    // Both axes have to be inside the limit: with 30, (29, -29) snaps and (30, 0) does not.
    if (std::abs(place.x) >= _distanceToComplete || std::abs(place.y) >= _distanceToComplete) return;
    Host().SetLocalPosition({});
    Complete();
}

void FindCodeLetterPart::Complete() {
    _isComplete = true;
    _completeAction();
}

} // namespace Quillmere
