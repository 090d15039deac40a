/*
 * Searches for crossword layouts by placing a word, going on recursively from the letters that
 * stand, and taking the word back. DoWork prepares the grid and the letter index, then spends a
 * budget of boards over the starting cells. CreateBoards, CrossAt, TryPlaceWords and
 * PlaceWordAndCreateBoards call each other in a circle until all words are placed or IsOver ends
 * it. They share one grid and the isPlaced flags, so each level must undo its own word before it
 * returns. Finished layouts are shifted to begin at 0 and compared by shape.
 */
#include "constructor/GridBoardWorker.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace Quillmere {

void GridBoardWorker::DoWork() {
    CreateGrid();
    CreateGridWords();
    auto starts = GetStartingGridCells();
    if (!gridWords.empty() && starts.size() == 1) {
        BeginCreateBoards(gridWords.front(), starts.front(), MaxBoards);
    } else if (!gridWords.empty()) {
        // With 9 starts and 7 words, 20000 boards give 63 searches a share of 317 each; the
        // remaining 29 go to the first.
        int count = static_cast<int>(starts.size() * gridWords.size());
        int share = static_cast<int>(std::floor(static_cast<float>(MaxBoards) / static_cast<float>(count)));
        int extra = MaxBoards - count * share; // for the first one
        for (const GridCell& start : starts)
            for (GridWord& word : gridWords) BeginCreateBoards(word, start, share + std::exchange(extra, 0));
    }
    if (Stopping()) return;
    BestBoard = GetBestBoard();
    // Ends the loop in Run, which would otherwise call DoWork again and add the words a second
    // time.
    Stop();
}

// The bonus word's cells stay closed to the others, and so does a band beside it.
void GridBoardWorker::CreateGrid() {
    if (BonusWord.empty()) return;
    bonusWord = GridWord{.word = BonusWord};
    grid.PlaceWord(*bonusWord, 0, 0, Direction::Horizontal);
    // Once forgotten here, the bonus word's cells are neither offered for crossings nor cleared by
    // an undo.
    grid.placedLetters.clear();
    // A bonus word of 5 letters makes a grid of 3 by 7. Closing columns 0 to 5 in the first two
    // rows leaves 9 cells to start from.
    for (int i = 0; i < 2; ++i) grid.AddRow(false), grid.AddCol(false);
    for (int row = 0; row < 2; ++row)
        for (int col = 0; col <= static_cast<int>(BonusWord.size()); ++col)
            grid.At(row, col).canPlaceLetter = false;
}

void GridBoardWorker::CreateGridWords() {
    for (const auto& word : Words) gridWords.push_back({.word = word});
    // A second loop, because letterMap keeps pointers into gridWords, and adding words could move
    // its elements.
    for (GridWord& word : gridWords)
        for (int i = 0; i < static_cast<int>(word.word.size()); ++i)
            letterMap[word.word[static_cast<std::size_t>(i)]].push_back({&word, i});
}

std::vector<GridCell> GridBoardWorker::GetStartingGridCells() {
    std::vector<GridCell> starts;
    for (int row = 0; row < grid.Rows(); ++row)
        for (int col = 0; col < grid.Cols(); ++col)
            if (grid.CanPlace(row, col)) starts.push_back(grid.At(row, col));
    return starts;
}

// What one start leaves of its share serves those that follow.
void GridBoardWorker::BeginCreateBoards(GridWord& word, const GridCell& start, int maxBoardsToCreate) {
    for (auto direction : {Direction::Vertical, Direction::Horizontal}) {
        // The limit grows by one half per direction, an odd board going to vertical: 317 becomes
        // 159 and 158. IsOver compares the limit with all boards so far.
        currentMaxBoards += (maxBoardsToCreate + (direction == Direction::Vertical)) / 2;
        PlaceWordAndCreateBoards(word, grid.rowOrigin + start.rowOriginOffset,
                                 grid.colOrigin + start.colOriginOffset, direction);
    }
}

void GridBoardWorker::PlaceWordAndCreateBoards(GridWord& word, int row, int col, Direction direction) {
    if (IsOver()) return;
    int filled = grid.PlaceWord(word, row, col, direction);
    word.isPlaced = true;
    ++numPlacedWords;
    CreateBoards();
    word.isPlaced = false;
    --numPlacedWords;
    grid.ClearPlacedLetters(filled);
}

// The loop reads the size anew and hands on a copy of each cell, because deeper calls change
// placedLetters and may move its elements.
void GridBoardWorker::CreateBoards() {
    if (numPlacedWords >= static_cast<int>(gridWords.size())) {
        boards.push_back(CreateBoard());
        return;
    }
    // Deeper levels add letters and take them away again.
    for (std::size_t i = 0; i < grid.placedLetters.size() && !IsOver(); ++i)
        CrossAt(GridCell(grid.placedLetters[i]));
}

void GridBoardWorker::CrossAt(const GridCell& cell) {
    auto candidates = GetPlaceableGridWordLetters(cell.letter);
    if (candidates.empty()) return;
    int row = grid.rowOrigin + cell.rowOriginOffset, col = grid.colOrigin + cell.colOriginOffset;
    // A letter above or below means that the word here runs down, so the new one must run across.
    bool inVertical = grid.HasLetter(row - 1, col) || grid.HasLetter(row + 1, col);
    bool inHorizontal = grid.HasLetter(row, col - 1) || grid.HasLetter(row, col + 1);
    if (inVertical && inHorizontal) return; // a crossing already
    auto direction = inVertical ? Direction::Horizontal : Direction::Vertical;
    if (auto room = CanPlaceAnyWord(row, col, direction))
        TryPlaceWords(direction, std::move(candidates), cell, *room);
}

std::vector<GridBoardWorker::GridWordLetter>
GridBoardWorker::GetPlaceableGridWordLetters(char16_t letter) const {
    std::vector<GridWordLetter> free;
    if (auto found = letterMap.find(letter); found != letterMap.end())
        std::ranges::copy_if(found->second, std::back_inserter(free),
                             [](auto& one) { return !one.gridWord->isPlaced; });
    return free;
}

// How many cells that way touch no other letter.
int GridBoardWorker::RoomTowards(int row, int col, int rowStep, int colStep) const {
    // Counts cells until one is closed, filled, or has a letter beside it or straight ahead. A
    // letter 4 cells away thus leaves room for 2, with a gap between. Reaching the edge first
    // gives -1, since the grid can grow.
    for (int k = 1;; ++k) {
        int r = row + k * rowStep, c = col + k * colStep;
        if (!grid.Contains(r, c)) return -1;
        bool usable = grid.CanPlace(r, c) && !grid.HasLetter(r, c) &&
                      !grid.HasLetter(r + colStep, c + rowStep) &&
                      !grid.HasLetter(r - colStep, c - rowStep) && !grid.HasLetter(r + rowStep, c + colStep);
        if (!usable) return k - 1;
    }
}

std::optional<GridBoardWorker::Room> GridBoardWorker::CanPlaceAnyWord(int row, int col,
                                                                      Direction direction) const {
    int down = direction == Direction::Vertical, right = !down;
    Room room{RoomTowards(row, col, -down, -right), RoomTowards(row, col, down, right)};
    if (room.after != -1 && room.before == room.after) return {};
    return room;
}

void GridBoardWorker::TryPlaceWords(Direction direction, std::vector<GridWordLetter> candidates,
                                    const GridCell& crossing, Room room) {
    int count = static_cast<int>(candidates.size());
    for (int i = 0; i < count; ++i) {
        // One step of a shuffle: a random candidate from those not yet tried comes to place i, so
        // none is tried twice.
        std::swap(candidates[static_cast<std::size_t>(i)],
                  candidates[static_cast<std::size_t>(RandomBelow(i, count))]);
        if (IsOver()) return;
        const GridWordLetter& letter = candidates[static_cast<std::size_t>(i)];
        // Anew each time: an earlier try may have put rows in front.
        int row = grid.rowOrigin + crossing.rowOriginOffset, col = grid.colOrigin + crossing.colOriginOffset;
        if (!CanPlaceWord(letter, direction, row, col, room)) continue;
        (direction == Direction::Vertical ? row : col) -= letter.index;
        // The position now names the word's first cell. Crossing in row 1 at letter index 3 gives
        // -2, so two rows are put in front and row ends at 0.
        for (; row < 0; ++row) grid.AddRow(true);
        for (; col < 0; ++col) grid.AddCol(true);
        PlaceWordAndCreateBoards(*letter.gridWord, row, col, direction);
    }
}

// A word of 5 that crosses at index 1 needs 1 cell before and 3 after.
bool GridBoardWorker::CanPlaceWord(const GridWordLetter& letter, Direction direction, int row, int col,
                                   Room room) const {
    int length = static_cast<int>(letter.gridWord->word.size());
    if (room.before != -1 && letter.index > room.before) return false;
    if (room.after != -1 && length - 1 - letter.index > room.after) return false;
    // With a bonus word nothing may be put in front, as that would move it away from the top left.
    return !bonusWord || (direction == Direction::Vertical ? row : col) >= letter.index;
}

GridBoardWorker::Board GridBoardWorker::CreateBoard() const {
    Board board;
    auto add = [&](const GridWord& word) {
        board.boardWords.push_back({word.word, word.isVertical, grid.rowOrigin + word.rowOriginOffset,
                                    grid.colOrigin + word.colOriginOffset});
    };
    if (bonusWord) add(*bonusWord);
    std::ranges::for_each(gridWords, add);
    NormalizeBoard(board);
    return board;
}

// Tries that were undone may have left empty rows and columns in the grid, so the extent is
// measured from the words alone. There must be at least one word.
void GridBoardWorker::NormalizeBoard(Board& board) {
    int minRow = board.boardWords[0].rowIndex, minCol = board.boardWords[0].colIndex, maxRow = minRow,
        maxCol = minCol;
    for (const BoardWord& word : board.boardWords) {
        int reach = static_cast<int>(word.word.size()) - 1;
        minRow = std::min(minRow, word.rowIndex);
        minCol = std::min(minCol, word.colIndex);
        maxRow = std::max(maxRow, word.rowIndex + (word.isVertical ? reach : 0));
        maxCol = std::max(maxCol, word.colIndex + (word.isVertical ? 0 : reach));
    }
    board.numRows = maxRow - minRow + 1;
    board.numCols = maxCol - minCol + 1;
    for (BoardWord& word : board.boardWords) {
        word.rowIndex -= minRow;
        word.colIndex -= minCol;
    }
}

// Lower is better: the area, made larger by the distance from the wanted ratio. For ratio 1, 10 by
// 10 gives 100, while 8 by 12 gives about 96 * 1.33 = 128 despite its smaller area.
float GridBoardWorker::CalculateValue(const Board& board) const {
    auto rows = static_cast<float>(board.numRows), cols = static_cast<float>(board.numCols);
    return rows * cols * (std::abs(PreferredRatio - rows / cols) + 1);
}

// Boards that tie are gathered and one is drawn at random; with a PreferredRatio of 0 all tie at
// 0.
std::optional<GridBoardWorker::Board> GridBoardWorker::GetBestBoard() {
    if (boards.empty()) return {};
    std::vector<const Board*> best;
    float lowest = 0;
    for (const Board& board : boards) {
        float value = PreferredRatio == 0 ? 0 : CalculateValue(board);
        if (best.empty() || value < lowest) {
            best.clear();
            lowest = value;
        }
        if (value == lowest) best.push_back(&board);
    }
    return *best[static_cast<std::size_t>(best.size() == 1 ? 0
                                                           : RandomBelow(0, static_cast<int>(best.size())))];
}

} // namespace Quillmere
