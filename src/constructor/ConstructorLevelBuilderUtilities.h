#pragma once

#include "constructor/GridBoardWorker.h"

namespace Quillmere {

enum class BoardType { Grid, List };

// Writes levels in the format of their files.
class ConstructorLevelBuilderUtilities {
public:
    using Board = GridBoardWorker::Board;
    using BoardWord = GridBoardWorker::BoardWord;

    // The flags tell which words award coins. Without a board the words stand as a list.
    static std::string CreateLevelFileJson(const std::string& letters, BoardType boardType,
                                           const Board* board,
                                           const std::vector<std::u16string>& choosenWords,
                                           const std::vector<bool>& starredChoosenWords,
                                           std::string* levelId = nullptr);
    static std::vector<int> GetCoinIndicies(const Board& board, const BoardWord& boardWord,
                                            const std::vector<std::u16string>& choosenWords,
                                            const std::vector<bool>& starredChoosenWords);
    static bool IsWordStarred(const std::u16string& word, const std::vector<std::u16string>& choosenWords,
                              const std::vector<bool>& starredChoosenWords);
    static const BoardWord* GetCrossingWord(const Board& board, int rowIndex, int colIndex, bool vertical);
    static std::string GetLevelId(const std::string& json); // a digest of the text
};

} // namespace Quillmere
