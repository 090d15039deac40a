/*
 * Looks up the boards of a puzzle and resets a puzzle to a single blank board.
 */
#include "daily/GameLevelInformation.h"

#include "daily/BoardData.h"
#include "daily/GameBoardSettings.h"

namespace Quillmere {

void GameLevelInformation::Describe(TypeBuilder& type) {
    FIELDS(type, GameLevelInformation, GameLevelId, GameBoardSettings, CurrentGameBoardEditor, Difficulty);
}

// Null only when there are no boards: with two boards, index 1 gives the second, while -1 or 2
// gives the first.
Shared<GameBoardSettings> GameLevelInformation::GetCurrentGameBoard(int index) const {
    if (GameBoardSettings.empty()) return {};
    bool known = index >= 0 && index < static_cast<int>(GameBoardSettings.size());
    return GameBoardSettings[known ? static_cast<std::size_t>(index) : 0];
}

void GameLevelInformation::Clear(int id) {
    GameLevelId = id;
    CurrentGameBoardEditor = 1;
    // The qualified name is needed, because the plain one means the member here.
    GameBoardSettings = {MakeShared<Quillmere::GameBoardSettings>()};
    GameBoardSettings[0]->EnglishGameBoard->SaveBoardData = MakeShared<BoardData>();
}

} // namespace Quillmere
