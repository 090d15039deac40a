/*
 * Holds renovation progress as a tree: homes own rooms, and rooms own items. Each level has its
 * own mark of completion or building, and these are plain fields that nothing here keeps in step.
 * Code that sets one by hand must see to the others, since the count of finished items relies on
 * them.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// Homes, their rooms and what was built in them.
class RenovationData : public Record {
public:
    struct RoomItemData : Record {
        int Index = 0, VariantIndex = 0;
        bool IsBuilded = false, IsUnlock = false;

        RoomItemData() = default;
        RoomItemData(int index, int variant, bool built);
        // Index and VariantIndex stay 0 and the item is not built; explicit keeps a plain bool
        // from turning into an item.
        explicit RoomItemData(bool unlocked) : IsUnlock(unlocked) {}
        static void Describe(TypeBuilder& type);
    };
    struct RoomData : Record {
        std::vector<Shared<RoomItemData>> RoomItems;
        bool RoomWasClean = false, IsComplete = false, IsCanClear = false;
        static void Describe(TypeBuilder& type);
    };
    struct HomeData : Record {
        std::vector<Shared<RoomData>> Rooms;
        std::string ChestTimerStartTime;
        int RewardIndex = -1;
        bool IsComplete = false;

        static void Describe(TypeBuilder& type);
        int GetCompletedRoomItemsCount() const;
    };

    // The position in this list is the homeIndex that ClearHomeProgress takes.
    std::vector<Shared<HomeData>> HomesData;
    int RenovationLevel = 0;

    static void Describe(TypeBuilder& type);
    void ClearProgress();
    void ClearHomeProgress(int homeIndex);
};

} // namespace Quillmere
