#pragma once

#include "core/Quillmere.h"

#include <string>
#include <vector>

namespace Quillmere {

// The letters of a daily puzzle, row by row from the bottom.
struct BoardData : Record {
    struct BoardSave {
        struct BoardCellInfo : Record {
            std::string Word; // empty where there is no letter
            char16_t Symbol = 0;
            int ColumnIndex = 0, RowIndex = 0;
            int LetterIndexInWord = 0; // whatever way the word reads

            BoardCellInfo() = default;
            BoardCellInfo(char16_t symbol, int column, int row)
                : Symbol(symbol), ColumnIndex(column), RowIndex(row) {}
            static void Describe(TypeBuilder& type);
        };
        std::vector<char16_t> boardChars; // 0 where there is no letter
        std::vector<Shared<BoardCellInfo>> boardCells;
        static void Describe(TypeBuilder& type);
    };
    // How many words may stand upright or run backwards when the letters are laid out anew.
    struct BoardSaveSettings : Record {
        bool IsSetBoardSettings = false; // chosen for this puzzle, so that they hold from the first level on
        int MaxVerticalWordsCount = 2, MaxReverseWordsCount = 2;
        static void Describe(TypeBuilder& type);
    };
    int rows = 0, cols = 0;
    Shared<BoardSaveSettings> boardSaveSettings;
    std::vector<BoardSave> board;

    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
