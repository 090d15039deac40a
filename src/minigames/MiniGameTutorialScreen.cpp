/*
 * Brings up a hint after a rest of TIME_WAIT_FOR_TUTORIAL seconds and takes it away again. One
 * routine, _waiting, holds the current wait; StopTutorial ends it and hides the hint, and
 * RestartTutorial does the same before it starts another.
 */
#include "minigames/MiniGameTutorialScreen.h"

#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

Routine MiniGameTutorialScreen::ShowLater(Ref<Object> hint) {
    co_await Seconds(TIME_WAIT_FOR_TUTORIAL);
    // Things may have changed during the wait: the game may be won, or the hint gone or already
    // on. A hint that is already on is not placed or faded in again.
    if (_isWin || !hint || hint->IsSwitchedOn()) co_return;
    PlaceTutorial();
    hint->SetActive(true);
    if (auto group = hint->Get<CanvasGroup>()) {
        // Starts from fully transparent, so the hint fades in over a quarter of a second. Without
        // a CanvasGroup it simply appears.
        group->alpha = 0;
        Tween::Fade(group, 1, 0.25f);
    }
}

void MiniGameTutorialScreen::StopTutorial() {
    _waiting.Stop();
    if (_tutorialObject) _tutorialObject->SetActive(false);
}

void MiniGameTutorialScreen::RestartTutorial() {
    // The old wait has to end first, or its routine could bring the hint up before the new rest is
    // over.
    StopTutorial();
    _waiting = ShowLater(_tutorialObject);
}

} // namespace Quillmere
