#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

class Room;

// The rooms of a home that were made in this run. Only the first one is in use.
struct RoomsKit {
    int homeIndex = 0;
    std::vector<Ref<Room>> rooms;

    explicit RoomsKit(int index) : homeIndex(index), rooms(3) {}
};

} // namespace Quillmere
