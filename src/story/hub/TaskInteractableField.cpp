/*
 * Lets the player drag an icon from its start to its end place and reports when it is dropped
 * there. A press starts the drag, OnDrag only notes the pointer, and OnFrame moves and scales the
 * icon. The release either completes the task or marks the icon to fly back, which the next frame
 * does through ResetField.
 */
#include "story/hub/TaskInteractableField.h"

#include "core/sound/SoundManager.h"

#include <cmath>

namespace Quillmere {

void TaskInteractableField::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TaskInteractableField, _effectObject);
}

void TaskInteractableField::Init(Ref<Object> startPos, Ref<Object> endPos, Action completeAction) {
    _startPos = std::move(startPos);
    _endPos = std::move(endPos);
    _completeAction = std::move(completeAction);
}

void TaskInteractableField::ResetField() {
    _state = State::Wait;
    Host().SetScale(1);
    if (_startPos)
        Host().SetLocalPosition(_startPos->LocalPosition()); // its neighbour; both are still folded
}

void TaskInteractableField::PlayRotateIcon() {
    if (auto anim = Get<Animator>()) anim->Play(_ROTATE_ICON);
}

float TaskInteractableField::DistanceToEnd() const {
    Vector2 way = _endPos->WorldPosition() - Host().WorldPosition();
    return std::hypot(way.x, way.y);
}

bool TaskInteractableField::IsAtEnd(Vector2 place) const {
    Vector2 way = _endPos->WorldPosition() - place;
    return std::abs(way.x) + std::abs(way.y) < MIN_DISTANCE_FOR_COMPLETE;
}

// While the bubble unfolds, both places are one: a second tap on its button confirms nothing.
void TaskInteractableField::OnPointerDown(const PointerEvent& event) {
    if (_state == State::Complete || IsAtEnd(Host().WorldPosition())) return;
    _state = State::Drag;
    _pointer = event.world;
    // Keeps the icon from jumping under the finger: with the icon at 2.0 and the touch at 2.2, it
    // stays 0.2 to the left.
    _tapOffset = Host().WorldPosition() - _pointer;
    if (_effectObject) _effectObject->SetActive(true);
    startDistance = DistanceToEnd();
    SoundManager::PlayEffect(ClipType::Click);
}

void TaskInteractableField::OnFrame() {
    if (_state == State::FlyBack) return ResetField();
    if (_state != State::Drag) return;
    Host().SetWorldPosition(_pointer + _tapOffset);
    // Grows by 0.3 for each unit nearer to the end than at the press; drawn away from it, the icon
    // keeps its size of 1.
    Host().SetScale(1 + (FINAL_SCALE - 1) * std::max(startDistance - DistanceToEnd(), 0.0f));
}

void TaskInteractableField::OnPointerUp(const PointerEvent&) {
    if (_state != State::Drag) return;
    if (_effectObject) _effectObject->SetActive(false);
    // Judged by the latest pointer, as the icon itself only follows once a frame and may lag
    // behind.
    if (!IsAtEnd(_pointer + _tapOffset)) {
        _state = State::FlyBack;
        return;
    }
    Host().SetWorldPosition(_pointer + _tapOffset);
    SoundManager::PlayEffect(ClipType::DropToProgressbar);
    // Set before the action runs, so that the container already sees the task as accepted and
    // refuses an abort.
    _state = State::Complete;
    _completeAction();
}

} // namespace Quillmere
