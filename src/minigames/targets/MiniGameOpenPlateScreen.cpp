/*
 * Opens the plate one stage further with each tap on a crack and closes the screen after the
 * third.
 */
#include "minigames/targets/MiniGameOpenPlateScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameOpenPlateScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    for (const auto& crack : _cracks) crack->Init({this, &MiniGameOpenPlateScreen::OnMountClick});
}

void MiniGameOpenPlateScreen::OnMountClick() {
    if (_isWin || _isSkip) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    constexpr const char* stages[] = {"Open_1", "Open_2", "Open_3"};
    // Picks the stage before the count rises: 0 gives Open_1 and 2 gives Open_3.
    _plateAnim->Play(stages[_clicksCount++]);
    _isWin = _clicksCount == 3;
    if (_isWin) PlayAfter(1, "Hide");
    StopTutorial();
}

} // namespace Quillmere
