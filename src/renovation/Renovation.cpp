/*
 * Answers what can be renovated, what it costs and how far it has come, by joining the saved homes
 * with the art of their rooms and the prices in the balance. OnDataInitialized must run first,
 * since it fetches the save data and the currency service used by the other methods. The current
 * home is worked out from the save at each call, while the selected home is a stored index that
 * may differ from it. Tasks are narrowed from the items of a room to one group, and only then
 * priced.
 */
#include "renovation/Renovation.h"

#include "core/ElementAt.h"
#include "core/SingletonBody.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Log.h"
#include "renovation/HomeConfig.h"
#include "renovation/HomesConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/RoomContentConfig.h"
#include "renovation/screens/RoomScreen.h"
#include "services/dlc/DLCManager.h"
#include "story/MainStory.h"
#include "ui/GUIController.h"
#include "ui/screens/LoadingScreen.h"

#include <algorithm>

namespace Quillmere {

// Emits the members of this singleton in this translation unit.
template class Singleton<Renovation>;

void Renovation::OnDataInitialized() {
    _data = DataController::Instance()->GetRenovationData();
    _currencyService = Service<CurrencyService>();
    // New homes must be added before the index is worked out: if all the saved homes are complete,
    // it would otherwise be cut to the last old one.
    AddNewHomes();
    SelectHomeIndex = CurrentHomeIndex();
}

// A save may be older than a home.
void Renovation::AddNewHomes() const {
    auto& homes = _data->HomesData;
    // Starts behind the last saved home and goes on while the balance has an entry. A save with 2
    // homes and a balance with 4 gains homes 2 and 3, each with one room.
    for (int i = static_cast<int>(homes.size()); GetHouseBalance(i); ++i)
        homes.emplace_back(MakeShared<HomeData>())->Rooms.push_back(MakeShared<RoomData>());
}

int Renovation::CurrentHomeIndex() const {
    const auto& homes = DataController::Instance()->GetRenovationData()->HomesData;
    // The first home that is not complete is the current one, even if later ones are complete.
    auto open = std::ranges::find_if(homes, [](auto& home) { return !home->IsComplete; });
    int index = static_cast<int>(open - homes.begin());
    // If all homes are complete the search ends at the size of the list, so 3 homes give 3, cut to
    // 2. An empty list gives -1, raised to 0, so callers still need to check that the home exists.
    return std::max(std::min(index, static_cast<int>(homes.size()) - 1), 0);
}

Shared<Renovation::HomeData> Renovation::Home(int homeIndex) const {
    return ElementAt(_data->HomesData, homeIndex);
}
Shared<Renovation::HomeData> Renovation::CurrentHome() const { return Home(CurrentHomeIndex()); }
Shared<Renovation::HomeData> Renovation::SelectedHome() const { return Home(SelectHomeIndex); }

Shared<Renovation::RoomData> Renovation::Room(int homeIndex, int roomIndex) const {
    auto home = Home(homeIndex);
    return home ? ElementAt(home->Rooms, roomIndex) : Shared<RoomData>();
}

Shared<HomeConfig> Renovation::GetHomeConfig(int homeIndex) const {
    return RepositoryBase::ConfigRepository().Homes()->GetHomeConfig(homeIndex);
}

Shared<HouseBalance> Renovation::GetHouseBalance(int homeIndex) const {
    return RepositoryBase::ConfigRepository().RenovationBalance->GetHouseBalance(homeIndex);
}

Shared<RoomBaseArtConfig> Renovation::RoomArt(int homeIndex, int roomIndex) const {
    auto home = GetHomeConfig(homeIndex);
    return home ? home->RoomArt(roomIndex) : Shared<RoomBaseArtConfig>();
}

Shared<RoomContentConfig> Renovation::RoomContent(int homeIndex, int roomIndex) const {
    auto art = RoomArt(homeIndex, roomIndex);
    return art ? art->GetRoomArtConfig() : Shared<RoomContentConfig>();
}

static bool IsLockedAt(int level) {
    // The level set in the config is itself still locked: with 5 there, level 5 is locked and 6 is
    // open.
    return level <= RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openRenovationsLevel;
}
bool Renovation::IsRenovationLocked() const {
    return IsLockedAt(DataController::Instance()->GetGameData()->CurrentLevel);
}
bool Renovation::IsRenovationLocked_TutorialLevelComplete() const {
    // Judges by the level before the current one, so it unlocks one level later: with 5 in the
    // config, level 6 is still locked and 7 is open.
    return IsLockedAt(DataController::Instance()->GetGameData()->CurrentLevel - 1);
}

bool Renovation::IsRenovationActivated() const {
    int itemsCount = 0;
    // Takes two finished things in the first room, and the cleaning is one of them: a clean room
    // with one built item is enough, a clean room alone is not.
    return GetRoomBuiltItems(0, 0, itemsCount) > 1;
}

// Homes that ship with the game leave the first one behind the story.
void Renovation::UpdateSelectHome() {
    int current = CurrentHomeIndex();
    auto art = RoomArt(current, 0);
    // A home without art, or one that still has to be downloaded, falls back to index 0 too.
    SelectHomeIndex = art && art->IsDlc() && !art->IsDownloadNeeded() ? current : 0;
}

void Renovation::StartRenovationTask(int houseIndex) {
    Log::Info("Start Renovation Task: {}", houseIndex);
    SelectHomeIndex = houseIndex;
    // An empty name means that nothing has to be downloaded, so the room opens at once.
    std::string bundle = DLCManager::Instance()->IsNeedDownloadRenovation(houseIndex, 0);
    auto screens = GUIController::Instance();
    if (bundle.empty()) return screens->ShowScreen<RoomScreen>(true);
    // The loading screen gets its bundle and the step that follows before it is shown; the room
    // opens from that callback.
    screens->FoundScreen<LoadingScreen>()->Init(
        bundle, [] { GUIController::Instance()->ShowScreen<RoomScreen>(true); });
    screens->ShowScreen<LoadingScreen>(true);
}

// Writes to the current home, not to the selected one, and ignores a room that the save lacks. An
// item that is already saved is updated in place, so its index does not appear twice.
void Renovation::SetBuildRoomItemToCurrentHome(int roomIndex, int itemIndex, bool isBuild, int variant) {
    auto room = Room(CurrentHomeIndex(), roomIndex);
    if (!room) return;
    auto& items = room->RoomItems;
    auto known = std::ranges::find(items, itemIndex, [](auto& item) { return item->Index; });
    if (known == items.end()) return items.push_back(MakeShared<RoomItemData>(itemIndex, variant, isBuild));
    (*known)->VariantIndex = variant;
    (*known)->IsBuilded = isBuild;
    (*known)->IsUnlock = true;
}

bool Renovation::TryGetBuildedRoomItem(int homeIndex, int roomIndex, int itemIndex,
                                       Shared<RoomItemData>& roomItem) const {
    // Cleared first, so the caller gets null whenever the result is false. True means only that
    // the save has an entry for the item, which may be unbuilt; IsRoomItemBuilded adds that test.
    roomItem = {};
    auto room = Room(homeIndex, roomIndex);
    if (!room) return false;
    for (const auto& item : room->RoomItems)
        if (item->Index == itemIndex) return roomItem = item, true;
    return false;
}

bool Renovation::IsRoomItemBuilded(int homeIndex, int roomIndex, int itemIndex) const {
    Shared<RoomItemData> item;
    // The order matters, as item is null unless the lookup succeeded.
    return TryGetBuildedRoomItem(homeIndex, roomIndex, itemIndex, item) && item->IsBuilded;
}

bool Renovation::IsRoomClean(int homeIndex, int roomIndex) const {
    auto room = Room(homeIndex, roomIndex);
    return room && room->RoomWasClean;
}

// The cleaning counts as one more.
int Renovation::GetRoomBuiltItems(int homeIndex, int roomIndex, int& itemsCount) const {
    itemsCount = 0;
    auto info = RoomArt(homeIndex, roomIndex);
    // While the art has to be downloaded nothing counts, not even items already built in the save,
    // and the progress is 0.
    if (!info || info->IsDownloadNeeded()) return 0;
    if (auto art = info->GetRoomArtConfig()) itemsCount = static_cast<int>(art->Items().size());
    int built = IsRoomClean(homeIndex, roomIndex) ? 1 : 0;
    // The position in the art's list serves as the item index in the save, so saved items beyond
    // the list are not counted.
    for (int i = 0; i < itemsCount; ++i) built += IsRoomItemBuilded(homeIndex, roomIndex, i) ? 1 : 0;
    return built;
}

float Renovation::GetRoomProgress(int homeIndex, int roomIndex) const {
    int itemsCount = 0;
    int built = GetRoomBuiltItems(homeIndex, roomIndex, itemsCount);
    // The added 1 stands for the cleaning and keeps the divisor above zero. A clean room with 4 of
    // 9 items built gives 5 / 10 = 0.5.
    return static_cast<float>(built) / static_cast<float>(itemsCount + 1);
}

bool Renovation::AreConditionsMet(const std::vector<UniqueItemIndex>& items, int homeIndex,
                                  int roomIndex) const {
    auto room = Room(homeIndex, roomIndex);
    // Even an empty list of conditions fails while the room has no saved item, because that is
    // tested first.
    return room && !room->RoomItems.empty() && std::ranges::all_of(items, [&](auto item) {
               return IsRoomItemBuilded(homeIndex, roomIndex, static_cast<int>(item));
           });
}

// The lowest group that has something to build is chosen first; of it those are open whose conditions hold.
std::vector<Shared<RoomItemsInfo>> Renovation::GetActiveTasksInCurrentHome() const {
    int home = CurrentHomeIndex();
    auto art = RoomArt(home, 0);
    std::vector<Shared<RoomItemsInfo>> tasks;
    if (!art || !Room(home, 0)) return tasks;
    // The index counts the built items too, since it is the key for the save. It is raised inside
    // the first test so that no continue can leave it behind.
    for (int i = 0; const auto& task : art->GetInformationItems()) {
        if (IsRoomItemBuilded(home, 0, i++)) continue;
        // Keeps the tasks to a single group. With unbuilt items of groups 2, 1, 1 and 3, the 2 is
        // taken, the first 1 clears it, the second 1 joins and the 3 is passed over.
        if (!tasks.empty() && task->GroupIndex() > tasks.front()->GroupIndex()) continue;
        if (!tasks.empty() && task->GroupIndex() < tasks.front()->GroupIndex()) tasks.clear();
        tasks.push_back(task);
    }
    // Runs after the group is settled, so the list can end up empty although a higher group has
    // items to build.
    std::erase_if(tasks, [&](const auto& task) {
        return task->UseConditions() && !AreConditionsMet(task->ConditionsToShow(), home, 0);
    });
    return tasks;
}

bool Renovation::CanWorkOnCurrentHome() const {
    auto home = GetHomeConfig();
    auto art = RoomArt(CurrentHomeIndex(), 0);
    // Art that is missing or still to be downloaded closes the home, whatever the story condition
    // says.
    return art && !art->IsDownloadNeeded() && home->GetHouseUnlockStoryCondition()->IsHouseUnlocked();
}

Shared<RewardItemInfo> Renovation::PriceOf(const RoomItemsInfo& task) const {
    auto house = GetHouseBalance(CurrentHomeIndex());
    // A house or an item without a balance gives a null price; both callers skip such a task.
    auto balance = house ? house->GetBuildItemBalance(task.ItemIndex()) : Shared<BuildItemBalance>();
    return balance ? balance->CostInfo() : Shared<RewardItemInfo>();
}

// There are three outcomes: a task with its name and price, no task but the name and price of the
// cleaning, or no task with both left empty. A null result alone therefore does not mean that
// there is nothing to do.
Shared<RoomItemsInfo> Renovation::GetLowCostRenovationTask(std::string& nameKey,
                                                           Shared<RewardItemInfo>& price) const {
    nameKey.clear();
    price = {};
    if (!CanWorkOnCurrentHome()) return {};
    int home = CurrentHomeIndex();
    if (!IsRoomClean(home, 0)) {
        // The art needs no check here, because CanWorkOnCurrentHome has already found it for the
        // same home and room.
        nameKey = RoomArt(home, 0)->CleanNameKey();
        price = RepositoryBase::ConfigRepository().RenovationBalance->GetCleanCost(home);
        return {};
    }
    Shared<RoomItemsInfo> cheapest;
    for (const auto& task : GetActiveTasksInCurrentHome()) {
        auto cost = PriceOf(*task);
        // Only a lower price replaces the task held so far, so among equals the first one stays:
        // of 300, 200 and 200 the second is returned.
        if (!cost || (price && cost->rewardValue >= price->rewardValue)) continue;
        cheapest = task;
        price = cost;
    }
    if (cheapest) nameKey = cheapest->NameKey();
    return cheapest;
}

// The amount is the smallest one, its currency that of the last task: all tasks of a house cost the same
// kind.
bool Renovation::IsEnoughCurrencyToAnyActiveRenovationTasks() const {
    if (!CanWorkOnCurrentHome()) return false;
    // Any price is at most this starting value, so the first one replaces it or equals it; it
    // remains if nothing has a price.
    int amount = std::numeric_limits<int>::max();
    auto currency = RewardTypeEnum::Tickets;
    for (const auto& task : GetActiveTasksInCurrentHome()) {
        auto cost = PriceOf(*task);
        if (!cost) continue;
        amount = std::min(amount, cost->rewardValue);
        currency = cost->rewardType;
    }
    int home = CurrentHomeIndex();
    auto cleanCost = RepositoryBase::ConfigRepository().RenovationBalance->GetCleanCost(home);
    // An uncleaned room puts its cleaning among the candidates: with tasks at 300 and 200 and the
    // cleaning at 100, the amount asked for is 100.
    if (!IsRoomClean(home, 0) && cleanCost) amount = std::min(amount, cleanCost->rewardValue);
    return _currencyService->CanSpentCurrency(currency, amount);
}

void Renovation::ProgressRenovation(int& renovationTasksCount, int& renovationTaskCompleted) const {
    auto chapter = MainStory::Instance()->CurrentChapter();
    // Without a current chapter the total is 0 while the completed count still comes from the
    // save, so a caller must not divide by it unchecked.
    renovationTasksCount = chapter ? chapter->RenovationTasksCount : 0;
    renovationTaskCompleted = DataController::Instance()->GetProgressData()->renovationTaskCompletedInChapter;
}

bool Renovation::TryShowItemView(int homeIndex, int roomIndex, int itemIndex, RenovationTaskType type) const {
    bool isClean = IsRoomClean(homeIndex, roomIndex);
    // Settles all cases that hang on the cleaning: a clean task shows only while the room is
    // dirty, and any other task stays hidden until it is clean.
    if (type == RenovationTaskType::Clean || !isClean) return type == RenovationTaskType::Clean && !isClean;
    auto art = RoomContent(homeIndex, roomIndex);
    if (!art) return false;
    auto item =
        std::ranges::find(art->Items(), itemIndex, [](auto& one) { return static_cast<int>(one->Index()); });
    if (item == art->Items().end()) return false;
    // An item without a show condition appears at once; otherwise all the items it names must be
    // built in this room.
    return !(*item)->IsCanUseConditionShowItem() ||
           AreConditionsMet((*item)->ConditionItemBuildedIndex(), homeIndex, roomIndex);
}

bool Renovation::IsMiniGamePhotoTaken() const {
    auto data = DataController::Instance();
    const auto& done = *data->GetStoryData()->StoryCompletedData;
    // A reference into the game data, so once it is set below, later calls return true whatever
    // the story data says.
    bool& isTaken = data->GetGameData()->MiniGameRaiseWasShowed;
    // One of the three is enough: in episode 0 and chapter 1, group 6 leaves the flag as it was
    // and group 7 sets it, while chapter 2 or episode 1 sets it with any group.
    if (done.EpisodeNumber >= 1 || done.ChapterNumber > 1 || done.GroupNumber >= 7) isTaken = true;
    return isTaken;
}

void Renovation::SetCurrentRenovationDialogInfo(Shared<RenovationDialogInfo> info) {
    _currentRenovationDialogInfo = std::move(info);
}

} // namespace Quillmere
