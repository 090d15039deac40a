#pragma once

#include "engine/data/Geometry.h"
#include "level/LevelSaveData.h"

namespace Quillmere {

// The level in play.
struct ActiveLevel : Record {
    Shared<LevelData> levelData;
    Ref<LevelSaveData> levelSaveData;
    Color selectedColor;
};

} // namespace Quillmere
