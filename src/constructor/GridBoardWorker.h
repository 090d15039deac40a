#pragma once

#include "constructor/CrosswordGrid.h"
#include "constructor/Worker.h"

#include <map>
#include <optional>
#include <random>

namespace Quillmere {

// Lays words out as a crossword: each one after the first crosses exactly one letter that stands already.
// It tries orders at random, keeps every complete layout up to a limit, and chooses by shape.
class GridBoardWorker : public Worker {
public:
    struct BoardWord {
        std::u16string word;
        bool isVertical = false;
        int rowIndex = 0, colIndex = 0;
    };
    struct Board {
        int numRows = 0, numCols = 0;
        std::vector<BoardWord> boardWords;
    };

    std::u16string BonusWord; // stands apart at the top left; empty for none
    std::vector<std::u16string> Words;
    float PreferredRatio = 0; // rows to columns; 0 for any
    int MaxBoards = 20000;
    std::optional<Board> BestBoard; // once stopping; none when nothing fits

protected:
    void Begin() override { random.seed(std::random_device{}()); }
    void DoWork() override;

    std::mt19937 random;

private:
    struct GridWordLetter {
        GridWord* gridWord;
        int index;
    };
    // How far a new word may reach from its crossing.
    struct Room {
        int before = -1, after = -1; // -1 is without limit
    };

    void CreateGrid();
    void CreateGridWords();
    std::vector<GridCell> GetStartingGridCells();
    void BeginCreateBoards(GridWord& word, const GridCell& start, int maxBoardsToCreate);
    void PlaceWordAndCreateBoards(GridWord& word, int row, int col, Direction direction);
    void CreateBoards();
    void CrossAt(const GridCell& cell);
    std::vector<GridWordLetter> GetPlaceableGridWordLetters(char16_t letter) const;
    std::optional<Room> CanPlaceAnyWord(int row, int col, Direction direction) const;
    int RoomTowards(int row, int col, int rowStep, int colStep) const;
    void TryPlaceWords(Direction direction, std::vector<GridWordLetter> candidates, const GridCell& crossing,
                       Room room);
    bool CanPlaceWord(const GridWordLetter& letter, Direction direction, int row, int col, Room room) const;
    Board CreateBoard() const;
    static void NormalizeBoard(Board& board);
    std::optional<Board> GetBestBoard();
    float CalculateValue(const Board& board) const;
    bool IsOver() const { return Stopping() || static_cast<int>(boards.size()) >= currentMaxBoards; }
    int RandomBelow(int from, int to) { return std::uniform_int_distribution(from, to - 1)(random); }

    CrosswordGrid grid;
    std::optional<GridWord> bonusWord;
    std::vector<GridWord> gridWords;
    std::map<char16_t, std::vector<GridWordLetter>> letterMap; // in the order of the words and their letters
    std::vector<Board> boards;
    int numPlacedWords = 0, currentMaxBoards = 0;
};

} // namespace Quillmere
