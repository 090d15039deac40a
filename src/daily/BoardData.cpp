/*
 * Lists the fields of a saved board for the type descriptions, with a separate Describe for the
 * board, its rows, their cells and the settings.
 */
#include "daily/BoardData.h"

namespace Quillmere {

void BoardData::BoardSave::BoardCellInfo::Describe(TypeBuilder& type) {
    FIELDS(type, BoardCellInfo, Word, Symbol, ColumnIndex, RowIndex, LetterIndexInWord);
}
void BoardData::BoardSave::Describe(TypeBuilder& type) { FIELDS(type, BoardSave, boardChars, boardCells); }
void BoardData::BoardSaveSettings::Describe(TypeBuilder& type) {
    FIELDS(type, BoardSaveSettings, IsSetBoardSettings, MaxVerticalWordsCount, MaxReverseWordsCount);
}
void BoardData::Describe(TypeBuilder& type) { FIELDS(type, BoardData, rows, cols, boardSaveSettings, board); }

} // namespace Quillmere
