#pragma once

#include "daily/GridPosition.h"
#include "daily/LevelSaveData.h"
#include "daily/SelectableWord.h"
#include "daily/grid/GridLetterTile.h"
#include "engine/ui/PointerEvents.h"
#include "ui/ObjectsPool.h"

namespace Quillmere {

class GridCoinCell;

// The letters of the daily puzzle, over which the player swipes straight runs. It shows and moves tiles;
// what a run means is judged elsewhere.
class GridHandler : public UIMonoBehaviour, public IPointerDown, public IPointerDrag, public IPointerUp {
public:
    enum class SelectState { None, Selecting };
    struct GridCellData : Record {
        int row = 0, col = 0;
        char16_t letter = 0; // 0 when it is empty
        bool isBlank = true, isCoin = false;
        Ref<BoardCell> cell; // what stands on it

        GridCellData(int cellRow, int cellCol) : row(cellRow), col(cellCol) {}
        bool IsGap() const { return isBlank || isCoin; }
        GridPosition Position() const { return {row, col}; }
        Ref<GridLetterTile> Tile() const { return cell.As<GridLetterTile>(); }
        Ref<GridCoinCell> CoinCell() const;
    };
    using Cells = std::vector<Shared<GridCellData>>;

    Event<std::string> OnSelectedWordChanged; // with "*" for each covered letter
    Event<std::string, GridPositions, Cells>
        OnWordSelected;                            // the run, and those of its cells that are covered
    Callback<bool> OnSetStateSelectingWordsAction; // while a finger selects

    static void Describe(TypeBuilder& type);
    virtual void Initialize(); // once
    void Setup(Shared<Daily::LevelSaveData> levelSaveData, bool isCreateNew);
    virtual void Clear(bool isRemoveAnimation);

    void SetSelectableWords(SelectableWords words) { _selectableWords = std::move(words); }
    const std::vector<Cells>& Grid() const { return grid; } // rows from the bottom
    Ref<Object> GridContainer() const { return gridContainer; }
    int GetMovingTiles() const { return _numTilesMoving; }

    static GridPositions GetGridCellPositions(const Cells& cells);
    Cells GetGridCellsAtPositions(const GridPositions& positions) const;
    std::vector<Ref<GridLetterTile>> GetLetterTiles(const GridPositions& positions) const;
    Ref<GridLetterTile> GetLetterCell(int row, int col) const;
    Ref<GridLetterTile> GetLetterCell(const SelectableWord& word, int letterIndex) const;
    static GridPosition GetSelectableWordLetterPosition(const SelectableWord& word, int letterIndex) {
        return word.PositionOf(letterIndex);
    }
    Vector2 GetCellPosition(int row, int col) const;
    // The way of a finger that spells the word: world points. Empty when it does not lie on the grid.
    std::vector<Vector2> WayOf(const std::string& word) const;

    void NotifyWordNotValid(const GridPositions& positions);
    void NotifyWordAlreadyFound(const GridPositions& positions);
    bool ShowHint(const SelectableWord& word, int letterIndex); // false when it shows already
    void UpdateTileHints(bool animate, bool testHideAllHints);
    bool IsHideLetter(const std::string& word, char16_t letter, int letterIndex) const;

    void ActiveAllCells();
    void LockAllCells();
    void UnlockAllCells();
    static void SetCellsParent(const std::vector<Ref<GridLetterTile>>& tiles, const Ref<Object>& parent);
    virtual void SetCellsToFlyContainer(const Cells& cells);
    virtual void SetCellsToGridContainer(const Cells& cells);
    void PrintGrid() const;

    // A found word leaves: its characters at once, then its cells are made blank, and the rest closes up.
    Cells GetFlyingGridCells(const GridPositions& positions, int& minCol, int& maxCol, int& minRow,
                             int& maxRow);
    virtual void SetBlank(GridCellData& cell);
    void SetBlank(const Cells& cells);
    virtual void RepositionTiles(int startCol, int endCol, int startRow, int endRow);
    // The board was laid out anew: its letters glide to their places, then the action runs.
    void NotifyNewBoardData(Action moveAnimCompleteAction);

    // Nothing in the game calls these yet.
    void ShowFirstLetter(const SelectableWordLetter& word, char16_t letter); // uncovers it after a hint
    void RepositionAllTiles();
    // In bonus levels the words that cross the found one go as well.
    Cells GetFlyingGridCellsInBonusLevel(const GridPositions& positions, const std::string& word,
                                         bool isExtraWord, std::vector<Cells>& removeCells);
    Cells GetGridCellsAtWord(const std::string& word, const Cells& unUseCells) const;

    void OnPointerDown(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;

protected:
    virtual void SetupGrid(bool isCreateNew);
    virtual void DeselectTiles();
    virtual void DropTilesForCol(int col, int startRow, int dropAmount);
    virtual void ShiftTiles(int firstNonBlankCol, int lastNonBlankCol, bool setBoardData, int blankCol);
    virtual void MoveTile(GridCellData& from, GridCellData& to, Callback<Ref<Object>> callback);
    virtual void ShuffleBoard();

    static bool IsBonusGame();
    void FitTiles(Vector2 area, bool isSquare); // sets activeTileSize
    void CreateCells(bool isCreateNew, float tileScale);
    void ShowTiles();
    float FittingScale() const; // of a tile inside its cell

    Ref<GridLetterTile> _letterTilePrefab;
    Owned<ObjectsPool> letterTilePool;
    Ref<Object> gridContainer, flyContainer;
    float activeTileSize = 0;
    Shared<Daily::LevelSaveData> activeLevelSaveData;
    std::vector<Cells> grid;

private:
    BoardData& Board() const { return *activeLevelSaveData->boardData; }
    int Rows() const { return Board().rows; }
    int Cols() const { return Board().cols; }
    char16_t& BoardChar(int row, int col) const;
    // Absent where none was authored.
    Shared<BoardData::BoardSave::BoardCellInfo> InfoAt(int row, int col) const;
    const Shared<GridCellData>& CellAt(GridPosition at) const;
    template <class Call> void ForEachTile(Call call) const;
    void GrowGrid(); // to the board's size
    void PutTile(GridCellData& cell, const Ref<GridLetterTile>& tile, float tileScale);

    // What a finger selects, in GridHandlerTouch.cpp.
    bool CanSwipe() const;
    static bool CanSelect(const GridCellData& cell);
    void ApplyPosition(const PointerEvent& event);
    void SetSelectStart(Vector2 point);
    void SetSelectEnd(Vector2 point);
    void SetSelectedTiles(GridPosition start, GridPosition end);
    void SelectCell(const Shared<GridCellData>& cell, bool justSelected);
    void ForgetRun();
    Shared<GridCellData> GetGridCellAt(Vector2 point) const;
    Shared<GridCellData> GetClosestGridCell(Vector2 point) const;

    // How letters move, in GridHandlerMoves.cpp.
    void MoveChar(GridPosition from, GridPosition to);
    void StartMove(GridPosition from, GridPosition to);
    std::vector<Ref<GridLetterTile>> TakeTiles(); // off the grid
    Ref<GridLetterTile> TakeFor(GridPosition at, std::vector<Ref<GridLetterTile>>& tiles) const;
    void Glide(GridCellData& cell, const Ref<GridLetterTile>& tile);
    void OnTileMoved(Ref<Object>) { --_numTilesMoving; }
    void CloseGaps();
    bool IsShiftNeeded(int& firstNonBlankCol, int& lastNonBlankCol, int& blankCol) const;
    void ShiftTiles(int startCol, int endCol, int colInc, bool setBoardData);
    void ShiftColumn(int col, int shiftAmount, bool setBoardData);
    Routine ShiftOnceStill(int firstNonBlankCol, int lastNonBlankCol);
    Routine LayOutNewBoard(Action moveAnimCompleteAction);

    SelectableWords _selectableWords;
    SelectState _selectState = SelectState::None;
    Shared<GridCellData> _selectStart, _selectEnd;
    Ref<GridLetterTile> _pressedTile;
    Cells _selectedGridCells; // as the letters are read
    std::string _selectedWord, _selectedVisualWord;
    int _numTilesMoving = 0;
    bool _toldSelecting = false;
    Routine _shifting, _layingOut;
};

} // namespace Quillmere
