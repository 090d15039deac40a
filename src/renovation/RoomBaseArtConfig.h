#pragma once

#include "core/Quillmere.h"
#include "renovation/RoomItemsInfo.h"

namespace Quillmere {

class Room;
class RoomContentConfig;

// What there is to do in a room, and where its pictures come from.
class RoomBaseArtConfig : public Record {
public:
    static void Describe(TypeBuilder& type);

    // Absent while its bundle is not on the device.
    Shared<RoomContentConfig> GetRoomArtConfig() const;
    Ref<Room> GetRoomPrefab() const { return _roomPrefab; }
    bool IsDlc() const { return useDlc; }
    bool IsDownloadNeeded() const;
    const std::string& BundleName() const { return bundleName; }
    const std::string& CleanNameKey() const { return _cleanNameKey; }
    const Shared<RenovationDialogInfo>& CleanDialogInfo() const { return _cleanDialogInfo; }
    const Array<Shared<RoomItemsInfo>>& GetInformationItems() const { return _roomItemsInfo; }
    Shared<RoomItemsInfo> GetInformationItem(UniqueItemIndex itemIndex) const;
    Shared<RoomItemsInfo> GetInformationItem(int itemIndex) const; // by its place in the list

private:
    Shared<RoomContentConfig> artConfig; // when it ships with the game
    Ref<Room> _roomPrefab;               // none for the one that is named after the home
    std::string fileName, bundleName;
    bool useDlc = true;
    std::string _cleanNameKey = "room_task_1_1_1";
    Shared<RenovationDialogInfo> _cleanDialogInfo = MakeShared<RenovationDialogInfo>();
    Array<Shared<RoomItemsInfo>> _roomItemsInfo;
};

// A room of a home.
struct RoomInfo : Record {
    Shared<RoomBaseArtConfig> artInfoConfig;
    Shared<RenovationDialogInfo> dialogInfo; // when all in it is built

    static void Describe(TypeBuilder& type);
    Shared<RoomBaseArtConfig> RoomBaseArt() const { return artInfoConfig; }
    Shared<RenovationDialogInfo> DialogInfo() const { return dialogInfo; }
};

} // namespace Quillmere
