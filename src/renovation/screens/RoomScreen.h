#pragma once

#include "engine/ui/Button.h"
#include "renovation/room/Room.h"
#include "ui/GUIScreen.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

class HomeRooms;
class HouseBalance;
class HouseCompletion;
class InterstitialInfo;
class RenovationDialog;
class RoomHints;
class RoomItemChoice;
class RoomLevelStart;
class RoomProgress;
class RoomTask;
class RoomTutorials;
class UserData;

// The room of the selected home: what was built shows, and what can be done next has a button. What is done
// in the room, and where it points, are parts of their own in screens/room.
class RoomScreen : public GUIScreen,
                   public IScreenWithHiddenUI,
                   public IScreenWithTaskConfirm,
                   public IScreenWithPlayGame {
public:
    static void Describe(TypeBuilder& type);

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override { _endShowMainButtonsAction(); }
    void PlayShowUISound() override;
    void PlayHideUISound() override;
    void ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) override;
    void AcceptTask() override;
    void AbortTask() override;
    void PlayGame() override;

    void ShowRoomContent(); // the controls, with the buttons of what can be done now
    void Lock();            // also against controls that are still on their way
    bool TryShowTutorials();

    Ref<Room> CurrentRoom() const { return _currentRoom; }
    int OpenRoomIndex() const { return 0; } // every home has one room
    void SetOpenRoomIndex(int index) { _openRoomIndex = index; }
    bool IsTutorialTask() const { return _isTutorialTask; } // currencies rest while it is taught
    bool IsShowedUI() const { return _isShowedUI; }
    bool IsOldUser() const;
    float ControlsTime() const { return anim->ClipLength("ShowMainButtons"); }
    const Shared<Quillmere::HouseBalance>& HouseBalance() const { return _houseBalance; }
    Ref<RenovationDialog> Dialog() const { return _renovationPanel; }

protected:
    void OnScreenCreated() override;
    void OnShow() override { ShowRoom(); }
    void OnHide() override;
    void AnimateHide() override;

private:
    void Construct();
    void Subscribe();
    Task<> ShowRoom();
    void Load();
    void TryEnableChestButton();
    void UpdatePiggyBank();

    void OnBackButtonClicked();
    void OnInfoButtonClicked();
    void OnPiggyButtonClicked();
    void OnChestButtonClicked();

    Ref<Animator> anim;
    Ref<RenovationDialog> _renovationPanel;
    Ref<Button> piggyButton, backButton, infoButton, _chestButton;

    Ref<HomeRooms> _rooms;
    Ref<RoomTask> _task;
    Ref<RoomItemChoice> _choice;
    Ref<HouseCompletion> _completion;
    Ref<RoomProgress> _progress;
    Ref<RoomHints> _hints;
    Ref<RoomTutorials> _tutorials;
    Ref<RoomLevelStart> _levelStart;

    Ref<Room> _currentRoom;
    Shared<UserData> _userData;
    Ref<InterstitialInfo> _interstitialInfo;
    Shared<Quillmere::HouseBalance> _houseBalance;
    int _openRoomIndex = 0;
    bool _isTutorialTask = false, _isShowedUI = false;
    Action _endShowMainButtonsAction;
};

} // namespace Quillmere
