#pragma once

#include "core/Singleton.h"
#include "core/data/RenovationData.h"
#include "renovation/RoomItemType.h"

namespace Quillmere {

class CurrencyService;
class HomeConfig;
class HouseBalance;
class RenovationDialogInfo;
class RewardItemInfo;
class RoomBaseArtConfig;
class RoomContentConfig;
class RoomItemsInfo;

ENUM(RenovationTaskType, Clean, BuildItem)

// Progress of the homes, and the rules of what can be done next. Every answer is made anew from the save and
// the configuration.
class Renovation : public Singleton<Renovation> {
public:
    using HomeData = RenovationData::HomeData;
    using RoomData = RenovationData::RoomData;
    using RoomItemData = RenovationData::RoomItemData;

    int SelectHomeIndex = 0; // shown in the room screen and behind the story

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize() {}
    void OnDataInitialized();

    int CurrentHomeIndex() const; // the first that is not complete, else the last
    Shared<HomeData> CurrentHome() const;
    Shared<HomeData> SelectedHome() const;
    Shared<HomeConfig> GetHomeConfig() const { return GetHomeConfig(CurrentHomeIndex()); }
    Shared<HomeConfig> GetHomeConfig(int homeIndex) const;
    Shared<HouseBalance> GetHouseBalance(int homeIndex) const;
    Shared<RoomContentConfig> RoomContent(int homeIndex, int roomIndex) const; // none that is not there yet

    bool IsRenovationLocked() const;
    bool IsRenovationLocked_TutorialLevelComplete() const; // for who has just won a level
    bool IsRenovationActivated() const;                    // the first room is clean and has something in it

    void UpdateSelectHome();
    void StartRenovationTask(int houseIndex); // opens its room, once that is on the device

    void SetBuildRoomItemToCurrentHome(int roomIndex, int itemIndex, bool isBuild, int variant = 0);
    bool TryGetBuildedRoomItem(int homeIndex, int roomIndex, int itemIndex,
                               Shared<RoomItemData>& roomItem) const;
    bool IsRoomClean(int homeIndex, int roomIndex) const;

    std::vector<Shared<RoomItemsInfo>> GetActiveTasksInCurrentHome() const;
    // None for the cleaning, which has a name and a price all the same.
    Shared<RoomItemsInfo> GetLowCostRenovationTask(std::string& nameKey, Shared<RewardItemInfo>& price) const;
    bool IsEnoughCurrencyToAnyActiveRenovationTasks() const;
    void ProgressRenovation(int& renovationTasksCount, int& renovationTaskCompleted) const;

    float GetRoomProgress(int homeIndex, int roomIndex) const;
    float GetRoomProgress(int roomIndex) const { return GetRoomProgress(CurrentHomeIndex(), roomIndex); }
    bool CheckRoomComplete(int homeIndex, int roomIndex) const {
        return GetRoomProgress(homeIndex, roomIndex) >= 1;
    }
    bool TryShowItemView(int homeIndex, int roomIndex, int itemIndex, RenovationTaskType type) const;

    // The photo in the first home starts a mini-game; who is past that task has had it.
    bool IsMiniGamePhotoTaken() const;

    // Of the action that is being done.
    const Shared<RenovationDialogInfo>& CurrentRenovationDialogInfo() const {
        return _currentRenovationDialogInfo;
    }
    void SetCurrentRenovationDialogInfo(Shared<RenovationDialogInfo> info);

protected:
    void OnCreate() override { Host().KeepOnSceneChange(); }

private:
    void AddNewHomes() const;
    Shared<HomeData> Home(int homeIndex) const;
    Shared<RoomData> Room(int homeIndex, int roomIndex) const;
    Shared<RoomBaseArtConfig> RoomArt(int homeIndex, int roomIndex) const;
    bool IsRoomItemBuilded(int homeIndex, int roomIndex, int itemIndex) const;
    bool AreConditionsMet(const std::vector<UniqueItemIndex>& items, int homeIndex, int roomIndex) const;
    int GetRoomBuiltItems(int homeIndex, int roomIndex, int& itemsCount) const;
    bool CanWorkOnCurrentHome() const;
    Shared<RewardItemInfo> PriceOf(const RoomItemsInfo& task) const;

    Shared<RenovationData> _data;
    Ref<CurrencyService> _currencyService;
    Shared<RenovationDialogInfo> _currentRenovationDialogInfo;
};

} // namespace Quillmere
