/*
 * Leads the player through a word on the daily grid. ShowTutorial locks the grid, takes a word
 * from the tutorial's data or else from the hint search, and lifts its tiles into the tutorial
 * container, where a cursor swipes over them in a loop. StopTutorial ends the cursor and puts the
 * tiles back. The two share the list of lifted tiles, the cursor routine and the active flag.
 * Stopping does not unlock the rest of the grid.
 */
#include "daily/grid/GameBoardTutorial.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "daily/GameBoardLogic.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void GameBoardTutorial::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameBoardTutorial, tutorialContainer, tutorialBackgroundCG,
           cursorTutorial);
}

// A step that no word on the grid serves is complete at once.
void GameBoardTutorial::ShowTutorial(TutorialType tutorialType, int step) {
    Log::Info("ShowTutorial for GameBoardTutorial {}_{}", NameOf(tutorialType), step);
    if (tutorialType != TutorialType::DailyLevel) return;
    auto logic = GameBoardLogic::Current();
    // Has to precede the lifting, which makes the tiles of the chosen word selectable again.
    logic->GridHandler()->LockAllCells();
    bool teachesReading = step == 7 || step == 8; // of words that run backwards
    Shared<SelectableWord> hintWord;
    int hintIndex = 0;
    bool hasLetters = step == 5; // the step that speaks of a word which shows some of them
    // The second search runs when the first was skipped or found nothing, so it cannot replace a
    // word already found.
    bool hasHint = (hasLetters && logic->IsCanInSelectHint(false, hintWord, hintIndex, true)) ||
                   logic->IsCanInSelectHint(teachesReading, hintWord, hintIndex, false);
    // The word set in the tutorial's data goes first. The hint word serves when there is none or
    // its end cells have no tiles.
    _isTutorialActive = TryTutorialSelectWord(TutorialManager::Instance()->GetTutorial(tutorialType, step));
    if (!_isTutorialActive && hasHint) {
        _isTutorialActive =
            TryLift(GridHandler::GetSelectableWordLetterPosition(*hintWord, 0),
                    GridHandler::GetSelectableWordLetterPosition(*hintWord, hintWord->Length() - 1));
    }
    if (_isTutorialActive) return;
    logic->AdditionActionWordSelected();
    StopTutorial(false);
}

bool GameBoardTutorial::TryTutorialSelectWord(const Shared<Tutorial>& tutorial) {
    // The cast gives null for a tutorial of another type, and the tests below then lead to the
    // hint word.
    auto* daily = dynamic_cast<TutorialDailyLevel*>(tutorial.Find());
    auto* word = daily ? daily->GetTutorialWords(GameManager::Instance()->CurrentLanguageType) : nullptr;
    if (!word || !word->_useWordCells) return false;
    const auto& cells = word->_wordCells;
    return TryLift({cells._startRowIndex, cells._startColumnIndex},
                   {cells._endRowIndex, cells._endColumnIndex});
}

bool GameBoardTutorial::TryLift(GridPosition start, GridPosition end) {
    auto grid = GameBoardLogic::Current()->GridHandler();
    auto first = grid->GetLetterCell(start.row, start.col), last = grid->GetLetterCell(end.row, end.col);
    if (!first || !last) return false;
    // Moves a coordinate one step nearer its goal and leaves it alone once there. From (4, 1) to
    // (4, 3) the walk visits (4, 1), (4, 2) and (4, 3); it works backwards and diagonally too, and
    // includes both ends.
    auto towards = [](int from, int to) { return from + (to > from) - (to < from); };
    for (GridPosition at = start;; at = {towards(at.row, end.row), towards(at.col, end.col)}) {
        // A cell without a tile between the two ends is passed over.
        if (auto tile = grid->GetLetterCell(at.row, at.col)) {
            tile->SetCanSelect(true);
            _cellsInTutorialContainer.push_back(tile);
        }
        if (at == end) break;
    }
    GridHandler::SetCellsParent(_cellsInTutorialContainer, tutorialContainer);
    // Asked before Stop, because the answer sets the delay: 0.2 seconds when a running cursor is
    // replaced, none for a first one.
    bool isRunning = !_animationCursor.Finished();
    _animationCursor.Stop();
    _animationCursor = StartAnimationTutorialCursor(&first->Host(), &last->Host(), isRunning ? 0.2f : 0);
    return true;
}

Routine GameBoardTutorial::StartAnimationTutorialCursor(Ref<Object> startCell, Ref<Object> endCell,
                                                        float delay) {
    co_await Seconds(delay);
    Tween::Fade(tutorialBackgroundCG, 1, 0.35f);
    cursorTutorial->SetAsLastSibling();
    cursorTutorial->SetActive(true);
    auto cursor = cursorTutorial->GetOrAdd<CanvasGroup>();
    // The loop ends by itself when either end tile is gone.
    while (startCell && endCell) {
        // Local positions are taken over unchanged, so the cursor's parent must share the local
        // space of the container that holds the lifted tiles.
        cursorTutorial->SetLocalPosition(startCell->LocalPosition());
        SoundManager::PlayEffect(ClipType::TutorFingerSwipe);
        // One pass lasts 2 seconds: fade in until 0.35, glide until 1, fade out until 1.35, then a
        // pause of 0.65.
        cursor->alpha = 0;
        Tween::Fade(cursor, 1, 0.35f);
        Tween::MoveLocal(cursorTutorial, endCell->LocalPosition(), 1).Ease(Easing::InOutSine);
        Tween::Fade(cursor, 0, 0.35f).Delay(1);
        co_await Seconds(2);
    }
}

// Letters that have left the grid meanwhile keep their way.
void GameBoardTutorial::StopTutorial(bool animateHideBackground) {
    _isTutorialActive = false;
    _animationCursor.Stop();
    // The fades and glides begun by the routine are tweens of their own, so they are ended
    // separately.
    Tween::KillAll(cursorTutorial);
    cursorTutorial->SetActive(false);
    Tween::KillAll(&tutorialBackgroundCG->Host());
    if (animateHideBackground)
        Tween::Fade(tutorialBackgroundCG, 0, 0.25f);
    else
        tutorialBackgroundCG->alpha = 0;
    // Empties the member first, so a second stop, such as the one from OnDisable, finds no tiles
    // to move.
    auto tiles = std::exchange(_cellsInTutorialContainer, {});
    std::erase_if(tiles,
                  [&](const auto& tile) { return !tile || tile->Host().Parent() != tutorialContainer; });
    // The current board is asked for only if tiles remain, so a stop with nothing lifted does not
    // need one.
    if (!tiles.empty())
        GridHandler::SetCellsParent(tiles, GameBoardLogic::Current()->GridHandler()->GridContainer());
}

} // namespace Quillmere
