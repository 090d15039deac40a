/*
 * Joins a room's items, background and task buttons behind one component that the room screen
 * drives. Art and saved state arrive separately: LoadArt brings the sprites and Load decides which
 * of them apply, so a first showing needs both in that order. Buttons are a third layer that can
 * be dropped and rebuilt without reloading the other two. The drawing helpers use the same item
 * list but set looks directly instead of reading the saved progress.
 */
#pragma once

#include "core/Quillmere.h"
#include "renovation/RoomContentConfig.h"
#include "renovation/room/RoomItemBuildEffect.h"
#include "renovation/room/VisualRoomItem.h"
#include "story/hub/TaskConfirmContainer.h"

namespace Quillmere {

class BuildRoomItemButton;
class RoomItemsInfo;
class TaskConfig;

// A room in the room screen: its ground, its items, and the buttons of what can be done next.
class Room : public Component {
public:
    using Art = std::vector<Shared<RoomContentConfig::RoomItemArtInfo>>;
    using ClickAction = Callback<Ref<BuildRoomItemButton>>;
    using TryUseAction = Callback<Ref<VisualRoomItem>, RewardTypeEnum, int, Ref<Object>, bool, bool>;
    using ConfirmAction = Callback<TaskConfirmContainer::TaskConfirmData>;

    static constexpr std::size_t MaxBuildButtons = 4;

    static void Describe(TypeBuilder& type);
    // Must run before LoadBuildButtons, since the callbacks are copied into the buttons as they
    // are made and the task config supplies their icons.
    void Init(ClickAction clickBuildButtonAction, TryUseAction tryUseBuildButtonAction,
              ConfirmAction showTaskConfirmAction);
    void LoadArt(const Art& itemsInConfig, Shared<Sprite> backNormal, Shared<Sprite> backMess,
                 bool testSetSprites = false);
    // Can be repeated for a new saved state while the art stays loaded.
    void Load(int homeIndex, int roomIndex);
    void ClearArt();

    void LoadBuildButtons();
    void ClearBuildButtons();
    void MoveAllBuildButtonsToContainer();
    void PlayFlyButtons();
    void ShowBuildButtons();
    void HideBuildButtons();

    void UpdateBack();
    Task<> UpdateBackAfterClean(int delay = 0); // milliseconds
    void TryShowPhotoForMiniGame();

    // Looks at the buttons that exist now, so without loaded buttons the answer is false even when
    // currency is plentiful.
    bool IsEnoughCurrencyToAnyActiveTask() const;
    Routine ShowSmartHint(bool canShowArrow, float period); // over what can be paid
    void StopSmartHint();
    bool IsRoomComplete() const;

    const std::vector<Ref<VisualRoomItem>>& VisualItems() const { return visualItems; }
    const std::vector<Ref<BuildRoomItemButton>>& BuildItemButtons() const { return buildItemButtons; }
    // Filled when the cleaning button is made, and kept after that button is gone.
    const Shared<RenovationDialogInfo>& ClearDialogInfo() const { return _clearDialogInfo; }
    Ref<RoomItemBuildEffect> CurrentCleanEffect() const { return _currentCleanEffect; }
    const Shared<Sprite>& BackMessSprite() const { return backMessSprite; }
    const Shared<Sprite>& BackNormalSprite() const { return backNormalSprite; }

    // For those who draw rooms.
    void LoadArtForConstructor(const RoomContentConfig& content, int currentItemIndex, Color invisibleColor,
                               Color visibleColor, Ref<VisualRoomItem>& currentItem);
    void TestLoadArt();
    void GenerateRoomItems();
    void ClearGenerator() { generateInfo.generateItemInfos.clear(); }
    void AddItemToItemGroups(Ref<VisualRoomItem> visualRoomItem) {
        visualItems.push_back(std::move(visualRoomItem));
    }
    void PrintItemsCountWithClean() const;
    void AutoRenameItems();

    struct GenerateRoomItemInfo {
        VisualRoomItem::Sprites spriteVariants;
        static void Describe(TypeBuilder& type) { FIELDS(type, GenerateRoomItemInfo, spriteVariants); }
    };
    struct GenerateInfo {
        std::vector<GenerateRoomItemInfo> generateItemInfos;
        Ref<Object> roomItemsContainer;
        Ref<VisualRoomItem> roomItemPrefab;
        static void Describe(TypeBuilder& type);
    };

protected:
    // Runs again whenever the room is enabled, so a photo taken while it was off disappears on
    // return.
    void OnEnable() override { TryShowPhotoForMiniGame(); }

private:
    void TakeArt(const Art& itemsInConfig, bool testSetSprites);
    void AddBuildButton(const RoomItemsInfo& task);
    void AddCleanButton();
    Ref<BuildRoomItemButton> CreateButton(const Ref<Object>& parent);
    Routine FlyButtons();
    Task<> UpdateDrawingOrder();

    // The position is the item's identity in saves, art and prices. Reordering or removing an
    // entry shifts the numbers after it, so an unused place should stay as an empty slot.
    std::vector<Ref<VisualRoomItem>> visualItems;
    Ref<BuildRoomItemButton> buildRoomItemButtonPrefab;
    Ref<Object> buildButtonsContainer;
    Ref<Image> backImg;
    Ref<RoomItemBuildEffect> cleanEffectPrefab;
    Ref<Object> _miniGamePhoto;
    GenerateInfo generateInfo;
    Shared<RoomContentConfig> parsingConfig;

    Shared<Sprite> backMessSprite, backNormalSprite;
    std::vector<Ref<BuildRoomItemButton>> buildItemButtons;
    Shared<TaskConfig> _taskConfig;
    Routine _flyBuildCoroution;
    Shared<RenovationDialogInfo> _clearDialogInfo;
    // Copied from the prefab by the first LoadArt outside test mode, then reused until ClearArt
    // destroys it.
    Ref<RoomItemBuildEffect> _currentCleanEffect;
    ClickAction _clickBuildButtonAction;
    TryUseAction _tryUseBuildButtonAction;
    ConfirmAction _showTaskConfirmAction;
    int _roomIndex = 0;
    bool _artWasLoaded = false;
};

} // namespace Quillmere
