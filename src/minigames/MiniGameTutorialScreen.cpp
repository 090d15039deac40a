#include "minigames/MiniGameTutorialScreen.h"

namespace Quillmere {

Routine MiniGameTutorialScreen::ShowLater(Ref<Object> hint) {
    co_await Seconds(TIME_WAIT_FOR_TUTORIAL);
    if (hint) hint->SetActive(true);
}

void MiniGameTutorialScreen::StopTutorial() {
    _waiting.Stop();
    if (_tutorialObject) _tutorialObject->SetActive(false);
}

} // namespace Quillmere
