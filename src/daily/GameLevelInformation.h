#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// What one daily puzzle holds.
struct GameLevelInformation : Record {
    int GameLevelId = 0;
    static void Describe(TypeBuilder& type) { FIELDS(type, GameLevelInformation, GameLevelId); }
};

} // namespace Quillmere
