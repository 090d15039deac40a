#pragma once

#include "daily/BoardData.h"
#include "engine/async/Task.h"
#include "engine/base/Callback.h"

#include <map>
#include <random>
#include <set>

namespace Quillmere {

// Stacks words into the grid of a daily puzzle, one after the other: a word that lies lifts the letters it
// lands on, one that stands lifts its column or opens a new one. Places are tried at random, and a grid
// that cannot hold all words is followed by a wider one.
class BoardCreator {
public:
    using Words = std::vector<std::string>;

    // Words go in as listed. Both counts are soft: about so many stand, and at most so many run backwards.
    // The same seed gives the same grid, 0 gives any. None when the search was given up.
    static Shared<BoardData> Create(const Words& words, int preferredRows, int preferredCols, unsigned seed,
                                    int verticalWords, int reverseCount);
    // Calls back before it returns, with a plain stack when no better grid was found.
    static void CreateBoardAsync(const Words& words, int preferredRows, int preferredCols,
                                 const Callback<Shared<BoardData>>& finishedCallback, int verticalWords,
                                 int reverseCount);
    static Task<Shared<BoardData>> CreateBoardAsync(Words words, int preferredRows, int preferredCols,
                                                    unsigned seed, int verticalWords, int reverseCount);
    // One word on the other, the longest at the bottom.
    static Shared<BoardData> Stack(Words words);

private:
    struct Cell {
        char16_t letter = 0; // 0 when it is empty
        std::string word;
        int letterIndexInWord = 0;
    };
    struct Undo {
        std::map<Cell*, Cell> cells; // as they were before
        std::set<int> placedVerticals;
    };
    class Board {
    public:
        int xCells, yCells;
        std::mt19937& rand;
        std::set<int> placedVerticals; // columns in which a word stands
        int attemptsLeft;

        Board(int cols, int rows, std::mt19937& random);
        const Cell& GetCell(int x, int y) const { return _grid.at(static_cast<std::size_t>(y * xCells + x)); }
        bool HasLetter(int x, int y) const;
        void Write(int x, int y, Cell cell);
        void PushLettersUp(int x, int y, int numSpaces);
        void ShiftColumnsLeft(int colX);
        void ShiftColumnsRight(int colX);
        void BeginChanges() { _undos.push_back({{}, placedVerticals}); }
        void UndoChanges();
        int RandomBelow(int from, int to) { return std::uniform_int_distribution(from, to - 1)(rand); }
        bool Flip() { return RandomBelow(0, 2) != 0; }

    private:
        void MoveColumn(int from, int to);
        void ClearColumn(int x);

        std::vector<Cell> _grid; // row by row from the bottom
        std::vector<Undo> _undos;
    };
    struct Placement {
        enum class Type { Horizontal, Vertical, ShiftLeft, ShiftRight };
        int x, y;
        Type type;
        bool IsHorizontal() const { return type == Type::Horizontal; }
    };
    using Placements = std::vector<Placement>;

    static bool PlaceWords(Board& board, const Words& words, std::size_t nextWordIndex, int verticalWords,
                           int reverseCount);
    static Placements GetPossibleStartingPlacements(const Board& board, int len, bool firstWord,
                                                    int& numHorizontal);
    static void AddShifts(const Board& board, int x, int len, Placements& placements);
    static int Choose(Board& board, const Placements& placements, int attempt, bool heads, int verticalWords,
                      int& numHorizontal);
    static void PlaceWordAt(Board& board, const std::string& word, const Placement& placement,
                            int reverseCount, bool& isReverse);
    static Shared<BoardData> CreateBoardData(const Board& board);
};

} // namespace Quillmere
