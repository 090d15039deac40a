#pragma once

#include "engine/data/Geometry.h"
#include "level/LevelSaveData.h"

namespace Quillmere {

// The level in play.
struct ActiveLevel : Record {
    Shared<LevelData> levelData;
    Ref<LevelSaveData> levelSaveData;
    Color selectedColor;
    int inFlight = 0; // words and letters whose way to the board is not over
};

} // namespace Quillmere
