/*
 * Searches for a grid by backtracking. Create tries one width after another; for each, PlaceWords
 * lists the places for the next word, lets Choose pick one, writes the word and calls itself for
 * the rest, undoing the step when that fails. Rows count from the bottom, and the letters of a
 * column lie on one another without gaps, which the search for places and the final trimming rely
 * on. A change to a board needs BeginChanges before it, since Write saves the old cell in the
 * latest undo step.
 */
#include "daily/BoardCreator.h"

#include "daily/LevelData.h"
#include "engine/data/Letters.h"
#include "engine/platform/Random.h"

#include <algorithm>
#include <limits>

namespace Quillmere {

constexpr int WidthsToTry = 50;
constexpr int AttemptsPerWidth = 200; // a search takes a tenth of a millisecond, and never a frame

using Daily::LengthOf;

Shared<BoardData> BoardCreator::Create(const Words& words, int preferredRows, int preferredCols,
                                       unsigned seed, int verticalWords, int reverseCount) {
    // A seed of 0 is replaced by a drawn one from 1 up. The generator runs on across the widths,
    // so one seed settles the whole search.
    std::mt19937 random(seed ? seed : static_cast<unsigned>(Random::Int(1, std::numeric_limits<int>::max())));
    if (words.size() < 2) verticalWords = 0;
    for (int i = 0; i < WidthsToTry; ++i) {
        Board board(preferredCols + i, preferredRows, random);
        if (PlaceWords(board, words, 0, verticalWords, reverseCount)) return CreateBoardData(board);
    }
    return {};
}

void BoardCreator::CreateBoardAsync(const Words& words, int preferredRows, int preferredCols,
                                    const Callback<Shared<BoardData>>& finishedCallback, int verticalWords,
                                    int reverseCount) {
    auto boardData = Create(words, preferredRows, preferredCols, 0, verticalWords, reverseCount);
    finishedCallback(boardData ? boardData : Stack(words));
}

// The words come by value, so the coroutine keeps its own copy. A failed search gives null here,
// not a stack.
Task<Shared<BoardData>> BoardCreator::CreateBoardAsync(Words words, int preferredRows, int preferredCols,
                                                       unsigned seed, int verticalWords, int reverseCount) {
    co_return Create(words, preferredRows, preferredCols, seed, verticalWords, reverseCount);
}

Shared<BoardData> BoardCreator::Stack(Words words) {
    // Longest first, so that each letter above the bottom row has one beneath it.
    std::ranges::sort(words, std::greater(), LengthOf);
    std::mt19937 random;
    Board board(words.empty() ? 0 : LengthOf(words[0]), static_cast<int>(words.size()), random);
    board.BeginChanges();
    bool isReverse = false;
    for (int y = 0; y < board.yCells; ++y)
        PlaceWordAt(board, words[static_cast<std::size_t>(y)], {0, y, Placement::Type::Horizontal}, 0,
                    isReverse);
    return CreateBoardData(board);
}

// Both counts come by value, so a deeper call lowers only its own copies. attemptsLeft is shared
// by the whole recursion: after 200 placements at one width, the loops of all levels end.
bool BoardCreator::PlaceWords(Board& board, const Words& words, std::size_t nextWordIndex, int verticalWords,
                              int reverseCount) {
    if (nextWordIndex == words.size()) return true;
    const std::string& word = words[nextWordIndex];
    int numHorizontal = 0;
    auto placements = GetPossibleStartingPlacements(board, LengthOf(word), nextWordIndex == 0, numHorizontal);
    // Drawn once per word: heads rules out standing in every attempt for it.
    bool heads = board.Flip();
    for (int i = 0; i < static_cast<int>(placements.size()) && board.attemptsLeft-- > 0; ++i) {
        int chosen = Choose(board, placements, i, heads, verticalWords, numHorizontal);
        if (chosen < 0) return false;
        Placement placement = placements[static_cast<std::size_t>(chosen)];
        std::swap(placements[static_cast<std::size_t>(i)], placements[static_cast<std::size_t>(chosen)]);
        if (!placement.IsHorizontal()) --verticalWords;
        bool isReverse = false;
        board.BeginChanges();
        PlaceWordAt(board, word, placement, reverseCount, isReverse);
        if (isReverse) --reverseCount;
        if (PlaceWords(board, words, nextWordIndex + 1, verticalWords, reverseCount)) return true;
        board.UndoChanges();
    }
    return false;
}

// Places to stand come first, those to lie after them.
BoardCreator::Placements BoardCreator::GetPossibleStartingPlacements(const Board& board, int len,
                                                                     bool firstWord, int& numHorizontal) {
    Placements standing, lying;
    // Empty cells of each column, from the present row up.
    std::vector<int> rooms(static_cast<std::size_t>(board.xCells));
    for (int y = board.yCells - 1; y >= 0; --y) {
        int run = 0; // of columns to the right that can take a letter in this row
        int gap = 1; // to the nearest letter of this row; none lies within a word's reach beyond the edge
        for (int x = board.xCells - 1; x >= 0; --x) {
            bool hasLetter = board.HasLetter(x, y);
            int& room = rooms[static_cast<std::size_t>(x)];
            if (!hasLetter) ++room;
            // A column counts when it has an empty cell left to lift its letters into, and a
            // letter or the floor beneath this row.
            run = room > 0 && (y == 0 || board.HasLetter(x, y - 1)) ? run + 1 : 0;
            gap = firstWord || hasLetter ? 1 : gap + 1;
            // A word must cover a letter of its row, unless it is the first. With six columns,
            // room in all of them and one letter at column 3 of the bottom row, a word of three
            // may start at 3, 2 or 1; at 0 the gap is 4.
            if (gap <= len && run >= len) lying.push_back({x, y, Placement::Type::Horizontal});
            if (y == 0 && hasLetter) AddShifts(board, x, len, standing);
            // Goes in beneath a letter and lifts it, so the empty cells above must hold the full
            // length. A column where a word already stands is passed over.
            if (!board.placedVerticals.contains(x) && room >= len && (hasLetter || (y == 0 && firstWord)))
                standing.push_back({x, y, Placement::Type::Vertical});
        }
    }
    numHorizontal = static_cast<int>(lying.size());
    // The scan ran from the top right, so now the lowest row comes first and in it the leftmost
    // column, which matters where Choose takes the first match.
    std::ranges::reverse(standing);
    standing.insert(standing.end(), lying.begin(), lying.end());
    return standing;
}

// Between two columns a new one can open when there is an empty one at that side. The letters of the
// bottom row are one run, so its ends tell.
void BoardCreator::AddShifts(const Board& board, int x, int len, Placements& placements) {
    if (board.yCells < len) return;
    // Take letters in columns 2 to 4 of six, and x = 3. To the right, 3 and 4 move to 4 and 5; to
    // the left, 2 and 3 move to 1 and 2. Both leave 3 free.
    if (board.HasLetter(x - 1, 0) && !board.HasLetter(board.xCells - 1, 0))
        placements.push_back({x, 0, Placement::Type::ShiftRight});
    if (board.HasLetter(x + 1, 0) && !board.HasLetter(0, 0))
        placements.push_back({x, 0, Placement::Type::ShiftLeft});
}

// Returns an index, or -1 when heads asks for a lying word and there is none; PlaceWords then
// fails and the word before is moved.
int BoardCreator::Choose(Board& board, const Placements& placements, int attempt, bool heads,
                         int verticalWords, int& numHorizontal) {
    int count = static_cast<int>(placements.size()), chosen = count;
    auto first = [&](auto matches) {
        return static_cast<int>(std::ranges::find_if(placements, matches) - placements.begin());
    };
    if (count == 1) return heads && !placements[0].IsHorizontal() ? -1 : 0;
    if (verticalWords > 0 && !heads) {
        chosen = first([](auto& one) { return one.type == Placement::Type::Vertical; });
        if (chosen == count) chosen = first([](auto& one) { return !one.IsHorizontal(); });
    }
    if (chosen == count) {
        // The flip below is drawn even when heads is true; skipping it would change the grid that
        // a seed gives. With 10 places, 4 of them lying, the last branch picks from 6 to 9, and
        // the next time from 7 to 9.
        if (numHorizontal == 0)
            chosen = board.RandomBelow(attempt, count);
        else if (board.Flip() && !heads)
            chosen = board.RandomBelow(0, numHorizontal);
        else
            chosen = board.RandomBelow(count - numHorizontal--, count);
    }
    if (heads && !placements[static_cast<std::size_t>(chosen)].IsHorizontal())
        chosen = first([](auto& one) { return one.IsHorizontal(); });
    return chosen < count ? chosen : -1;
}

void BoardCreator::PlaceWordAt(Board& board, const std::string& word, const Placement& placement,
                               int reverseCount, bool& isReverse) {
    auto letters = Letters::ToUtf16(word);
    int len = static_cast<int>(letters.size());
    switch (placement.type) {
    case Placement::Type::Horizontal: break;
    case Placement::Type::Vertical: board.PushLettersUp(placement.x, placement.y, len); break;
    case Placement::Type::ShiftLeft: board.ShiftColumnsLeft(placement.x); break;
    case Placement::Type::ShiftRight: board.ShiftColumnsRight(placement.x); break;
    }
    isReverse = reverseCount > 0;
    // For a standing word step 0 is the lowest cell: CAT gets its T there and its C on top. A word
    // counted as reversed takes its direction from a flip.
    bool flip = isReverse ? !board.Flip() : !placement.IsHorizontal(); // what stands reads downwards
    for (int step = 0; step < len; ++step) {
        int index = flip ? len - 1 - step : step;
        int x = placement.x + (placement.IsHorizontal() ? step : 0);
        int y = placement.y + (placement.IsHorizontal() ? 0 : step);
        if (placement.IsHorizontal()) board.PushLettersUp(x, y, 1);
        board.Write(x, y, {letters[static_cast<std::size_t>(index)], word, index});
    }
    if (!placement.IsHorizontal()) board.placedVerticals.insert(placement.x);
}

// Columns and rows that stayed empty are left out.
Shared<BoardData> BoardCreator::CreateBoardData(const Board& board) {
    auto data = MakeShared<BoardData>();
    for (int y = 0; y < board.yCells; ++y) {
        BoardData::BoardSave row;
        for (int x = 0; x < board.xCells; ++x) {
            // Columns fill from the floor, so an empty bottom cell means an empty column. Letters
            // in columns 2 to 4 are saved as columns 0 to 2.
            if (!board.HasLetter(x, 0)) continue;
            const Cell& cell = board.GetCell(x, y);
            auto info = MakeShared<BoardData::BoardSave::BoardCellInfo>(
                cell.letter, static_cast<int>(row.boardCells.size()), y);
            info->Word = cell.word;
            info->LetterIndexInWord = cell.letterIndexInWord;
            row.boardChars.push_back(cell.letter);
            row.boardCells.push_back(std::move(info));
        }
        if (std::ranges::none_of(row.boardChars, [](char16_t letter) { return letter != 0; })) break;
        data->cols = static_cast<int>(row.boardChars.size());
        data->board.push_back(std::move(row));
    }
    data->rows = static_cast<int>(data->board.size());
    return data;
}

BoardCreator::Board::Board(int cols, int rows, std::mt19937& random)
    : xCells(cols),
      yCells(rows),
      rand(random),
      attemptsLeft(AttemptsPerWidth),
      _grid(static_cast<std::size_t>(cols * rows)) {}

// Cells outside the grid count as empty, which AddShifts and PushLettersUp rely on at the edges.
bool BoardCreator::Board::HasLetter(int x, int y) const {
    return x >= 0 && x < xCells && y >= 0 && y < yCells && GetCell(x, y).letter != 0;
}

void BoardCreator::Board::Write(int x, int y, Cell cell) {
    Cell& place = _grid.at(static_cast<std::size_t>(y * xCells + x));
    // try_emplace keeps the first value saved, so a cell written twice in one step still goes back
    // to what it held before.
    _undos.back().cells.try_emplace(&place, place);
    place = std::move(cell);
}

// The lowest cells keep their letters until a word is written over them.
void BoardCreator::Board::PushLettersUp(int x, int y, int numSpaces) {
    if (!HasLetter(x, y)) return;
    // The topmost letter moves first, so none is overwritten: with letters in rows 0 and 1 and 3
    // spaces, row 1 goes to 4, then row 0 to 3.
    PushLettersUp(x, y + 1, numSpaces);
    Write(x, y + numSpaces, GetCell(x, y));
}

void BoardCreator::Board::MoveColumn(int from, int to) {
    for (int y = 0; y < yCells; ++y) Write(to, y, GetCell(from, y));
    // The mark of a standing word moves along with its column.
    placedVerticals.erase(to);
    if (placedVerticals.contains(from)) placedVerticals.insert(to);
}

void BoardCreator::Board::ClearColumn(int x) {
    for (int y = 0; y < yCells; ++y) Write(x, y, {});
}

void BoardCreator::Board::ShiftColumnsLeft(int colX) {
    // Left to right, so each column is read before it is overwritten; ShiftColumnsRight runs the
    // other way for the same reason.
    for (int x = 1; x <= colX; ++x) MoveColumn(x, x - 1);
    ClearColumn(colX);
}

void BoardCreator::Board::ShiftColumnsRight(int colX) {
    for (int x = xCells - 2; x >= colX; --x) MoveColumn(x, x + 1);
    ClearColumn(colX);
}

// Takes back only the latest step, so the words placed after it must have been undone already.
void BoardCreator::Board::UndoChanges() {
    for (auto& [place, cell] : _undos.back().cells) *place = std::move(cell);
    placedVerticals = std::move(_undos.back().placedVerticals);
    _undos.pop_back();
}

} // namespace Quillmere
