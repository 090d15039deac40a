/*
 * Helps those who draw rooms by previewing art without saved progress, creating items from sprite
 * sets and giving them orderly names. The previews go through the normal LoadArt in test mode,
 * which shows each item's first variant and creates no cleaning effect.
 */
#include "core/ElementAt.h"
#include "engine/data/Log.h"
#include "renovation/room/Room.h"

#include <map>

namespace Quillmere {

void Room::LoadArtForConstructor(const RoomContentConfig& content, int currentItemIndex, Color invisibleColor,
                                 Color visibleColor, Ref<VisualRoomItem>& currentItem) {
    LoadArt(content.Items(), content.BackNormal(), content.BackMess(), true);
    // Set by hand, because LoadArt stores the backgrounds without showing one and the usual
    // UpdateBack would ask for the saved cleaning state.
    backImg->sprite = backNormalSprite;
    currentItem = ElementAt(visualItems, currentItemIndex);
    for (const auto& item : visualItems)
        if (item) item->SetVisualForConstuctor(item == currentItem, invisibleColor, visibleColor);
}

void Room::TestLoadArt() {
    if (!parsingConfig) return Log::Error("Конфиг не выставлен");
    LoadArt(parsingConfig->Items(), parsingConfig->BackNormal(), parsingConfig->BackMess(), true);
}

void Room::GenerateRoomItems() {
    visualItems.clear();
    for (const auto& info : generateInfo.generateItemInfos) {
        auto item = Object::Copy(generateInfo.roomItemPrefab, generateInfo.roomItemsContainer);
        item->Init(RoomItemType::Repairs, info.spriteVariants, {});
        AddItemToItemGroups(item);
        item->Host().SetName("RoomItem");
    }
}

// The extra one stands for the cleaning, so 12 items are reported as 13 actions.
void Room::PrintItemsCountWithClean() const { Log::Info("Количество действий: {}", visualItems.size() + 1); }

void Room::AutoRenameItems() {
    std::map<RoomItemType, int> counts;
    for (const auto& item : visualItems) {
        if (!item || item->ItemType() == RoomItemType::Clear) continue;
        auto type = item->ItemType();
        std::string name = "RoomItem " + (type == RoomItemType::Repairs ? "Base" : NameOf(type));
        // Each type counts from zero and the first gets no number: three Repairs items become
        // "RoomItem Base", "RoomItem Base (1)" and "RoomItem Base (2)".
        int earlier = counts[type]++;
        item->Host().SetName(earlier == 0 ? name : fmt::format("{} ({})", name, earlier));
    }
}

} // namespace Quillmere
