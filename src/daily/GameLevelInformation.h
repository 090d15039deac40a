#pragma once

#include "core/Quillmere.h"
#include "core/data/GameLevelDifficultyType.h"

namespace Quillmere {

struct GameBoardSettings;

// What one daily puzzle holds.
struct GameLevelInformation : Record {
    int GameLevelId = 0;
    std::vector<Shared<Quillmere::GameBoardSettings>> GameBoardSettings; // the first is played
    int CurrentGameBoardEditor = 0;
    GameLevelDifficultyType Difficulty = GameLevelDifficultyType::Normal;

    GameLevelInformation() = default;
    explicit GameLevelInformation(int gameLevelId) : GameLevelId(gameLevelId) {}
    static void Describe(TypeBuilder& type);
    Shared<Quillmere::GameBoardSettings> GetCurrentGameBoard(int index) const; // else the first
    void Clear(int id);
};

} // namespace Quillmere
