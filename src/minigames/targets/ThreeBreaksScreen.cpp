#include "minigames/targets/ThreeBreaksScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void ThreeBreaksScreen::OnMountClick() {
    if (_isWin || _isSkip) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    OnBreak(++_clicksCount);
    _isWin = _clicksCount == 3;
    if (_isWin) PlayAfter(1, "Hide");
    StopTutorial();
}

} // namespace Quillmere
