#pragma once

#include "constructor/ConstructorLevelBuilderUtilities.h"

#include <optional>

namespace Quillmere {

// Reads level files, and puts new ones into an author's folder.
class ConstructorLevelFiles {
public:
    using Board = GridBoardWorker::Board;

    // What a level file holds; a board where its words have places.
    struct LevelFile {
        std::string letters;
        std::vector<std::u16string> wordsInLevel;
        std::vector<bool> wordIsStarred;
        BoardType boardType = BoardType::List;
        std::optional<Board> board;
    };
    static bool LoadLevelFile(const std::string& contents, LevelFile& level); // false, with a line logged
    struct ExportTarget {
        std::string folderPath, filename; // without a name, a single level is called by its id
        bool batchMode = false, overwrite = false;
        int currentBatchFileNumber = 0;
    };
    // False when the file is there already and is to stay.
    static bool ExportLevelFile(const std::string& letters, BoardType boardType, const Board* board,
                                const std::vector<std::u16string>& choosenWords,
                                const std::vector<bool>& starredChoosenWords, const ExportTarget& target);
    static std::string GetUniqueBatchFileName(const std::string& folderPath, const std::string& namePrefix,
                                              int startNumber);
};

} // namespace Quillmere
