/*
 * Measures words in letters instead of bytes, and answers what the longest word of a level is and
 * whether a word belongs to it.
 */
#include "daily/LevelData.h"

#include "engine/data/Letters.h"

#include <algorithm>

namespace Quillmere::Daily {

// UTF-8 spends two bytes on É, which is one UTF-16 unit and so counts as 1.
int LengthOf(const std::string& word) { return static_cast<int>(Letters::ToUtf16(word).size()); }

int LongestOf(const std::vector<std::string>& words) {
    int longest = 0;
    for (const auto& word : words) longest = std::max(longest, LengthOf(word));
    return longest;
}

LevelData::LevelData(Shared<GameBoardSettings::GameBoardEnglish> board, int) : gameBoard(std::move(board)) {}

// Counted on the first call and then kept, so a later change to the words is not noticed.
int LevelData::MaxWordLength() {
    if (maxWordLength < 0) maxWordLength = LongestOf(Words());
    return maxWordLength;
}

// The comparison is exact, so case must match.
bool LevelData::IsWordInLevel(const std::string& word) const {
    return std::ranges::find(Words(), word) != Words().end();
}

} // namespace Quillmere::Daily
