/*
 * Builds the crossword of a level out of pooled objects and tells which tiles belong to a word.
 * Setup empties the board, drops saved progress that doesn't fit the level (except in a mini
 * game), lays out placements, puts tiles where words have letters and then shows the progress.
 * Crossing words share one tile, which wordBoardCells holds by row and column. Initialize has to
 * come before Setup, because it makes the pools. While a hint is picked, the board rises above a
 * dark screen and hidden letters get frames.
 */
#include "level/WordBoardGrid.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/EventRecords.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/render/Renderer.h"
#include "engine/ui/FitToContent.h"
#include "engine/ui/GridLayout.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/CanvasLift.h"
#include "ui/ObjectsPool.h"
#include "ui/UIAnimation.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

using State = WordBoardCell::State;
using SelectedType = WordBoardCell::SelectedType;

static constexpr int Raised = 20, AboveBoard = 21; // in front of the screen

static std::size_t At(int index) { return static_cast<std::size_t>(index); }

void WordBoardGrid::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WordBoard>(), WordBoardGrid, maxCellSize, cellSpacing, wordBoardCellPrefab,
           _blackScreenButton, _additionalContainer, _cursorTutorial);
}

void WordBoardGrid::CreatePools() {
    _gameFeature = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo;
    auto placement = Object::New("cell_template", &Host(), false);
    auto idle = ObjectsPool::CreatePoolContainer(&Host(), "pool_container");
    constexpr int first = 9;
    // The layout arranges placements, not tiles, so a spot without a letter still takes its room
    // and a tile can be scaled inside its placement.
    cellPlacementPool = MakeOwned<ObjectsPool>(placement, first, idle);
    wordBoardCellPool = MakeOwned<ObjectsPool>(&wordBoardCellPrefab->Host(), first, idle);
    boardContainer = Object::New("board_container", &Host());
    boardContainer->Add<GridLayout>();
    boardContainer->Add<FitToContent>()->width = true;
}

void WordBoardGrid::Initialize() {
    CreatePools();
    if (_additionalContainer) _additionalContainer->SetAsLastSibling();
    if (!_blackScreenButton) return Log::Error("Black screen button not found");
    _blackScreenButton->clicked.Add(this, [this] { OnClickMissingForSelectingHint.Raise(); });
}

void WordBoardGrid::Clear() {
    wordBoardCellPool->ReturnAllObjectsToPool();
    cellPlacementPool->ReturnAllObjectsToPool();
    cellPlacements.clear();
    wordBoardCells.clear();
}

void WordBoardGrid::Setup(const Shared<ActiveLevel>& level) {
    Clear();
    _level = level;
    // Must come before LoadFoundedWords, or words and hints saved for another board would be shown
    // on this one.
    if (GameManager::Instance()->CurrentGameType != GameTypeEnum::MiniGameLevel) DropForeignRecord(*level);
    Build(level);
    LoadFoundedWords(*level);
}

void WordBoardGrid::Build(const Shared<ActiveLevel>& level) {
    LayOut(level->levelData->BoardRows(), level->levelData->BoardCols());
    for (const auto& word : level->levelData->Words()) PlaceWord(*word);
}

void WordBoardGrid::DropForeignRecord(const ActiveLevel& level) {
    if (level.levelSaveData->Fits(*level.levelData)) return;
    level.levelSaveData->Reset();
    RepositoryBase::CoreRepository().WordConnectGameBoard->Setup();
    level.levelSaveData->Initialize(*level.levelData);
    DataController::Instance()->ModifierData()->butterflyData->Clear(GameTypeEnum::None, false);
}

void WordBoardGrid::LayOut(int rows, int cols) {
    Vector2 size = Host().Size();
    // The largest side with which count cells and the gaps between them fit the length: for 1000,
    // 5 cells and gaps of 10 it is (1000 - 40) / 5 = 192. The smaller of both directions is used,
    // up to maxCellSize, which keeps the cells square.
    auto fit = [&](float length, int count) {
        auto n = static_cast<float>(count);
        return (length - cellSpacing * (n - 1)) / n;
    };
    gridCellSize = std::min({maxCellSize, fit(size.y, rows), fit(size.x, cols)});
    auto grid = boardContainer->Get<GridLayout>();
    grid->columns = cols;
    grid->spacing = {cellSpacing, cellSpacing};
    grid->cell = {gridCellSize, gridCellSize};
    for (int row = 0; row < rows; ++row) {
        auto& line = cellPlacements.emplace_back();
        for (int col = 0; col < cols; ++col) {
            line.push_back(cellPlacementPool->GetObject(boardContainer));
            line.back()->SetName(fmt::format("cell_{}_{}", row, col));
        }
    }
    wordBoardCells.assign(At(rows), Cells(At(cols)));
    grid->Arrange();
}

void WordBoardGrid::PlaceWord(const WordData& word) {
    for (int i = 0; i < word.Length(); ++i) {
        int row = word.RowOf(i), col = word.ColOf(i);
        auto& cell = wordBoardCells.at(At(row)).at(At(col));
        // At a crossing the later word finds the tile already made and only writes its letter
        // again.
        if (!cell) cell = CreateCell(row, col);
        cell->letterText->text = Letters::ToUtf8({&word.Letters[At(i)], 1});
        // A coin from one word is enough; without this, a crossing word that lists none here would
        // take it away.
        if (cell->HasCoin) continue;
        cell->HasCoin = _gameFeature->_includeCurrencyInLevel &&
                        std::ranges::find(word.CoinIndices, i) != word.CoinIndices.end();
        cell->SetCoinState(cell->HasCoin);
    }
}

// A pooled tile may still carry the state, coin and scale of its last use, so these are set again.
// Passing None makes SetState change the background at once and leave the flight flag off.
Ref<WordBoardCell> WordBoardGrid::CreateCell(int row, int col) {
    auto cell = wordBoardCellPool->GetObject<WordBoardCell>(cellPlacements[At(row)][At(col)]);
    cell->Row = row;
    cell->Col = col;
    cell->HasCoin = false;
    cell->OnCellClicked = {this, [this](int r, int c) { OnWordBoardCellClicked.Raise(r, c); }};
    cell->SetState(State::Blank, SelectedType::None);
    cell->SetFrameState(false);
    Vector2 size = cell->Host().Size();
    cell->Host().SetAnchoredPosition({});
    // The longer side is made to fit: a tile of 200 by 180 in a cell of 160 gets the scale 0.8.
    cell->Host().SetScale(gridCellSize / std::max(size.x, size.y));
    // Animations left over could go on changing the scale, so they end before it is set back to 1.
    UIAnimation::DestroyAllAnimations(&cell->letterText->Host());
    cell->letterText->Host().SetScale(1);
    cell->Initialize();
    return cell;
}

// Both ends are included. A word in column 3 from row 2 to 4 gives (2, 3), (3, 3) and (4, 3),
// which is the order of its letters. A position outside the board makes at() throw.
WordBoard::Cells WordBoardGrid::GetWordGridCells(const WordData& wordData) const {
    Cells cells;
    for (int row = wordData.BoardRowStartIndex; row <= wordData.BoardRowEndIndex; ++row)
        for (int col = wordData.BoardColStartIndex; col <= wordData.BoardColEndIndex; ++col)
            cells.push_back(wordBoardCells.at(At(row)).at(At(col)));
    return cells;
}

// Four tiles with coins give 4, but a single one without makes it 0. An empty word also gives 0,
// though all_of is true for it.
int WordBoardGrid::DiamondsOf(const Cells& word) {
    return std::ranges::all_of(word, [](const auto& cell) { return cell->HasCoin; })
               ? static_cast<int>(word.size())
               : 0;
}

void WordBoardGrid::SetStateBlackScreen(bool isActive) {
    // Compared before the button is switched below, so a repeated call with the same state causes
    // no second dissolve.
    if (_blackScreenButton && _blackScreenButton->Host().IsSwitchedOn() != isActive) Renderer::Dissolve(0.2f);
    if (isActive)
        CreateCanvas(&Host(), Raised);
    else
        DestroyCanvas(&Host());
    if (_blackScreenButton) _blackScreenButton->Host().SetActive(isActive);
}

void WordBoardGrid::HighlightAllNotFoundCells(const Shared<ActiveLevel>& level,
                                              const Ref<Object>& hammerBooster, bool isHightlight) {
    SetStateBlackScreen(isHightlight);
    if (isHightlight) {
        CreateCanvas(hammerBooster, AboveBoard); // a second press takes it back
    } else {
        DestroyCanvas(hammerBooster);
        if (_cursorTutorial) _cursorTutorial->SetActive(false);
        DestroyCanvas(_cursorTutorial);
    }
    for (const auto& word : level->levelData->Words()) {
        auto cells = GetWordGridCells(*word);
        for (int i = 0; i < word->Length(); ++i)
            cells[At(i)]->SetFrameState(isHightlight &&
                                        level->levelSaveData->LetterAt(*word, i) == LevelSaveData::Hidden);
    }
}

void WordBoardGrid::ShowCursorTutorial() {
    if (!_cursorTutorial || !_level) return;
    _cursorTutorial->SetActive(true);
    CreateCanvas(_cursorTutorial, AboveBoard);
    // The frames mark the candidates, so HighlightAllNotFoundCells has to run first. The cursor
    // goes to the first framed tile in the order of the words; with none it stays where it was.
    for (const auto& word : _level->levelData->Words())
        for (const auto& cell : GetWordGridCells(*word))
            if (cell->IsFrameActivated()) {
                _cursorTutorial->SetRotation(0);
                return _cursorTutorial->SetWorldPosition(cell->Host().WorldPosition());
            }
}

void WordBoardGrid::StopCellsAnimations() {
    // Spots without a letter hold null and are passed over.
    for (const auto& line : wordBoardCells)
        for (const auto& cell : line)
            if (cell) cell->TryDisableEffects();
}

} // namespace Quillmere
