/*
 * Lets a finger drag the object, and fades it out and switches it off when the release is far
 * enough from the press. Init puts it back and stores the callbacks, but input stays shut until
 * SetClickAvailable opens it. The touch callback runs on a press, the start callback before the
 * fade and the last one after it.
 */
#include "minigames/raise/GameRaiseObject.h"

#include "engine/animation/Tween.h"
#include "engine/data/Log.h"

namespace Quillmere {

void GameRaiseObject::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameRaiseObject, _canvasGroup, _minDistance, _hideTime,
           _autoUpdateSiblingIndex);
}

void GameRaiseObject::Init(Action touchAction, Action startRaiseAction, Action raiseObjectComplete) {
    Host().SetLocalPosition(_resetPosition);
    Host().SetScale(1);
    Host().SetActive(true);
    if (_canvasGroup) _canvasGroup->alpha = 1;
    _touchAction = std::move(touchAction);
    _startRaiseAction = std::move(startRaiseAction);
    _raiseObjectAction = std::move(raiseObjectComplete);
    _isCanSelecting = false;
}

void GameRaiseObject::OnPointerDown(const PointerEvent& event) {
    if (!_isCanSelecting) return;
    _touchAction();
    UpdateSelected(event.world);
    if (_autoUpdateSiblingIndex) Host().SetAsLastSibling();
}

void GameRaiseObject::OnDrag(const PointerEvent& event) {
    if (_isCanSelecting) UpdateSelected(event.world);
}

void GameRaiseObject::UpdateSelected(Vector2 finger) {
    if (_selectState == SelectState::None) {
        _startPosition = finger;
        // Keeps the gap between object and finger, so the object does not jump on a press. An
        // object at x 5 pressed at 4 has an offset of 1, and a finger at 6 asks for 7.
        _tapOffset = Host().WorldPosition() - finger;
        _selectState = SelectState::Selecting;
    }
    Host().SetWorldPosition(PlaceFor(finger + _tapOffset));
}

void GameRaiseObject::OnPointerUp(const PointerEvent& event) {
    if (!_isCanSelecting || _selectState == SelectState::None) return;
    float distance = Distance(_startPosition, event.world);
    Log::Info("distance = {}", distance);
    _selectState = SelectState::None;
    // Only press and release count, not the way between them. Below the minimum the object stays
    // where it was dropped and can be taken again.
    if (distance < _minDistance) return;
    _isCanSelecting = false;
    Log::Info("Complete!");
    PlayAnimationHide();
}

Task<> GameRaiseObject::PlayAnimationHide() {
    _startRaiseAction();
    if (_canvasGroup) co_await Tween::Fade(_canvasGroup, 0, _hideTime);
    _raiseObjectAction();
    Host().SetActive(false);
}

} // namespace Quillmere
