/*
 * Stores the crossword's cells in rows and lets them grow on all four sides. Cells and words
 * remember offsets from an origin that moves when a row or column is put in front, so index =
 * origin + offset still holds afterwards. Filled cells are recorded as a stack, and a search
 * undoes its latest word with the count that PlaceWord returned.
 */
#include "constructor/CrosswordGrid.h"

namespace Quillmere {

void CrosswordGrid::AddRow(bool insertAtBeginning) {
    if (insertAtBeginning) ++rowOrigin;
    int offset = insertAtBeginning ? -rowOrigin : Rows() - rowOrigin;
    std::vector<GridCell> row(gridCells.front().size());
    for (int col = 0; col < Cols(); ++col)
        row[static_cast<std::size_t>(col)] = {.rowOriginOffset = offset, .colOriginOffset = col - colOrigin};
    gridCells.insert(insertAtBeginning ? gridCells.begin() : gridCells.end(), std::move(row));
}

void CrosswordGrid::AddCol(bool insertAtBeginning) {
    if (insertAtBeginning) ++colOrigin;
    // Taken before the loop, since Cols() reads the first row and would count the new cell as soon
    // as that row has it.
    int offset = insertAtBeginning ? -colOrigin : Cols() - colOrigin;
    for (int row = 0; row < Rows(); ++row) {
        auto& cells = gridCells[static_cast<std::size_t>(row)];
        GridCell cell{.rowOriginOffset = row - rowOrigin, .colOriginOffset = offset};
        cells.insert(insertAtBeginning ? cells.begin() : cells.end(), cell);
    }
}

int CrosswordGrid::PlaceLetter(char16_t letter, int row, int col) {
    while (row >= Rows()) AddRow(false);
    while (col >= Cols()) AddCol(false);
    // Fetched after the growing, which can move cells in memory. For a negative position the
    // caller must have added rows or columns in front.
    GridCell& cell = At(row, col);
    if (cell.HasLetter()) return 0; // a crossing
    cell.letter = letter;
    placedLetters.push_back(cell);
    return 1;
}

int CrosswordGrid::PlaceWord(GridWord& word, int row, int col, Direction direction) {
    int filled = 0;
    bool vertical = direction == Direction::Vertical;
    for (int i = 0; i < static_cast<int>(word.word.size()); ++i)
        filled += PlaceLetter(word.word[static_cast<std::size_t>(i)], row + (vertical ? i : 0),
                              col + (vertical ? 0 : i));
    word.isVertical = vertical;
    word.rowOriginOffset = row - rowOrigin;
    word.colOriginOffset = col - colOrigin;
    return filled;
}

// Cells that a word merely crossed were not counted, so they keep their letter. The grid doesn't
// shrink.
void CrosswordGrid::ClearPlacedLetters(int count) {
    for (; count > 0; --count) {
        GridCell& cell = At(rowOrigin + placedLetters.back().rowOriginOffset,
                            colOrigin + placedLetters.back().colOriginOffset);
        cell.canPlaceLetter = true;
        cell.letter = 0;
        placedLetters.pop_back();
    }
}

} // namespace Quillmere
