#include "daily/LevelData.h"

#include "engine/data/Letters.h"

#include <algorithm>

namespace Quillmere::Daily {

LevelData::LevelData(Shared<GameBoardSettings::GameBoardEnglish> board, int) : gameBoard(std::move(board)) {}

int LevelData::MaxWordLength() {
    if (maxWordLength >= 0) return maxWordLength;
    maxWordLength = 0;
    for (const auto& word : Words())
        maxWordLength = std::max(maxWordLength, static_cast<int>(Letters::ToUtf16(word).size()));
    return maxWordLength;
}

bool LevelData::IsWordInLevel(const std::string& word) const {
    return std::ranges::find(Words(), word) != Words().end();
}

} // namespace Quillmere::Daily
