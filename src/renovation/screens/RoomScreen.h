#pragma once

#include "renovation/room/Room.h"
#include "renovation/room/RoomCurrentBuildItem.h"
#include "renovation/room/RoomsKit.h"
#include "ui/GUIScreen.h"
#include "ui/ScreenInterfaces.h"
#include "ui/tutorial/SmartHintsConfig.h"

namespace Quillmere {

class AdsEntryPointService;
class ChooseVariantPanel;
class CurrencyService;
class EnergyHintService;
class GameTutorialStep;
class GeneralCoreInfo;
class HouseBalance;
class InterstitialInfo;
class PlayGameButton;
class RenovationAdditionalRewardProgressBar;
class RenovationBalanceConfig;
class RenovationData;
class RenovationDialog;
class RoomBaseArtConfig;
class SmartHintArrow;
class SmartHintJumper;
class TutorialContainer;
class UserData;

// The room of the selected home: what was built shows, and what can be done next has a button.
// RoomScreen.cpp is the screen and its ways out, RoomScreenBuildFlow.cpp what follows a press on such a
// button, RoomScreenHints.cpp what it teaches and where it points.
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

    bool TryShowTutorials();
    void StartCheckInactivity();
    void StopSmartHints();

    Ref<Room> CurrentRoom() const { return _currentRoom; }
    Ref<VisualRoomItem> CurrentVisualRoomItem() const { return _currentVisualRoomItem; }
    void SetCurrentVisualRoomItem(Ref<VisualRoomItem> item) { _currentVisualRoomItem = std::move(item); }
    int OpenRoomIndex() const { return 0; } // every home has one room
    void SetOpenRoomIndex(int index) { _openRoomIndex = index; }
    int CurrentItemCost() const { return _currentItemCost; }
    bool IsTutorialTask() const { return _isTutorialTask; } // currencies rest while it is taught
    Ref<Quillmere::ChooseVariantPanel> ChooseVariantPanel() const { return _chooseVariantPanel; }

    // The copy over the room that shows the looks under choice.
    Ref<RoomCurrentBuildItem> CurrentBuildItem() const { return currentBuildItem; }
    void OnChooseItemVariant(Shared<Sprite> sprite, int variantIndex, bool skipAnim, Shared<Sprite> dopSprite,
                             std::vector<Shared<Sprite>> moduleSprites);

protected:
    void OnScreenCreated() override;
    void OnShow() override { ShowRoom(); }
    void OnHide() override;
    void AnimateHide() override;
    void OnFrame() override;

private:
    static constexpr const char* _TUTORIAL_ROOM_NAME = "Room_1_1_tutorial";

    void Construct();
    void Subscribe();
    Task<> ShowRoom();
    void Load();
    Ref<Room> GetRoom(const RoomBaseArtConfig& roomBaseArtConfig, int homeIndex);
    bool IsRoomLoaded(int homeIndex, int roomIndex, Ref<Room>& loadedRoom) const;
    void UpdatePlayButton();
    void TryEnableChestButton();
    Task<> UnlockOrPayReward();
    bool IsHouseOwed() const;
    static void BreakTutorial();

    void OnBackButtonClicked();
    void OnInfoButtonClicked();
    void OnPiggyButtonClicked();
    void OnChestButtonClicked();
    void OnPlayButtonClicked();
    void OnLevelPaid();
    void OnEnergyShort();
    void StartedLevel();

    bool AreHintsAllowed() const;
    Routine cr_CheckInactivity();
    void StartSmartHints();
    Routine JumpArrow();
    Routine PointAt(PriorityType type, float period, float pause);
    bool TryShowTutorial(const Ref<GameTutorialStep>& step);
    bool TryShowInteractiveTutorial();

    void OnClickBuildButton(Ref<BuildRoomItemButton> buildButton);
    void FlyPriceTo(const Ref<BuildRoomItemButton>& buildButton);
    void OnNotEnoughCurrencyToBuildItem(RewardTypeEnum currencyType);
    void TryUseBuildButton(Ref<VisualRoomItem> roomItem, RewardTypeEnum currencyType, int cost,
                           Ref<Object> currencyIconInButtonPos, bool skipChangeCurrency, bool skipFlyStar);
    Task<> OnUsedBuildItem(Ref<VisualRoomItem> roomItem);
    void AbortChoisePanel();
    void OnBuildItemConfirmed(int optionIndex);
    void FreeBuild();
    void AdsBuild();
    void OnAdsBuildFailed(const char* textKey);
    void PayBuild(RewardTypeEnum currencyType, int currencyCount);
    Task<> OnBuildItemPaidSucces();
    void SaveBuiltItem();
    Task<> CompleteBuild();
    Task<> BuildItem();
    void EndBuildItem(bool isRoomComplete);
    Task<> OfferNextTask();
    void OnNewChestGettedAfterItemBuilded();
    void ShowRoomContent();
    void StartClean();
    Task<> EndClean();
    void OnCleaningCompleted();
    void OnRoomCompleted();
    void CompleteHouse();
    void PlayDialogThen(const Shared<RenovationDialogInfo>& dialog, Action next);
    void AddChest(ChestType type, const char* source);
    void ShowNewChestThen(Action next); // when one was added
    void SendDecorPayment(const char* type) const;
    void SendItemBuilded(int taskId, int choice) const;

    Ref<Animator> anim;
    Ref<RoomCurrentBuildItem> currentBuildItem;
    Ref<RenovationDialog> _renovationPanel;
    Ref<RenovationAdditionalRewardProgressBar> _progressBar;
    Ref<Button> piggyButton, backButton, infoButton, _chestButton;
    Ref<PlayGameButton> _playGameButton;
    Ref<Object> roomContainer, currentBuildItemContainer;
    Ref<TaskConfirmContainer> _taskConfirmContainer;
    Ref<Quillmere::ChooseVariantPanel> _chooseVariantPanel;
    Ref<TutorialContainer> _tutorialContainer;
    Ref<SmartHintArrow> _chestHint, _gameLevelsHint;
    Ref<SmartHintJumper> _chestHintJumper, _gameHintJumper;

    std::vector<RoomsKit> _loadedRoomKits;
    Ref<Room> _currentRoom;
    Shared<UserData> _userData;
    Shared<RenovationData> _renovationData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<InterstitialInfo> _interstitialInfo;
    Ref<CurrencyService> _currencyService;
    Ref<AdsEntryPointService> _adsEntryPointService;
    Ref<EnergyHintService> _energyHintService;
    Shared<RenovationBalanceConfig> _renovationBalanceConfig;
    Shared<HouseBalance> _houseBalance;
    Ref<VisualRoomItem> _currentVisualRoomItem;
    int _currentItemCost = 0, _openRoomIndex = 0;
    RewardTypeEnum _currentItemCostType{};
    Vector2 _currentBuildItemPosition;
    bool _isTutorialTask = false, _isShowedUI = false, _choiceState = false;
    bool _isBarFilling = false; // it pays what is due at its end
    bool _isChestNew = false;   // and has still to be shown
    Action _endShowMainButtonsAction;
    Routine _inactivity, _hints;
};

} // namespace Quillmere
