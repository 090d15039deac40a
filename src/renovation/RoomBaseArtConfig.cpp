/*
 * Decides where the art of a room comes from, its own config or a downloaded bundle, and finds the
 * tasks of the room by number or by place.
 */
#include "renovation/RoomBaseArtConfig.h"

#include "core/ElementAt.h"
#include "renovation/RoomContentConfig.h"
#include "renovation/room/Room.h"
#include "services/dlc/DLCManager.h"

#include <algorithm>

namespace Quillmere {

void RoomBaseArtConfig::Describe(TypeBuilder& type) {
    FIELDS(type, RoomBaseArtConfig, artConfig, _roomPrefab, fileName, useDlc, bundleName, _cleanNameKey,
           _cleanDialogInfo, _roomItemsInfo);
}

void RoomInfo::Describe(TypeBuilder& type) { FIELDS(type, RoomInfo, artInfoConfig, dialogInfo); }

bool RoomBaseArtConfig::IsDownloadNeeded() const {
    return useDlc && !DLCManager::Instance()->IsDLCDownloaded(bundleName);
}

Shared<RoomContentConfig> RoomBaseArtConfig::GetRoomArtConfig() const {
    // Art set directly wins even with useDlc on, which is the default. With useDlc off the answer
    // is artConfig, even if that is empty.
    if (!useDlc || artConfig) return artConfig;
    if (IsDownloadNeeded()) return {};
    return DLCManager::Instance()->GetRoomArtConfig(bundleName, fileName);
}

// Compares the number stored in each item, so the order of the list does not matter; an int
// argument picks the other overload, which goes by place.
Shared<RoomItemsInfo> RoomBaseArtConfig::GetInformationItem(UniqueItemIndex itemIndex) const {
    auto found = std::ranges::find(_roomItemsInfo, itemIndex, [](auto& item) { return item->ItemIndex(); });
    return found == _roomItemsInfo.end() ? Shared<RoomItemsInfo>() : *found;
}

Shared<RoomItemsInfo> RoomBaseArtConfig::GetInformationItem(int itemIndex) const {
    return ElementAt(_roomItemsInfo, itemIndex);
}

} // namespace Quillmere
