/*
 * Runs a button that can be chosen, is in one of three states and shows either a preview or a
 * lock. A click moves it to Focus and calls the stored action.
 */
#include "story/journal/EventButton.h"

namespace Quillmere {

using State = ButtonState;

void EventButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), EventButton, _defaultButtonBackground, _selectedButtonBackground,
           _previewIconImage, _button, _buttonImage, _previewImage, _previewLockImage);
}

void EventButton::AddListener(Action clickAction) {
    _clickAction = std::move(clickAction);
    _button->clicked.Add(this, &EventButton::OnButtonClicked);
}

// A focused button ignores further clicks until SetState takes the focus away. The state changes
// before the action runs, so the action already sees Focus.
void EventButton::OnButtonClicked() {
    if (_buttonState == State::Focus) return;
    SetState(State::Focus);
    _clickAction();
}

void EventButton::SetState(State buttonState) {
    _buttonState = buttonState;
    _button->interactable = buttonState != State::Blocked;
    // Blocked keeps the background that was there before.
    if (buttonState != State::Blocked)
        _buttonImage->sprite =
            buttonState == State::Focus ? _selectedButtonBackground : _defaultButtonBackground;
}

void EventButton::ShowPreview(bool isReached) {
    _previewImage->SetActive(isReached);
    _previewLockImage->SetActive(!isReached);
    SetState(State::Defocus);
}

void EventButton::EnablePreviewImage(const Shared<Sprite>& preview) {
    ShowPreview(true);
    _previewIconImage->sprite = preview;
}

} // namespace Quillmere
