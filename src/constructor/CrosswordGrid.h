#pragma once

#include <string>
#include <vector>

namespace Quillmere {

enum class Direction { Vertical, Horizontal };

struct GridCell {
    int rowOriginOffset = 0, colOriginOffset = 0; // they stay when rows are put in front
    bool canPlaceLetter = true;
    char16_t letter = 0;

    bool HasLetter() const { return letter != 0; }
};

struct GridWord {
    std::u16string word;
    bool isPlaced = false, isVertical = false;
    int rowOriginOffset = 0, colOriginOffset = 0;
};

// A grid that grows where words need room, and gives letters back in the order in which they came.
class CrosswordGrid {
public:
    int rowOrigin = 0, colOrigin = 0;
    std::vector<GridCell> placedLetters; // cells that words have filled

    CrosswordGrid() : gridCells(1, std::vector<GridCell>(1)) {}
    int Rows() const { return static_cast<int>(gridCells.size()); }
    int Cols() const { return static_cast<int>(gridCells.front().size()); }
    GridCell& At(int row, int col) {
        return gridCells[static_cast<std::size_t>(row)][static_cast<std::size_t>(col)];
    }
    bool Contains(int row, int col) const { return row >= 0 && col >= 0 && row < Rows() && col < Cols(); }
    bool CanPlace(int row, int col) const { return Contains(row, col) && Cell(row, col).canPlaceLetter; }
    bool HasLetter(int row, int col) const { return Contains(row, col) && Cell(row, col).HasLetter(); }

    void AddRow(bool insertAtBeginning);
    void AddCol(bool insertAtBeginning);
    int PlaceWord(GridWord& word, int row, int col, Direction direction); // how many cells it filled
    void ClearPlacedLetters(int count);

private:
    const GridCell& Cell(int row, int col) const {
        return gridCells[static_cast<std::size_t>(row)][static_cast<std::size_t>(col)];
    }
    int PlaceLetter(char16_t letter, int row, int col);

    std::vector<std::vector<GridCell>> gridCells;
};

} // namespace Quillmere
