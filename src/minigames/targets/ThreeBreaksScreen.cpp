/*
 * Counts breaks until a win or a skip, tells the subclass each number, and closes the screen at
 * the third.
 */
#include "minigames/targets/ThreeBreaksScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void ThreeBreaksScreen::OnMountClick() {
    if (_isWin || _isSkip) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    OnBreak(++_clicksCount);
    StopTutorial();
    if (_clicksCount < 3) return;
    SetWon();
    PlayAfter(1, "Hide");
}

} // namespace Quillmere
