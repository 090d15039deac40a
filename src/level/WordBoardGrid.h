#pragma once

#include "engine/ui/Button.h"
#include "level/WordBoard.h"
#include "ui/ObjectsPool.h"

namespace Quillmere {

struct GameFeature;

// The board of a level: a grid as large as its place allows.
class WordBoardGrid : public WordBoard {
public:
    Event<> OnClickMissingForSelectingHint; // a tap beside the cells while one is to be picked

    static void Describe(TypeBuilder& type);
    void Initialize() override;
    void Setup(const Shared<ActiveLevel>& level) override;
    void Clear() override;
    Cells GetWordGridCells(const WordData& wordData) const override;
    Cells GetWordBoardCells(const WordData& wordData) const { return GetWordGridCells(wordData); }
    static int DiamondsOf(const Cells& word); // one a cell, when each of them has a coin

    // Frames what a picked hint may open, above a dark screen.
    void HighlightAllNotFoundCells(const Shared<ActiveLevel>& level, const Ref<Object>& hammerBooster,
                                   bool isHightlight);
    void SetStateBlackScreen(bool isActive);
    void ShowCursorTutorial();
    void StopCellsAnimations();
    Ref<Object> GetAdditionalContainer() const { return _additionalContainer; }

protected:
    void CreatePools();
    void Build(const Shared<ActiveLevel>& level); // its cells, all blank
    const std::vector<Cells>& WordBoardCells() const { return wordBoardCells; }

private:
    void DropForeignRecord(const ActiveLevel& level);
    void LayOut(int rows, int cols);
    void PlaceWord(const WordData& word);
    Ref<WordBoardCell> CreateCell(int row, int col);

    float maxCellSize = 200, cellSpacing = 10;
    Ref<WordBoardCell> wordBoardCellPrefab;
    Ref<Button> _blackScreenButton;
    Ref<Object> _additionalContainer, _cursorTutorial, boardContainer;
    Owned<ObjectsPool> cellPlacementPool, wordBoardCellPool;
    float gridCellSize = 0;
    std::vector<std::vector<Ref<Object>>> cellPlacements;
    std::vector<Cells> wordBoardCells; // none where there is no letter
    Shared<ActiveLevel> _level;
    Shared<GameFeature> _gameFeature;
};

} // namespace Quillmere
