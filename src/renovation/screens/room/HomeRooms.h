/*
 * Declares the store that creates the room of a home once and gives the same one back on later
 * requests.
 */
#pragma once

#include "renovation/room/RoomsKit.h"
#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

class RoomBaseArtConfig;

// Keeps the room of each home while the screen lives.
class HomeRooms : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    Ref<Room> GetRoom(const RoomBaseArtConfig& roomBaseArtConfig, int homeIndex);

private:
    static constexpr const char* _TUTORIAL_ROOM_NAME = "Room_1_1_tutorial";

    bool IsRoomLoaded(int homeIndex, int roomIndex, Ref<Room>& loadedRoom) const;
    static Ref<Room> FindTemplate(const RoomBaseArtConfig& roomBaseArtConfig, int homeIndex);

    Ref<Object> roomContainer;
    // Searched by home index, not by position, so homes may be added in whatever order they are
    // opened.
    std::vector<RoomsKit> _loadedRoomKits;
};

} // namespace Quillmere
