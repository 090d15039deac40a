/*
 * Closes the cheats, starts the configured mini-game, and brings back the cheat panel and the main
 * screen through the callback.
 */
#include "cheats/tabs/MiniGame.h"

#include "cheats/CheatTool.h"
#include "cheats/SetTask.h"
#include "core/GameManager.h"
#include "minigames/MiniGameController.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void MiniGame::Init(Action closeCheatAction) {
    _closeCheatAction = std::move(closeCheatAction);
    // Without a config there is nothing to start, so the button gets no task.
    if (_config) SetTask(_playMiniGameButton, {this, &MiniGame::OnPlayMiniGameClicked});
}

void MiniGame::OnPlayMiniGameClicked() {
    _closeCheatAction();
    auto games = GameManager::Instance()->GetMiniGameController();
    games->Init(_config);
    // Captures nothing, so it doesn't depend on this button still existing.
    games->StartMiniGame([] {
        CheatTool::Instance()->ShowPanel();
        GUIController::Instance()->ShowScreen<MainScreen>(true);
    });
}

} // namespace Quillmere
