#pragma once

#include "core/data/TutorialData.h"
#include "daily/SelectableWord.h"
#include "daily/grid/GridHandler.h"
#include "ui/tutorial/Tutorial.h"

namespace Quillmere {

// Leads the finger over a word of the daily grid: lifts its letters above the dark and locks the others.
class GameBoardTutorial : public Component {
public:
    // The daily screen waits to show what an extra word does; the board has found one meanwhile.
    bool IsWaitShowTutorialBonusWord = false, CanShowTutorialBonusWord = false;

    static void Describe(TypeBuilder& type);
    void ShowTutorial(TutorialType tutorialType, int step);
    void StopTutorial(bool animateHideBackground);
    bool IsTutorialActive() const { return _isTutorialActive; }

protected:
    void OnDisable() override { StopTutorial(false); }

private:
    bool TryTutorialSelectWord(const Shared<Tutorial>& tutorial);
    bool TryLift(GridPosition start, GridPosition end);
    Routine StartAnimationTutorialCursor(Ref<Object> startCell, Ref<Object> endCell, float delay);

    Ref<Object> tutorialContainer; // below the grid, so that lifted letters can be swiped
    Ref<CanvasGroup> tutorialBackgroundCG;
    Ref<Object> cursorTutorial;
    std::vector<Ref<GridLetterTile>> _cellsInTutorialContainer;
    Routine _animationCursor;
    bool _isTutorialActive = false;
};

} // namespace Quillmere
