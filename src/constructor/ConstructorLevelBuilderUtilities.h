#pragma once

#include "constructor/GridBoardWorker.h"

#include <set>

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

    struct RankedWord {
        std::u16string word;
        int rank = 0;
    };
    using Words = std::vector<RankedWord>;
    static std::u16string SortAlphabetically(std::u16string word);
    // Every choice of two or more letters, each once, in the order of the text.
    static std::set<std::u16string> GetLetterCombinations(const std::u16string& letters);
    // Words that the letters spell, and longer ones that need no more letters than the length allows.
    static Words GetWordsThatFit(const std::u16string& letters, int length,
                                 const std::map<std::u16string, Words>& wordDictionary, // by sorted letters
                                 const std::map<int, Words>& wordsByLength);
    // The fewest letters from which each of the words can be spelled by itself.
    static std::u16string GetLetters(const std::vector<std::u16string>& words);
};

} // namespace Quillmere
