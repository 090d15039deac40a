#pragma once

#include "core/Quillmere.h"
#include "daily/GridPosition.h"

#include <string>
#include <vector>

namespace Quillmere {

// A word of the daily puzzle that can be swiped now. From its start cell it runs up or to the right;
// reversed, its last letter comes first.
struct SelectableWord : Record {
    std::string word;
    int startRow = 0, startCol = 0;
    bool isVertical = false, isReversed = false;

    SelectableWord() = default;
    SelectableWord(std::string text, int row, int col, bool vertical, bool reversed);
    int Length() const; // in letters
    GridPosition PositionOf(int letterIndex) const;
    std::string ToString() const;
};
using SelectableWordLetter = SelectableWord; // where one of its letters is meant
using SelectableWords = std::vector<Shared<SelectableWord>>;

} // namespace Quillmere
