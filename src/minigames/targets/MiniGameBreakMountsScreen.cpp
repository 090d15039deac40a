/*
 * Counts the taps on the mounts, with a sound for each, and closes the screen at the third.
 */
#include "minigames/targets/MiniGameBreakMountsScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameBreakMountsScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    for (const auto& mount : _mounts) mount->Init({this, &MiniGameBreakMountsScreen::OnMountClick});
}

void MiniGameBreakMountsScreen::OnMountClick() {
    if (_isWin || _isSkip) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    // The count rises before it is compared, so the third tap wins.
    _isWin = ++_clicksCount == 3;
    if (_isWin) PlayAfter(1, "Hide");
    StopTutorial();
}

} // namespace Quillmere
