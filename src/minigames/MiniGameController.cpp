#include "minigames/MiniGameController.h"

namespace Quillmere {

void MiniGameController::Init(Shared<MiniGameConfig> config) {
    _currentMiniGame = std::move(config);
    IsActiveGame = false;
    if (_currentMiniGame) _currentMiniGame->InitScreen();
}

// Where there is nothing to play, the story goes on as after a game.
void MiniGameController::StartMiniGame(Action endGame) {
    if (!_currentMiniGame) return;
    _actionEndGame = std::move(endGame);
    IsActiveGame = _currentMiniGame->StartMiniGame(this);
    if (IsActiveGame) return;
    _currentMiniGame = {};
    std::exchange(_actionEndGame, {})();
}

// A game that is won while it is skipped closes twice, but ends once.
void MiniGameController::CloseMiniGame() {
    auto closed = std::exchange(_currentMiniGame, {});
    if (closed) closed->CloseMiniGame();
    IsActiveGame = false;
    std::exchange(_actionEndGame, {})();
}

} // namespace Quillmere
