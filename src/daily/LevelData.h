#pragma once

#include "daily/GameBoardSettings.h"

namespace Quillmere::Daily {

// In letters.
int LengthOf(const std::string& word);
int LongestOf(const std::vector<std::string>& words);

// The board that a daily puzzle is played on, as it was authored.
class LevelData : public Record {
public:
    Shared<GameBoardSettings::GameBoardEnglish> gameBoard;

    LevelData(Shared<GameBoardSettings::GameBoardEnglish> board, int levelNumber);
    const std::string& Hint() const { return gameBoard->CurrentHint; }
    const std::vector<std::string>& Words() const { return gameBoard->CurrentWords; }
    int MaxWordLength();
    bool IsWordInLevel(const std::string& word) const;

private:
    int maxWordLength = -1; // not yet counted
};

} // namespace Quillmere::Daily
