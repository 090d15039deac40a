/*
 * Counts what was built in the homes, resets it, and names the records and their fields for the
 * type descriptions. Progress is marked on the item, on the room and on the home, and the count
 * believes a higher mark before it looks at a lower one. A reset therefore has to clear all three
 * levels, or a finished room would go on counting whole.
 */
#include "core/data/RenovationData.h"

#include "engine/data/Fields.h"
#include "engine/data/Log.h"

#include <algorithm>

namespace Quillmere {

void RenovationData::RoomItemData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.RenovationData+HomeData+RoomData+RoomItemData"), RoomItemData, Index,
           VariantIndex, IsBuilded, IsUnlock);
}

void RenovationData::RoomData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.RenovationData+HomeData+RoomData"), RoomData, RoomItems, RoomWasClean,
           IsComplete, IsCanClear);
}

void RenovationData::HomeData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.RenovationData+HomeData"), HomeData, Rooms, ChestTimerStartTime,
           RewardIndex, IsComplete);
}

void RenovationData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.RenovationData"), RenovationData, HomesData, RenovationLevel);
}

// An item made this way is unlocked even when it is not built, while a default one starts locked.
RenovationData::RoomItemData::RoomItemData(int index, int variant, bool built)
    : Index(index), VariantIndex(variant), IsBuilded(built), IsUnlock(true) {
    Log::Info("Create RoomItemData");
}

// Rooms are built one after the other: those that are done count whole, the first open one what it has.
int RenovationData::HomeData::GetCompletedRoomItemsCount() const {
    // With rooms of 4, 5 and 3 items, the first complete, the second with 2 built and the third
    // with 1 built, the result is 4 + 2 = 6. The third adds nothing, because the second is the
    // open one.
    int count = 0;
    bool openRoomSeen = IsComplete;
    for (const auto& room : Rooms) {
        if (IsComplete || room->IsComplete)
            count += static_cast<int>(room->RoomItems.size());
        else if (!std::exchange(openRoomSeen, true))
            count += static_cast<int>(
                std::ranges::count_if(room->RoomItems, [](auto& item) { return item->IsBuilded; }));
    }
    return count;
}

// Rooms, items, chosen variants and unlock marks stay; it takes back just the marks of cleaning,
// building and completion.
void RenovationData::ClearProgress() {
    for (auto& home : HomesData) {
        home->IsComplete = false;
        for (auto& room : home->Rooms) {
            room->RoomWasClean = room->IsComplete = false;
            for (auto& item : room->RoomItems) item->IsBuilded = false;
        }
    }
}

// Goes further than ClearProgress: the items go as well, with their variants and unlock marks, and
// one empty room is left. RewardIndex stays. An index outside the list, a negative one included,
// makes at() throw before anything changes.
void RenovationData::ClearHomeProgress(int homeIndex) {
    auto& home = HomesData.at(static_cast<std::size_t>(homeIndex));
    home->Rooms = {MakeShared<RoomData>()};
    home->IsComplete = false;
    home->ChestTimerStartTime.clear();
}

} // namespace Quillmere
