/*
 * Keeps the picked home, room and item together with the place mode, and reports changes to the
 * callbacks given to Init. The step methods all pass through GoTo, which accepts or refuses the
 * three indices as a whole, and then ChangeSetting writes the titles and reports. The mode takes a
 * path of its own through ChangeMode and ChangeModeSetting.
 */
#include "constructor/rooms/RenovationSettingPanel.h"

#include "renovation/RoomContentConfig.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

void RenovationSettingPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RenovationSettingPanel, _previousHomeButton, _nextHomeButton,
           _previousRoomButton, _nextRoomButton, _previousItemButton, _nextItemButton, _changeModeButton,
           _homeTitle, _roomTitle, _itemTitle, _currentModeTitle, _maxHomeIndex, _maxRoomIndex, _maxItemIndex,
           _currentRoomContent);
}

void RenovationSettingPanel::Init(Callback<int, int, int> settingChanged, Callback<PlaceMode> modeChanged) {
    onSettingChanged = std::move(settingChanged);
    onModeChanged = std::move(modeChanged);
}

void RenovationSettingPanel::OnStart() {
    _previousHomeButton->clicked.Add(this, &RenovationSettingPanel::LoadPreviousHome);
    _nextHomeButton->clicked.Add(this, &RenovationSettingPanel::LoadNextHome);
    _previousRoomButton->clicked.Add(this, &RenovationSettingPanel::LoadPreviousRoom);
    _nextRoomButton->clicked.Add(this, &RenovationSettingPanel::LoadNextRoom);
    _previousItemButton->clicked.Add(this, &RenovationSettingPanel::LoadPreviousItem);
    _nextItemButton->clicked.Add(this, &RenovationSettingPanel::LoadNextItem);
    _changeModeButton->clicked.Add(this, &RenovationSettingPanel::ChangeMode);
    // Both calls report the starting state, so the titles and the listener need no first click to
    // agree.
    ChangeSetting();
    ChangeModeSetting();
}

// A room may hold fewer items than are counted.
int RenovationSettingPanel::ItemsCount() const {
    // With 10 counted and 7 held the result is 7, which keeps the item index inside the content.
    return std::min(_maxItemIndex, static_cast<int>(_currentRoomContent->Items().size()));
}

void RenovationSettingPanel::GoTo(int home, int room, int item) {
    auto isIn = [](int index, int count) { return index >= 0 && index < count; };
    // Counts are exclusive: with 12 homes, index 11 is the last and 12 is refused. A refusal
    // changes and reports nothing. Content without items gives a count of 0, so even item 0 is
    // refused and no step to a home or room succeeds.
    if (!isIn(home, _maxHomeIndex) || !isIn(room, _maxRoomIndex) || !isIn(item, ItemsCount())) return;
    _homeIndex = home;
    _roomIndex = room;
    _itemIndex = item;
    ChangeSetting();
}

void RenovationSettingPanel::ChangeSetting() {
    // Indices start at 0 but the titles count from 1, so index 0 is shown as 1.
    _homeTitle->text = fmt::format("Дом {}", _homeIndex + 1);
    _roomTitle->text = fmt::format("Комната {}", _roomIndex + 1);
    _itemTitle->text = fmt::format("Предмет {}", _itemIndex + 1);
    onSettingChanged(_homeIndex, _roomIndex, _itemIndex);
}

void RenovationSettingPanel::ChangeMode() {
    _currentPlaceMode = _currentPlaceMode == PlaceMode::Task ? PlaceMode::Confirm : PlaceMode::Task;
    ChangeModeSetting();
}

void RenovationSettingPanel::ChangeModeSetting() {
    _currentModeTitle->text =
        _currentPlaceMode == PlaceMode::Confirm ? "Панель подтверждения" : "Кнопка действия";
    onModeChanged(_currentPlaceMode);
}

} // namespace Quillmere
