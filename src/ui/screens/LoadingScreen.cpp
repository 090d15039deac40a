/*
 * Hands the loading view its job when the screen shows: fetch the given bundle, with a way back to
 * the root screen, or load the main scene if there is none.
 */
#include "ui/screens/LoadingScreen.h"

#include "core/sound/SoundManager.h"
#include "ui/GUIController.h"

namespace Quillmere {

// Belongs before the showing, since OnShow reads both values.
void LoadingScreen::Init(std::optional<std::string> bundle, Action loadDlcComplete) {
    _bundle = std::move(bundle);
    _loadDlcComplete = std::move(loadDlcComplete);
}

void LoadingScreen::OnShow() {
    SoundManager::PlayEffect(ClipType::Alert);
    if (_bundle)
        _loadingContent->LoadDlc(*_bundle, _loadDlcComplete,
                                 [] { GUIController::Instance()->ShowCurrentRootScreen(); });
    else
        _loadingContent->LoadScene();
}

} // namespace Quillmere
