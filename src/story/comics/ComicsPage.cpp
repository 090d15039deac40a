/*
 * Runs a comic page either as a caption with an animation or as a mini-game, after which the comic
 * screen returns. Init must come before Show, because both ways use _targetScreen.
 */
#include "story/comics/ComicsPage.h"

#include "core/GameManager.h"
#include "minigames/MiniGameController.h"
#include "story/screens/ComicsScreen.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ComicsPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComicsPage, _animator, _miniGameConfig, localization_key,
           _endMiniGameAnimate, _fullAnimate)
        .Method("EndPage", &ComicsPage::EndPage);
}

void ComicsPage::Show() {
    Host().SetActive(true);
    if (IsMiniGameReady()) return StartMiniGame();
    _targetScreen->SetLocalizationText(localization_key);
    _targetScreen->SetSkipButtonActivity(true);
    if (_animator) _animator->Play(_fullAnimate);
}

void ComicsPage::StartMiniGame() {
    // Skipping is blocked and its button hidden, so that the comic can't move on beneath the game.
    _targetScreen->SetBlockSkip(true);
    _targetScreen->PlayFastHideDialog();
    _targetScreen->SetSkipButtonActivity(false);
    auto controller = GameManager::Instance()->GetMiniGameController();
    controller->Init(_miniGameConfig);
    controller->StartMiniGame({this, &ComicsPage::OnMiniGameEnded});
}

// The game took the place of the comic, which comes back at this page.
void ComicsPage::OnMiniGameEnded() {
    GUIController::Instance()->ShowScreen<ComicsScreen>(true);
    // Plays the closing clip directly; going through Show would test for the mini-game again.
    if (_animator) _animator->Play(_endMiniGameAnimate);
}

// Registered by name in Describe, so renaming it there breaks the clips that call it.
void ComicsPage::EndPage() { _targetScreen->TryGoToNextPageOrExit(); }

} // namespace Quillmere
