/*
 * Moves a sticker with the pointer, snaps it to a near line of the letter, and saves the line's
 * index when the drag ends.
 */
#include "constructor/letters/TestTornNoteKeyWord.h"

#include "story/journal/letters/SmartKeyWordsKit.h"

namespace Quillmere {

void TestTornNoteKeyWord::OnDragBegin(const PointerEvent& event) {
    // Taking the movement off leaves the point where the drag began. Adding this grip later keeps
    // the sticker from jumping to the pointer.
    _grip = Host().WorldPosition() - (event.world - event.moved);
}

void TestTornNoteKeyWord::OnDrag(const PointerEvent& event) {
    if (!_targetKit->ItneractableForTest()) return;
    // The helper has to move first, because its local position is read back next.
    _targetKit->SetFilterHelperPosition(event.world + _grip);
    Vector2 place = _targetKit->GetLocalFilterHelperPosition();
    auto line = _targetKit->GetFixedStikerPositionY(place);
    // Only y snaps: at a distance of 149 the line's y is used, at 150 the sticker's own.
    Host().SetLocalPosition({place.x, line.distance < SnapDistance ? line.y : place.y});
}

void TestTornNoteKeyWord::OnDragEnd(const PointerEvent&) {
    if (!_targetKit->ItneractableForTest()) return;
    _targetKit->Save(*this, Index(), _targetKit->GetFixedStikerPositionY(Host().LocalPosition()).index);
}

} // namespace Quillmere
