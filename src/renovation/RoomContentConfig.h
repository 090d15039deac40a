#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// The pictures of a room.
struct RoomContentConfig : Record {
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
