#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class PlaceField;
class RenovationSettingPanel;
class Room;
class VisualRoomItem;

// Shows one item of a room. A click puts its build button there, or the bubble that confirms the task.
class RenovationConstructor : public Component {
public:
    enum class PlaceMode { Task, Confirm };

    static void Describe(TypeBuilder& type);
    void UpdateUi();
    void ClickOnShowHide();
    void UpdatePositionForTaksConfirm();
    Ref<Room> LoadRoom(int) const { return _currentRoom; } // the scene has one for all houses

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    void LoadArt();
    void OnSettingChanged(int home, int room, int item);
    void OnModeChanged(PlaceMode mode);
    void OnClick(Vector2 place);
    void Step(int way);

    Ref<Button> _hideAndShowSettingsButton;
    Ref<Text> _hideAndShowSettingsButtonTitle;
    Ref<RenovationSettingPanel> _renovationSettingPanel;
    Ref<Object> _lockFon;
    Ref<Room> _currentRoom;
    Ref<VisualRoomItem> _currentVisualRoomItem;
    Ref<Object> _testBuildButton, _testBuildButtonFrame;
    Ref<CanvasGroup> _testBuildButtonCanvasGroup;
    Ref<Object> _testTaskConfirm;
    Ref<PlaceField> _placeField;
    Color invisibleItemColor{1, 1, 1, 0}, visibleItemColor;
    int _currentHomeIndex = 0, _currentRoomIndex = 0, _currentItemIndex = 0;
    PlaceMode _currentPlaceMode{};
    Vector2 _currentTaskConfirmOffset; // from the frame of the button, in the world
    bool isShowedSettingPanel = true, _isDownCtrl = false, _isDownShift = false;
};

} // namespace Quillmere
