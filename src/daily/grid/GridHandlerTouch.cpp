/*
 * Turns pointer events into a straight run of tiles and hands the finished run on to be judged.
 * Press, drag and release go through ApplyPosition, which updates _selectStart and _selectEnd and
 * rebuilds the selection only when one of them changed. The rebuild compares the new run with the
 * previous one to choose sounds and effects. Nothing is applied while tiles move or IsCanSelected
 * is false.
 */
#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/GameBoardTutorial.h"
#include "daily/grid/GridHandler.h"
#include "engine/data/Letters.h"
#include "level/GameController.h"

#include <algorithm>

// How a finger selects a run of letters.
namespace Quillmere {

// A letter pressed while others still move begins the run as soon as they stand.
void GridHandler::OnPointerDown(const PointerEvent& event) {
    auto pressed = GetGridCellAt(gridContainer->ToLocal(event.world));
    // The tile is remembered, not its cell, since a fall or shift may put it into another cell
    // before swiping is allowed.
    _pressedTile = pressed ? pressed->Tile() : Ref<GridLetterTile>();
    if (!CanSwipe()) return;
    ApplyPosition(event);
    // Set only for a press that could swipe at once. A run that begins later, from a drag, is
    // announced neither at its start nor at its end.
    _toldSelecting = true;
    OnSetStateSelectingWordsAction(true);
}

void GridHandler::OnDrag(const PointerEvent& event) {
    if (CanSwipe()) ApplyPosition(event);
}

// The screen hears only of the end of what it heard begin: it may have locked itself meanwhile.
void GridHandler::OnPointerUp(const PointerEvent& event) {
    // The exchange stands first so that the flag is reset even when the tutorial suppresses the
    // call.
    if (std::exchange(_toldSelecting, false) &&
        !GameBoardLogic::Current()->GameBoardTutorial()->IsTutorialActive())
        OnSetStateSelectingWordsAction(false);
    bool isJudged = CanSwipe();
    // A pressed tile that waited for the board to stand is still selected here, even if no drag
    // came in between.
    if (isJudged && (_selectState == SelectState::Selecting || _pressedTile)) ApplyPosition(event);
    Cells run = _selectedGridCells, covered;
    std::string word = _selectedWord;
    // Run and word are copied above because this empties them. It comes before OnWordSelected, so
    // that handlers which move tiles meet no open selection.
    ForgetRun();
    if (!isJudged || run.empty()) return;
    std::ranges::copy_if(run, std::back_inserter(covered),
                         [](const auto& cell) { return cell->Tile()->IsHideLetter; });
    OnWordSelected.Raise(word, GetGridCellPositions(run), covered);
}

bool GridHandler::CanSwipe() const {
    return _numTilesMoving == 0 && GameBoardLogic::Current()->IsCanSelected;
}

void GridHandler::ForgetRun() {
    // Must come before the clear, as it finds the tiles through _selectedGridCells.
    DeselectTiles();
    _selectedGridCells.clear();
    _selectedWord.clear();
    _selectState = SelectState::None;
    _selectStart = _selectEnd = {};
    _pressedTile = {};
}

void GridHandler::ApplyPosition(const PointerEvent& event) {
    Vector2 point = gridContainer->ToLocal(event.world);
    // A finger above the upper edge leaves the run as it was: with a height of 800, points over
    // 400 are ignored.
    if (point.y > Host().Size().y / 2) return;
    auto start = _selectStart, end = _selectEnd;
    if (_selectState == SelectState::None) SetSelectStart(point);
    if (_selectState == SelectState::Selecting) SetSelectEnd(point);
    // If no run could begin, both ends are still empty and equal, so this return also keeps the
    // lines below from using empty cells.
    if (start == _selectStart && end == _selectEnd) return;
    DeselectTiles();
    SetSelectedTiles(_selectStart->Position(), _selectEnd->Position());
}

void GridHandler::SetSelectStart(Vector2 point) {
    auto cell = GetGridCellAt(point);
    // The remembered tile wins over whatever lies under the finger now, and it is used up by the
    // first attempt.
    if (auto pressed = std::exchange(_pressedTile, {}))
        for (const Cells& row : grid)
            for (const auto& one : row)
                if (one->Tile() == pressed) cell = one;
    if (!cell || !CanSelect(*cell)) return;
    _selectStart = _selectEnd = cell;
    _selectState = SelectState::Selecting;
    GameManager::Instance()->GameController()->OnHideDropSettingAction.Raise();
}

// Runs are straight: a slanting one follows its longer side.
void GridHandler::SetSelectEnd(Vector2 point) {
    auto closest = GetClosestGridCell(point);
    if (!closest || !CanSelect(*closest)) return;
    // From row 2, column 1 to a closest cell at row 3, column 5, the column distance 4 beats 1, so
    // the run ends at row 2, column 5. A tie runs along the row.
    bool isVertical = std::abs(closest->row - _selectStart->row) > std::abs(closest->col - _selectStart->col);
    _selectEnd =
        isVertical ? CellAt({closest->row, _selectStart->col}) : CellAt({_selectStart->row, closest->col});
}

bool GridHandler::CanSelect(const GridCellData& cell) {
    auto tile = cell.Tile();
    return tile && tile->CanSelect();
}

Shared<GridHandler::GridCellData> GridHandler::GetGridCellAt(Vector2 point) const {
    Vector2 half{activeTileSize / 2, activeTileSize / 2};
    for (const Cells& row : grid)
        for (const auto& cell : row)
            if (Vector2 at = GetCellPosition(cell->row, cell->col);
                Rect{at - half, at + half}.Contains(point))
                return cell;
    return {};
}

Shared<GridHandler::GridCellData> GridHandler::GetClosestGridCell(Vector2 point) const {
    Shared<GridCellData> closest;
    float least = 0;
    for (const Cells& row : grid)
        for (const auto& cell : row) {
            float distance = Distance(point, GetCellPosition(cell->row, cell->col));
            // On equal distance the cell met first stays. A finger beside the grid still gets a
            // cell; only a grid without cells gives none.
            if (closest && distance >= least) continue;
            closest = cell;
            least = distance;
        }
    return closest;
}

void GridHandler::SetSelectedTiles(GridPosition start, GridPosition end) {
    Cells before = std::exchange(_selectedGridCells, {});
    _selectedWord.clear();
    _selectedVisualWord.clear();
    // The signs give a step of one cell: from column 1 to 4 in one row it is {0, 1}. Both ends
    // must share a row or column, or the walk could miss its end; SetSelectEnd sees to that.
    GridPosition step{(end.row > start.row) - (end.row < start.row),
                      (end.col > start.col) - (end.col < start.col)};
    for (GridPosition at = start;; at = {at.row + step.row, at.col + step.col}) {
        const auto& cell = CellAt(at);
        // Empty cells are passed over, while an occupied one that can't be selected ends the walk.
        if (cell->cell) {
            if (!CanSelect(*cell)) return;
            SelectCell(cell, std::ranges::find(before, cell) == before.end());
        }
        if (at == end) break;
    }
    // The value passed with the sound grows with the run: 1 for one letter, 1.3 for four. A run of
    // unchanged length makes no sound.
    if (_selectedGridCells.size() > before.size())
        SoundManager::PlayEffect(ClipType::Swipe,
                                 1 + 0.1f * static_cast<float>(_selectedGridCells.size() - 1));
    else if (_selectedGridCells.size() < before.size())
        SoundManager::PlayEffect(ClipType::SwipeRevers);
    OnSelectedWordChanged.Raise(_selectedVisualWord);
}

void GridHandler::SelectCell(const Shared<GridCellData>& cell, bool justSelected) {
    auto tile = cell->Tile();
    if (justSelected) tile->Host().SetAsLastSibling();
    tile->SetSelected(true, justSelected);
    if (IsBonusGame()) SetCellsToFlyContainer({cell});
    _selectedGridCells.push_back(cell);
    std::string letter = Letters::ToUtf8({&cell->letter, 1});
    _selectedWord += letter;
    // With the middle letter covered, CAT is kept as CAT for judging but shown as C*T.
    _selectedVisualWord += tile->IsHideLetter ? "*" : letter;
}

void GridHandler::DeselectTiles() {
    for (const auto& cell : _selectedGridCells)
        if (auto tile = cell->Tile()) tile->SetSelected(false, false);
}

} // namespace Quillmere
