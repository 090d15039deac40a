#pragma once

#include "daily/GameLevelInformation.h"
#include "daily/LevelData.h"

namespace Quillmere {

// A daily puzzle with the board that is being tried.
struct PackInfo : Record {
    Shared<GameLevelInformation> gameLevelInformation = MakeShared<GameLevelInformation>();
    Shared<Daily::LevelData> levelData;
};

} // namespace Quillmere
