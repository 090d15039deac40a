/*
 * Hands out the room of a home, copying it from a template on first request and returning the kept
 * copy afterwards. Rooms are kept in kits looked up by home index, with the room in the first
 * slot.
 */
#include "renovation/screens/room/HomeRooms.h"

#include "core/ElementAt.h"
#include "engine/objects/Templates.h"
#include "engine/ui/AspectFit.h"
#include "renovation/RoomBaseArtConfig.h"
#include "renovation/room/Room.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

void HomeRooms::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), HomeRooms, roomContainer); }

Ref<Room> HomeRooms::GetRoom(const RoomBaseArtConfig& roomBaseArtConfig, int homeIndex) {
    Ref<Room> room;
    if (IsRoomLoaded(homeIndex, 0, room)) return room;
    auto stored = FindTemplate(roomBaseArtConfig, homeIndex);
    // A missing template gives an empty room and stores nothing, so callers must check the result
    // and a later call searches again.
    if (!stored) return {};
    room = Object::Copy(stored, roomContainer);
    if (auto fit = room->Get<AspectFit>()) fit->Arrange(); // what is laid on its items comes at once
    auto kit = std::ranges::find(_loadedRoomKits, homeIndex, &RoomsKit::homeIndex);
    if (kit == _loadedRoomKits.end()) kit = _loadedRoomKits.insert(kit, RoomsKit(homeIndex));
    // Also refills a kit whose slot had become empty, so a home keeps one kit.
    kit->rooms.front() = room;
    return room;
}

// The reference is left untouched when the home has no kit, so pass it in empty.
bool HomeRooms::IsRoomLoaded(int homeIndex, int roomIndex, Ref<Room>& loadedRoom) const {
    auto kit = std::ranges::find(_loadedRoomKits, homeIndex, &RoomsKit::homeIndex);
    if (kit != _loadedRoomKits.end()) loadedRoom = ElementAt(kit->rooms, roomIndex);
    return loadedRoom.Present();
}

Ref<Room> HomeRooms::FindTemplate(const RoomBaseArtConfig& roomBaseArtConfig, int homeIndex) {
    if (auto stored = roomBaseArtConfig.GetRoomPrefab()) return stored;
    // Index 0 gives Room_1_1_tutorial, index 2 gives Room_3.
    std::string name = homeIndex == 0 ? _TUTORIAL_ROOM_NAME : fmt::format("Room_{}", homeIndex + 1);
    auto page = Templates::Load("Renovation/Home_1/" + name);
    return page ? page->Get<Room>() : Ref<Room>();
}

} // namespace Quillmere
