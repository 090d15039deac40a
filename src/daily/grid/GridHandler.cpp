/*
 * Holds the daily board as rows of cells and fills them with letter tiles from a pool. Setup
 * clears the last board, takes over the save data and lays out the new one: fitting sets
 * activeTileSize, from which positions and scales follow. The letters come from the board's
 * characters, while the grid records which tile stands on which cell, with row 0 at the bottom.
 * The remaining methods turn positions into cells, tiles or world points to lock, mark or
 * re-parent them. Initialize must run first, since it makes the pool and, if need be, the
 * container.
 */
#include "daily/grid/GridHandler.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/GridCoinCell.h"
#include "daily/grid/WordListHandler.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"

#include <algorithm>
#include <array>

namespace Quillmere {

void GridHandler::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), GridHandler, _letterTilePrefab, gridContainer, flyContainer);
}

bool GridHandler::IsBonusGame() {
    return GameManager::Instance()->CurrentGameType == GameTypeEnum::BonusGame;
}

Ref<GridCoinCell> GridHandler::GridCellData::CoinCell() const { return cell.As<GridCoinCell>(); }

void GridHandler::Initialize() {
    // A prefab set through the described fields wins over the one from the settings.
    if (!_letterTilePrefab)
        _letterTilePrefab =
            RepositoryBase::ConfigRepository().GameSettings->GetGridSetting().GetGridLetterPrefab();
    if (!gridContainer) {
        gridContainer = Object::New("grid_container", &Host());
        // Stretched from corner to corner with no size of its own to add, the container follows
        // the size of the host. GetCellPosition relies on its height.
        gridContainer->SetAnchors({0, 0}, {1, 1});
        gridContainer->SetSizeDelta({0, 0});
        gridContainer->SetSiblingIndex(0);
    }
    letterTilePool = MakeOwned<ObjectsPool>(&_letterTilePrefab->Host(), 0, gridContainer);
    Host().SetActive(false);
}

void GridHandler::Setup(Shared<Daily::LevelSaveData> levelSaveData, bool isCreateNew) {
    // Empties the grid too, so the cells are built anew and none keeps a tile of the last board.
    Clear(false);
    activeLevelSaveData = std::move(levelSaveData);
    SetupGrid(isCreateNew);
}

// What still moves or flies ends here, or it would go on with a tile that serves the next board.
void GridHandler::Clear(bool) {
    _shifting.Stop();
    _layingOut.Stop();
    for (const auto& tile : letterTilePool->GetPoolObjects()) {
        Tween::KillAll(&tile->Host());
        tile->Get<GridLetterTile>()->StopEffects();
    }
    letterTilePool->ReturnAllObjectsToPool();
    ForgetRun();
    // The moves that were being counted have just been ended.
    _numTilesMoving = 0;
    grid.clear();
}

void GridHandler::SetupGrid(bool isCreateNew) {
    FitTiles(Host().Size(), false);
    Vector2 tile = _letterTilePrefab->Host().Size();
    // The larger ratio makes a tile cover its square cell both ways, whereas FittingScale takes
    // the smaller to stay inside it. With an activeTileSize of 60 and a prefab of 100 by 120 that
    // is 0.6 here and 0.5 there.
    CreateCells(isCreateNew, std::max(activeTileSize / tile.x, activeTileSize / tile.y));
}

void GridHandler::FitTiles(Vector2 area, bool isSquare) {
    Vector2 tile = _letterTilePrefab->Host().Size();
    // Tiles shrink to fit but do not grow beyond the prefab. With a prefab of 120 by 120, an area
    // of 600 by 800, 6 columns and 10 rows, the width is 100, the height 80 and the result 80. A
    // square fit leaves the height of the area out and gives 100.
    float width = std::min(tile.x, area.x / static_cast<float>(Cols()));
    float height = isSquare ? width : std::min(tile.y, area.y / static_cast<float>(Rows()));
    Log::Info("Calculate activeTileSize: {} {}", width, height);
    activeTileSize = std::min(width, height);
}

float GridHandler::FittingScale() const {
    Vector2 tile = _letterTilePrefab->Host().Size();
    return std::min(activeTileSize / tile.x, activeTileSize / tile.y);
}

void GridHandler::CreateCells(bool isCreateNew, float tileScale) {
    GrowGrid();
    for (const Cells& row : grid)
        for (const auto& cell : row) {
            // A character of zero stands for no letter: the cell stays in the grid without a tile.
            if (!BoardChar(cell->row, cell->col)) continue;
            auto tile = letterTilePool->GetObject<GridLetterTile>(gridContainer);
            tile->Host().SetAnchoredPosition(GetCellPosition(cell->row, cell->col));
            if (!isCreateNew) tile->StartColumnIndex = cell->col, tile->StartRowIndex = cell->row;
            PutTile(*cell, tile, tileScale);
        }
}

void GridHandler::GrowGrid() {
    while (static_cast<int>(grid.size()) < Rows()) grid.emplace_back();
    // Takes the larger of the present and the needed width, so growing drops no cells and existing
    // ones keep their tiles. From 5 by 5 to 6 rows and 7 columns, the old rows get 2 cells more
    // and the new row gets 7.
    std::size_t cols = std::max(grid.empty() ? 0 : grid[0].size(), static_cast<std::size_t>(Cols()));
    for (int row = 0; row < static_cast<int>(grid.size()); ++row)
        for (Cells& cells = grid[static_cast<std::size_t>(row)]; cells.size() < cols;)
            cells.push_back(MakeShared<GridCellData>(row, static_cast<int>(cells.size())));
}

// It takes on what the board says of the cell.
void GridHandler::PutTile(GridCellData& cell, const Ref<GridLetterTile>& tile, float tileScale) {
    // The letter is read afresh from the board, so the board must be up to date before a tile is
    // put down.
    cell.letter = BoardChar(cell.row, cell.col);
    cell.cell = tile;
    cell.isBlank = false;
    // A cell may have no info. Its tile then belongs to no word, and the index falls back to 0.
    // Both values must be set before IsHideLetter is asked below.
    auto info = InfoAt(cell.row, cell.col);
    tile->Word = info ? info->Word : "";
    tile->HideLetterInIndexWord = info ? info->LetterIndexInWord : 0;
    tile->Host().SetScale(tileScale);
    tile->Setup(cell.letter, IsHideLetter(tile->Word, cell.letter, tile->HideLetterInIndexWord));
}

Vector2 GridHandler::GetCellPosition(int row, int col) const {
    // Columns are centred on x = 0 and rows are counted up from the container's lower edge. With a
    // tile size of 100, 5 columns and a height of 1000, column 0 lies at 100 * (0 - 2) = -200 and
    // row 0 at 50 - 500 = -450.
    auto cols = static_cast<float>(Cols() - 1);
    return {activeTileSize * (static_cast<float>(col) - cols / 2),
            activeTileSize * (static_cast<float>(row) + 0.5f) - gridContainer->Size().y / 2};
}

// Hands out a reference into the board's own data, so writing through it changes the board
// although the method is const. Positions outside it make at() throw.
char16_t& GridHandler::BoardChar(int row, int col) const {
    return Board().board.at(static_cast<std::size_t>(row)).boardChars.at(static_cast<std::size_t>(col));
}

Shared<BoardData::BoardSave::BoardCellInfo> GridHandler::InfoAt(int row, int col) const {
    const auto& infos = Board().board.at(static_cast<std::size_t>(row)).boardCells;
    auto at = static_cast<std::size_t>(col);
    // The list of infos may be shorter than the row, and the cells beyond its end then have none.
    return at < infos.size() ? infos[at] : Shared<BoardData::BoardSave::BoardCellInfo>();
}

const Shared<GridHandler::GridCellData>& GridHandler::CellAt(GridPosition at) const {
    // A negative index becomes a huge unsigned one, so at() rejects it as well.
    return grid.at(static_cast<std::size_t>(at.row)).at(static_cast<std::size_t>(at.col));
}

template <class Call> void GridHandler::ForEachTile(Call call) const {
    for (const Cells& row : grid)
        for (const auto& cell : row)
            if (auto tile = cell->Tile()) call(*tile);
}

GridPositions GridHandler::GetGridCellPositions(const Cells& cells) {
    GridPositions positions;
    for (const auto& cell : cells) positions.push_back(cell->Position());
    return positions;
}

GridHandler::Cells GridHandler::GetGridCellsAtPositions(const GridPositions& positions) const {
    Cells cells;
    for (GridPosition at : positions) cells.push_back(CellAt(at));
    return cells;
}

// Keeps one entry per position, empty where no tile stands, so that results can be matched by
// index. Callers have to test the entries.
std::vector<Ref<GridLetterTile>> GridHandler::GetLetterTiles(const GridPositions& positions) const {
    std::vector<Ref<GridLetterTile>> tiles;
    for (GridPosition at : positions) tiles.push_back(CellAt(at)->Tile());
    return tiles;
}

Ref<GridLetterTile> GridHandler::GetLetterCell(int row, int col) const {
    // Tested first, so a position off the board gives an empty reference where CellAt would throw.
    bool isInside = row >= 0 && row < Rows() && col >= 0 && col < Cols();
    return isInside ? CellAt({row, col})->Tile() : Ref<GridLetterTile>();
}

Ref<GridLetterTile> GridHandler::GetLetterCell(const SelectableWord& word, int letterIndex) const {
    return CellAt(GetSelectableWordLetterPosition(word, letterIndex))->Tile();
}

// Finds the word on the grid by its letters and returns the world positions of its first and last
// cell, or an empty list if it is not there.
std::vector<Vector2> GridHandler::WayOf(const std::string& word) const {
    std::u16string letters = Letters::ToUtf16(word);
    auto spells = [&](GridPosition from, GridPosition step) {
        for (char16_t letter : letters) {
            // GetLetterCell comes first because it checks the bounds, so CellAt is reached only
            // inside the board.
            if (!GetLetterCell(from.row, from.col) || CellAt(from)->letter != letter) return false;
            from = {from.row + step.row, from.col + step.col};
        }
        return true;
    };
    auto worldAt = [&](GridPosition at) { return gridContainer->ToWorld(GetCellPosition(at.row, at.col)); };
    // Steps from the first letter to the last: a word of 5 letters that starts at (2, 0) and runs
    // by (0, 1) ends at (2, 4).
    int last = static_cast<int>(letters.size()) - 1;
    // Cells are tried from the bottom row up, and from each one the directions right, down, left
    // and up. The first match wins if the word can be read in several places.
    for (const Cells& row : grid)
        for (const auto& cell : row)
            for (GridPosition step : std::array<GridPosition, 4>{{{0, 1}, {-1, 0}, {0, -1}, {1, 0}}})
                if (GridPosition at = cell->Position(); spells(at, step))
                    return {worldAt(at), worldAt({at.row + step.row * last, at.col + step.col * last})};
    return {};
}

void GridHandler::ActiveAllCells() {
    Log::Info("ActiveAllCells: {}", grid.size());
    ShowTiles();
    ForEachTile([](GridLetterTile& tile) { tile.SetCanSelect(true); });
}

void GridHandler::ShowTiles() {
    ForEachTile([](GridLetterTile& tile) { tile.Show(); });
}

void GridHandler::LockAllCells() {
    Log::Info("LockAllCells");
    ForEachTile([](GridLetterTile& tile) { tile.SetCanSelect(false); });
}

void GridHandler::UnlockAllCells() {
    Log::Info("UnlockAllCells");
    ForEachTile([](GridLetterTile& tile) { tile.SetCanSelect(true); });
}

void GridHandler::SetCellsParent(const std::vector<Ref<GridLetterTile>>& tiles, const Ref<Object>& parent) {
    for (const auto& tile : tiles)
        if (tile) tile->Host().SetParent(parent);
}

void GridHandler::SetCellsToFlyContainer(const Cells& cells) {
    // Without a fly container the tiles stay under their present parent.
    if (flyContainer) SetCellsParent(GetLetterTiles(GetGridCellPositions(cells)), flyContainer);
}

void GridHandler::SetCellsToGridContainer(const Cells& cells) {
    SetCellsParent(GetLetterTiles(GetGridCellPositions(cells)), gridContainer);
}

void GridHandler::PrintGrid() const {
    // The top row is stored last, so going backwards logs the board the way it looks on screen.
    for (auto row = grid.rbegin(); row != grid.rend(); ++row) {
        std::u16string line;
        for (const auto& cell : *row) line += cell->isCoin ? u'+' : cell->isBlank ? u'_' : cell->letter;
        Log::Info("{}", Letters::ToUtf8(line));
    }
}

void GridHandler::NotifyWordNotValid(const GridPositions& positions) {
    for (const auto& tile : GetLetterTiles(positions))
        if (tile) tile->Shake();
}

void GridHandler::NotifyWordAlreadyFound(const GridPositions& positions) {
    for (const auto& tile : GetLetterTiles(positions))
        if (tile) tile->Twist();
}

bool GridHandler::ShowHint(const SelectableWord& word, int letterIndex) {
    auto tile = GetLetterCell(word, letterIndex);
    // Tells the caller that nothing new was revealed, and plays no sound. The tile is used without
    // a test, so the letter must stand on a filled cell.
    if (tile->IsHintDisplayed()) return false;
    SoundManager::PlayEffect(ClipType::Alpha);
    tile->ShowHint(false);
    return true;
}

// Up to the last letter revealed; none for a word that has no entry.
static GridPositions RevealedLetters(const std::map<std::string, int>& hints, const SelectableWord& word) {
    GridPositions positions;
    auto last = hints.find(word.word);
    // The stored number is the index of the last revealed letter, not a count: 2 gives the letters
    // 0, 1 and 2. The test for end() guards the read of the entry after it.
    for (int i = 0; last != hints.end() && i <= last->second; ++i)
        positions.push_back(GridHandler::GetSelectableWordLetterPosition(word, i));
    return positions;
}

// After letters have moved. A letter that shows stays shown, whoever revealed it.
void GridHandler::UpdateTileHints(bool, bool testHideAllHints) {
    // Hides the hints on the whole grid and leaves out the restoring below.
    if (testHideAllHints) return ForEachTile([](GridLetterTile& tile) { tile.HideHint(); });
    for (const auto& word : _selectableWords)
        for (const auto& tile : GetLetterTiles(RevealedLetters(activeLevelSaveData->tileHints, *word)))
            if (tile) tile->ShowHint(false);
}

// Looks among the letters recorded in letterHints, not tileHints, and uncovers one tile that bears
// the given letter.
void GridHandler::ShowFirstLetter(const SelectableWordLetter& word, char16_t letter) {
    auto positions = RevealedLetters(activeLevelSaveData->letterHints, word);
    // Puts the candidates in the order of their positions, which may differ from the order in a
    // word that runs backwards.
    std::ranges::sort(positions);
    for (const auto& cell : GetGridCellsAtPositions(positions)) {
        auto tile = cell->Tile();
        // Passes over missing tiles, tiles that already show a hint and other letters. The loop
        // ends with the first match, so a repeated letter is uncovered in one place per call.
        if (!tile || tile->IsHintDisplayed() || cell->letter != letter) continue;
        return tile->SetHideLetter(false);
    }
}

bool GridHandler::IsHideLetter(const std::string& word, char16_t letter, int letterIndex) const {
    // The order matters, as the last call dereferences the level data tested before it. With the
    // feature off or no level data, no letter is hidden.
    return RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->useHideSymbols &&
           GameBoardLogic::Current()->ActiveLevelData() &&
           WordListHandler::IsHideLetter(*GameBoardLogic::Current()->ActiveLevelData(), word, letter,
                                         letterIndex);
}

} // namespace Quillmere
