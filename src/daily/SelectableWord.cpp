/*
 * Turns a word's place on the board into cells: start cell, direction and reversal together give
 * the position of a letter.
 */
#include "daily/SelectableWord.h"

#include "daily/LevelData.h"

#include <fmt/format.h>

namespace Quillmere {

SelectableWord::SelectableWord(std::string text, int row, int col, bool vertical, bool reversed)
    : word(std::move(text)), startRow(row), startCol(col), isVertical(vertical), isReversed(reversed) {}

int SelectableWord::Length() const { return Daily::LengthOf(word); }

GridPosition SelectableWord::PositionOf(int letterIndex) const {
    // A reversed PEAR has its R in the start cell, so letter 0 gets step 4 - 1 - 0 = 3.
    int step = isReversed ? Length() - 1 - letterIndex : letterIndex;
    return isVertical ? GridPosition{startRow + step, startCol} : GridPosition{startRow, startCol + step};
}

std::string SelectableWord::ToString() const {
    return fmt::format("{} row:{} col{} isVert:{} isRev:{}", word, startRow, startCol, isVertical,
                       isReversed);
}

} // namespace Quillmere
