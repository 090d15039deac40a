/*
 * Lets an author place the build button and the confirm bubble of one room item. The setting panel
 * reports which item is picked; its art is then loaded and the test button is hung on it. A click
 * in the place field writes a new position into that item's art and saves the content. The
 * handlers share the current item, the mode and the bubble's offset, so a click acts on whatever
 * was picked last.
 */
#include "constructor/rooms/RenovationConstructor.h"

#include "constructor/rooms/PlaceField.h"
#include "constructor/rooms/RenovationSettingPanel.h"
#include "core/ElementAt.h"
#include "engine/data/Log.h"
#include "engine/ui/Keys.h"
#include "renovation/room/Room.h"

namespace Quillmere {

void RenovationConstructor::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RenovationConstructor, _hideAndShowSettingsButton,
           _hideAndShowSettingsButtonTitle, _renovationSettingPanel, _lockFon, _currentRoom, _testBuildButton,
           _testBuildButtonCanvasGroup, _testBuildButtonFrame, _testTaskConfirm, _placeField,
           invisibleItemColor, visibleItemColor);
}

void RenovationConstructor::OnStart() {
    UpdateUi();
    // This button may be absent; Escape does the same through OnFrame.
    if (_hideAndShowSettingsButton)
        _hideAndShowSettingsButton->clicked.Add(this, &RenovationConstructor::ClickOnShowHide);
    _placeField->Init({this, &RenovationConstructor::OnClick});
    _renovationSettingPanel->Init({this, &RenovationConstructor::OnSettingChanged},
                                  {this, &RenovationConstructor::OnModeChanged});
    LoadArt();
    _currentRoom->Host().SetActive(true);
}

// Only the item index chooses the art here. The home index goes to LoadRoom, which returns the
// same room for any number, and the room index is not passed on.
void RenovationConstructor::LoadArt() {
    LoadRoom(_currentHomeIndex)
        ->LoadArtForConstructor(*_renovationSettingPanel->CurrentContent(), _currentItemIndex,
                                invisibleItemColor, visibleItemColor, _currentVisualRoomItem);
}

void RenovationConstructor::UpdateUi() {
    _lockFon->SetActive(isShowedSettingPanel);
    if (isShowedSettingPanel)
        _renovationSettingPanel->Show();
    else
        _renovationSettingPanel->Hide();
    _hideAndShowSettingsButtonTitle->text = isShowedSettingPanel ? "-" : "+";
}

void RenovationConstructor::ClickOnShowHide() {
    isShowedSettingPanel = !isShowedSettingPanel;
    UpdateUi();
}

void RenovationConstructor::OnSettingChanged(int home, int room, int item) {
    _currentHomeIndex = home;
    _currentRoomIndex = room;
    _currentItemIndex = item;
    // Loading comes before the check below, because LoadArt is the one step here that can change
    // the shown item.
    LoadArt();
    if (!_currentVisualRoomItem) return;
    _testBuildButton->SetParent(_currentVisualRoomItem->ButtonPos());
    // Puts the button at the origin of its new parent, whatever its place under the former one.
    _testBuildButton->SetLocalPosition({});
    auto art = ElementAt(_renovationSettingPanel->CurrentContent()->Items(), item);
    // Without art at this index, or with art that does not use its offset, the bubble falls back
    // to zero and sits right on the button's frame.
    _currentTaskConfirmOffset = art && art->UseConfirmOffset() ? art->ConfirmOffset() : Vector2();
    UpdatePositionForTaksConfirm();
}

void RenovationConstructor::OnModeChanged(PlaceMode mode) {
    _currentPlaceMode = mode;
    bool isConfirm = mode == PlaceMode::Confirm;
    _testBuildButtonCanvasGroup->alpha = isConfirm ? 0.3f : 1;
    _testTaskConfirm->SetActive(isConfirm);
}

void RenovationConstructor::OnClick(Vector2 place) {
    const auto& content = _renovationSettingPanel->CurrentContent();
    auto art = ElementAt(content->Items(), _currentItemIndex);
    if (!art || !_currentVisualRoomItem) return;
    if (_currentPlaceMode == PlaceMode::Confirm) {
        // The bubble is kept relative to the frame: a click at (5, 3) with the frame at (2, 1)
        // stores (3, 2).
        _currentTaskConfirmOffset = place - _testBuildButtonFrame->WorldPosition();
        art->SetConfirmOffset(_currentTaskConfirmOffset);
    } else {
        auto button = _currentVisualRoomItem->ButtonPos();
        // The click is in world space but the art stores a local position, so the object is moved
        // first and its local position is read back.
        button->SetWorldPosition(place);
        art->SetSmartButtonPosition(button->LocalPosition());
    }
    Vector2 button = art->SmartPosition(), bubble = art->ConfirmOffset();
    Log::Info("smartPosition [{}, {}], _confirmOffset [{}, {}]", button.x, button.y, bubble.x, bubble.y);
    content->Save();
    // The bubble's place is worked out from the frame, so this comes after the button may have
    // moved.
    UpdatePositionForTaksConfirm();
}

void RenovationConstructor::UpdatePositionForTaksConfirm() {
    _testTaskConfirm->SetWorldPosition(_testBuildButtonFrame->WorldPosition() + _currentTaskConfirmOffset);
}

void RenovationConstructor::Step(int way) {
    auto& panel = *_renovationSettingPanel;
    // Shift is tested before Ctrl, so with both held the step changes the home.
    if (_isDownShift) return way < 0 ? panel.LoadPreviousHome() : panel.LoadNextHome();
    if (_isDownCtrl) return way < 0 ? panel.LoadPreviousRoom() : panel.LoadNextRoom();
    return way < 0 ? panel.LoadPreviousItem() : panel.LoadNextItem();
}

void RenovationConstructor::OnFrame() {
    // Keeps a key's state from one frame to the next: it turns true on the press and stays so
    // until the release. The modifiers are updated before the arrows are read, so Ctrl and Left
    // pressed in the same frame already change the room.
    auto hold = [](const char* key, bool& isDown) {
        if (Keys::Pressed(key)) isDown = true;
        if (Keys::Released(key)) isDown = false;
    };
    hold("Left Ctrl", _isDownCtrl);
    hold("Left Shift", _isDownShift);
    if (Keys::Pressed("Escape")) ClickOnShowHide();
    if (Keys::Pressed("Left")) Step(-1);
    if (Keys::Pressed("Right")) Step(1);
    if (Keys::Pressed("F1")) _renovationSettingPanel->ChangeMode();
}

} // namespace Quillmere
