#pragma once

#include "daily/GameLevelConfig.h"

namespace Quillmere {

ENUM(GameLevelSelectedTypeEnum, NoUsed, Used)
ENUM(GameLevelSortingEnum, None, HideSymbol, CompositeLevel)

// One line of the list from which an author picks a daily puzzle; the list is sorted by name.
struct GameLevelPopupList {
    Shared<GameLevelConfig> gameLevelConfig;
    std::string gameLevelName;
    GameLevelSelectedTypeEnum SelectedType{};
    GameLevelSortingEnum SortingType{};

    friend auto operator<=>(const GameLevelPopupList& a, const GameLevelPopupList& b) {
        return a.gameLevelName <=> b.gameLevelName;
    }
};

} // namespace Quillmere
