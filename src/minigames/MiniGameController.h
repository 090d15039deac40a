#pragma once

#include "minigames/MiniGameConfig.h"

namespace Quillmere {

// Starts a mini-game for the story, and tells it when that is over.
class MiniGameController : public Component {
public:
    bool IsActiveGame = false; // from its start to its end

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    const Shared<MiniGameConfig>& CurrentMiniGameConfig() const { return _currentMiniGame; }

    void Init(Shared<MiniGameConfig> config);
    void StartMiniGame(Action endGame);
    void CloseMiniGame();

private:
    Shared<MiniGameConfig> _currentMiniGame;
    Action _actionEndGame;
};

} // namespace Quillmere
