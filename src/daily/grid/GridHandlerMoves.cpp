/*
 * Clears found letters, drops the ones above, closes empty columns and moves tiles to a new
 * layout. A caller takes the flying cells, then blanks them, then repositions, since the drops
 * rely on free cells below. _numTilesMoving holds the steps together: StartMove and Glide raise
 * it, OnTileMoved lowers it, and the column shift and the new layout wait on it frame by frame.
 */
#include "cheats/CheatLevelPanel.h"
#include "daily/grid/GridHandler.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"

#include <algorithm>
#include <limits>

// How letters leave, fall, close up and change places. The board's characters change at once, tiles follow.
namespace Quillmere {

// Only the characters are cleared; the cells keep their tiles so that these can still fly. With no
// positions the minimums stay at the largest int and the maximums at the smallest, which are no
// usable bounds.
GridHandler::Cells GridHandler::GetFlyingGridCells(const GridPositions& positions, int& minCol, int& maxCol,
                                                   int& minRow, int& maxRow) {
    minCol = minRow = std::numeric_limits<int>::max();
    maxCol = maxRow = std::numeric_limits<int>::min();
    for (GridPosition at : positions) {
        BoardChar(at.row, at.col) = 0;
        minCol = std::min(minCol, at.col), maxCol = std::max(maxCol, at.col);
        minRow = std::min(minRow, at.row), maxRow = std::max(maxRow, at.row);
    }
    return GetGridCellsAtPositions(positions);
}

void GridHandler::SetBlank(GridCellData& cell) {
    cell.letter = 0;
    cell.cell = {};
    cell.isBlank = true;
}

void GridHandler::SetBlank(const Cells& cells) {
    for (const auto& cell : cells)
        if (cell) SetBlank(*cell);
}

// The target takes the tile over before the source is blanked, so from and to must be different
// cells.
void GridHandler::MoveTile(GridCellData& from, GridCellData& to, Callback<Ref<Object>> callback) {
    to.cell = from.cell;
    to.letter = from.letter;
    to.isBlank = false;
    SetBlank(from);
    to.cell->Move(GetCellPosition(to.row, to.col), std::move(callback));
}

void GridHandler::StartMove(GridPosition from, GridPosition to) {
    ++_numTilesMoving;
    MoveTile(*CellAt(from), *CellAt(to), {this, &GridHandler::OnTileMoved});
}

void GridHandler::MoveChar(GridPosition from, GridPosition to) {
    BoardChar(to.row, to.col) = std::exchange(BoardChar(from.row, from.col), u'\0');
}

// Columns fall by the height of the removed block: with rows 1 to 2 gone, row 3 falls by 2 to row
// 1. Only a block that starts at row 0 can leave a column without its bottom letter, so only then
// are gaps closed.
void GridHandler::RepositionTiles(int startCol, int endCol, int startRow, int endRow) {
    for (int col = startCol; col <= endCol; ++col) DropTilesForCol(col, endRow + 1, endRow - startRow + 1);
    if (startRow == 0) CloseGaps();
}

void GridHandler::DropTilesForCol(int col, int startRow, int dropAmount) {
    // Goes upwards so that each target is already free: in a fall by 2, row 5 lands in row 3,
    // whose letter went to row 1 before. The first blank cell ends the column.
    for (int row = startRow; row < Rows() && !CellAt({row, col})->isBlank; ++row) {
        MoveChar({row, col}, {row - dropAmount, col});
        StartMove({row, col}, {row - dropAmount, col});
    }
}

void GridHandler::RepositionAllTiles() {
    for (int col = 0; col < Cols(); ++col)
        for (int row = 0, free = 0; row < Rows(); ++row) {
            if (CellAt({row, col})->isBlank) continue;
            // With letters in rows 0, 2 and 3, the first stays, then 2 goes to 1 and 3 to 2.
            if (row != free) {
                MoveChar({row, col}, {free, col});
                StartMove({row, col}, {free, col});
            }
            ++free;
        }
    CloseGaps();
}

// The columns close up once the letters above have fallen.
void GridHandler::CloseGaps() {
    int first, last, blank;
    if (!IsShiftNeeded(first, last, blank)) return;
    // Gaps are judged by the cells, which this pass over the characters leaves alone, so the later
    // pass over the tiles finds the same gaps and shifts by the same amounts.
    ShiftTiles(first, last, true, -1);
    _shifting = ShiftOnceStill(first, last);
}

// Looks at the bottom row alone. With gaps in columns 0 and 2 and letters in 1 and 3, first is 1,
// last is 3 and the inner gap is 2, so a shift is needed. A single filled column leaves last at
// -1, and the answer is no.
bool GridHandler::IsShiftNeeded(int& firstNonBlankCol, int& lastNonBlankCol, int& blankCol) const {
    firstNonBlankCol = lastNonBlankCol = blankCol = -1;
    int gapInside = -1;
    for (int col = 0; col < Cols(); ++col) {
        if (CellAt({0, col})->IsGap()) {
            if (blankCol < 0) blankCol = col;
            if (gapInside < 0 && firstNonBlankCol >= 0) gapInside = col;
        } else if (firstNonBlankCol < 0) {
            firstNonBlankCol = col;
        } else {
            lastNonBlankCol = col;
        }
    }
    return gapInside >= 0 && gapInside < lastNonBlankCol;
}

// Meanwhile the board counts as moving, so that nobody takes it for still between the fall and the shift.
Routine GridHandler::ShiftOnceStill(int firstNonBlankCol, int lastNonBlankCol) {
    ++_numTilesMoving;
    while (_numTilesMoving > 1) co_await EndOfFrame();
    ShiftTiles(firstNonBlankCol, lastNonBlankCol, false, -1);
    // StartMove has counted the shifted tiles by now, so giving up the routine's own count does
    // not make the board look still too early.
    --_numTilesMoving;
}

// The side with less room beside it moves.
void GridHandler::ShiftTiles(int firstNonBlankCol, int lastNonBlankCol, bool setBoardData, int blankCol) {
    // In 6 columns filled from 0 to 4, 0 + 1 < 6 - 4 holds, so the left part moves right, towards
    // column 4. With equal room the letters move left. A negative blankCol leaves the choice to
    // the room at the sides.
    bool isToRight = blankCol < 0 ? firstNonBlankCol + 1 < Cols() - lastNonBlankCol : blankCol < Cols() / 2;
    if (isToRight)
        ShiftTiles(lastNonBlankCol, firstNonBlankCol, -1, setBoardData);
    else
        ShiftTiles(firstNonBlankCol, lastNonBlankCol, 1, setBoardData);
}

// Starts at the column that stays put. With colInc 1 and gaps in columns 1 and 3, column 2 moves
// by -1 and column 4 by -2. The targets lie behind the walk, so the columns still ahead are judged
// unchanged.
void GridHandler::ShiftTiles(int startCol, int endCol, int colInc, bool setBoardData) {
    int gaps = 0;
    for (int col = startCol; col != endCol + colInc; col += colInc)
        if (CellAt({0, col})->IsGap())
            ++gaps;
        else if (gaps > 0)
            ShiftColumn(col, -colInc * gaps, setBoardData);
}

void GridHandler::ShiftColumn(int col, int shiftAmount, bool setBoardData) {
    for (int row = 0; row < Rows() && !CellAt({row, col})->IsGap(); ++row)
        if (setBoardData)
            MoveChar({row, col}, {row, col + shiftAmount});
        else
            StartMove({row, col}, {row, col + shiftAmount});
}

void GridHandler::NotifyNewBoardData(Action moveAnimCompleteAction) {
    _layingOut.Stop();
    _layingOut = LayOutNewBoard(std::move(moveAnimCompleteAction));
}

Routine GridHandler::LayOutNewBoard(Action moveAnimCompleteAction) {
    while (_numTilesMoving > 0) co_await EndOfFrame();
    // Falls and a pending shift must be over by now, since the shift still expects its tiles in
    // the cells that this empties.
    ShuffleBoard();
    while (_numTilesMoving > 0) co_await EndOfFrame();
    moveAnimCompleteAction();
    UpdateTileHints(false, false);
}

// The new board has the letters of the old one, so that every tile finds a place.
void GridHandler::ShuffleBoard() {
    ForgetRun(); // a finger may be on its way over cells that will be empty
    GrowGrid();
    FitTiles(Host().Size(), false);
    auto tiles = TakeTiles();
    for (int row = 0; row < Rows(); ++row)
        for (int col = 0; col < Cols(); ++col)
            if (auto tile = TakeFor({row, col}, tiles)) Glide(*CellAt({row, col}), tile);
}

std::vector<Ref<GridLetterTile>> GridHandler::TakeTiles() {
    std::vector<Ref<GridLetterTile>> tiles;
    for (const Cells& row : grid)
        for (const auto& cell : row)
            if (auto tile = cell->Tile()) {
                tiles.push_back(tile);
                SetBlank(*cell);
            }
    return tiles;
}

// The same letter of the same word if it is there, so that it keeps what was revealed of it.
Ref<GridLetterTile> GridHandler::TakeFor(GridPosition at, std::vector<Ref<GridLetterTile>>& tiles) const {
    std::string letter = Letters::ToUtf8({&BoardChar(at.row, at.col), 1});
    auto info = InfoAt(at.row, at.col);
    auto best = tiles.end();
    for (auto tile = tiles.begin(); tile != tiles.end(); ++tile) {
        if ((*tile)->LetterText()->text != letter) continue;
        if (best == tiles.end()) best = tile;
        // The first tile with the right letter is only a fallback; the search goes on for one
        // whose word and index match too. Without info for the place the fallback is used.
        if (!info || (*tile)->Word != info->Word || (*tile)->HideLetterInIndexWord != info->LetterIndexInWord)
            continue;
        best = tile;
        break;
    }
    if (best == tiles.end()) return {};
    auto taken = *best;
    tiles.erase(best);
    return taken;
}

// To its new cell, and to the new size of cells.
void GridHandler::Glide(GridCellData& cell, const Ref<GridLetterTile>& tile) {
    // Read before PutTile, because setting a tile up clears its hint flags and hides it; Show and
    // ShowHint bring both back.
    Vector2 before = tile->Host().Scale();
    bool isHinted = tile->IsHintDisplayed(), isAutoHint = tile->IsAutoHint();
    PutTile(cell, tile, FittingScale());
    tile->Show();
    if (isHinted) tile->ShowHint(isAutoHint);
    tile->GrowFrom(before);
    ++_numTilesMoving;
    tile->Move(GetCellPosition(cell.row, cell.col), {this, &GridHandler::OnTileMoved});
}

GridHandler::Cells GridHandler::GetFlyingGridCellsInBonusLevel(const GridPositions& positions,
                                                               const std::string& word, bool,
                                                               std::vector<Cells>& removeCells) {
    Cells selected = GetGridCellsAtPositions(positions);
    std::vector<std::string> crossing;
    for (const auto& cell : selected) {
        BoardChar(cell->row, cell->col) = 0;
        auto tile = cell->Tile();
        std::string other = tile ? Letters::Lower(tile->Word) : "";
        if (!other.empty() && other != Letters::Lower(word)) crossing.push_back(other);
    }
    removeCells.clear();
    if (auto panel = CheatLevelPanel::Instance(); panel && panel->IsSetWordsInLetter()) return selected;
    for (const std::string& other : crossing) {
        removeCells.push_back(GetGridCellsAtWord(other, selected));
        for (const auto& cell : removeCells.back()) BoardChar(cell->row, cell->col) = 0;
    }
    return selected;
}

// The word must come in lower case, as only the tile's side is lowered here. The cells are listed
// row by row, not in the order of the letters.
GridHandler::Cells GridHandler::GetGridCellsAtWord(const std::string& word, const Cells& unUseCells) const {
    Cells cells;
    for (const Cells& row : grid)
        for (const auto& cell : row) {
            auto tile = cell->Tile();
            if (tile && Letters::Lower(tile->Word) == word &&
                std::ranges::find(unUseCells, cell) == unUseCells.end())
                cells.push_back(cell);
        }
    return cells;
}

} // namespace Quillmere
