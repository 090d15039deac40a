/*
 * Lets the player take a piece, carry it and drop it, and snaps it in once it is near the origin
 * of its parent. PutInto must come first, as it sets that parent and opens the piece to touches.
 */
#include "minigames/puzzle/PuzzlePart.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"

#include <algorithm>

namespace Quillmere {

void PuzzlePart::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Pointer>(), PuzzlePart, _distanceToComplete, _tutorPos);
}

void PuzzlePart::InitActions(Action downAction, Action upAction, Action completeAction) {
    _partDownAction = std::move(downAction);
    _partUpAction = std::move(upAction);
    _completeAction = std::move(completeAction);
}

void PuzzlePart::OnCreate() {
    _startScale = Host().Scale().x;
    InitPointer({this, &PuzzlePart::Take}, {this, &PuzzlePart::Carry}, {this, &PuzzlePart::LetGo});
}

void PuzzlePart::PutInto(const Ref<Object>& frame) {
    Host().SetParent(frame);
    _isInFrame = true;
}

void PuzzlePart::Take(PointerEvent event) {
    if (_isComplete) return;
    _partDownAction();
    // Measured only at the first take, so the scale depends on the same distance however often the
    // piece is put down.
    if (std::exchange(_isFirstDown, false)) _distanceFroScalation = std::abs(Host().LocalPosition().y);
    SoundManager::PlayEffect(ClipType::Click);
    _startOffset = event.world - Host().WorldPosition();
    Host().SetAsLastSibling();
}

// It grows to its full size on the way to its place.
void PuzzlePart::Carry(PointerEvent event) {
    if (_isComplete) return;
    Host().SetWorldPosition(event.world - _startOffset);
    Vector2 place = Host().LocalPosition();
    float away = std::abs(place.y);
    // Taken first at 600 with a scale of 0.5, the piece has 0.75 at 300. A first distance of 0
    // always picks the start scale, so nothing is divided by zero.
    Host().SetScale(away >= _distanceFroScalation ? _startScale
                                                  : Lerp(1, _startScale, away / _distanceFroScalation));
    if (std::abs(place.x) < _distanceToComplete && away < _distanceToComplete) Complete();
}

void PuzzlePart::LetGo(PointerEvent) {
    _partUpAction();
    // The middle of the piece is kept in bounds, not its pivot: a middle at x 3.1 is held at 2.5,
    // and the piece moves by -0.6.
    Vector2 middle = Host().ToWorld(Host().LocalRect().Centre());
    Vector2 held{std::clamp(middle.x, -MAX_POS_X, MAX_POS_X), std::clamp(middle.y, -MAX_POS_Y, MAX_POS_Y)};
    Host().SetWorldPosition(Host().WorldPosition() + held - middle);
}

Task<> PuzzlePart::Complete() {
    // Set before the flight, so that Take and Carry leave the piece alone from now on. The action
    // follows only after landing, so a win finds the last piece in place.
    _isComplete = true;
    constexpr float time = 0.2f;
    Tween::Scale(&Host(), {1, 1}, time);
    co_await Tween::MoveLocal(&Host(), {}, time);
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    Host().SetSiblingIndex(0); // below all that can still be taken
    _completeAction();
}

} // namespace Quillmere
