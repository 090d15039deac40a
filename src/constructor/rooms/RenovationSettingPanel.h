#pragma once

#include "constructor/rooms/RenovationConstructor.h"

namespace Quillmere {

class RoomContentConfig;

// Picks the item of a room, and what a click places. Homes and rooms are only counted: the pictures are
// always those of the content that the scene names.
class RenovationSettingPanel : public Component {
public:
    using PlaceMode = RenovationConstructor::PlaceMode;

    static void Describe(TypeBuilder& type);
    void Init(Callback<int, int, int> settingChanged, Callback<PlaceMode> modeChanged);
    void Show() { Host().SetActive(true); }
    void Hide() { Host().SetActive(false); }

    void LoadPreviousHome() { GoTo(_homeIndex - 1, 0, 0); }
    void LoadNextHome() { GoTo(_homeIndex + 1, 0, 0); }
    void LoadPreviousRoom() { GoTo(_homeIndex, _roomIndex - 1, 0); }
    void LoadNextRoom() { GoTo(_homeIndex, _roomIndex + 1, 0); }
    void LoadPreviousItem() { GoTo(_homeIndex, _roomIndex, _itemIndex - 1); }
    void LoadNextItem() { GoTo(_homeIndex, _roomIndex, _itemIndex + 1); }
    void ChangeMode();
    void ChangeSetting();
    void ChangeModeSetting();
    const Shared<RoomContentConfig>& CurrentContent() const { return _currentRoomContent; }

protected:
    void OnStart() override;

private:
    void GoTo(int home, int room, int item); // not beyond the ends
    int ItemsCount() const;

    Ref<Button> _previousHomeButton, _nextHomeButton, _previousRoomButton, _nextRoomButton,
        _previousItemButton, _nextItemButton, _changeModeButton;
    Ref<Text> _homeTitle, _roomTitle, _itemTitle, _currentModeTitle;
    int _homeIndex = 0, _roomIndex = 0, _itemIndex = 0;
    int _maxHomeIndex = 12, _maxRoomIndex = 3, _maxItemIndex = 10; // how many there are
    Shared<RoomContentConfig> _currentRoomContent;
    Callback<int, int, int> onSettingChanged;
    Callback<PlaceMode> onModeChanged;
    PlaceMode _currentPlaceMode{};
};

} // namespace Quillmere
