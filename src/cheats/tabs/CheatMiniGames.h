/*
 * Collects the mini-game buttons below its host and hands each the action that closes the cheats.
 * Init must run before they are pressed, since it is what gives them their task.
 */
#pragma once

#include "cheats/tabs/MiniGame.h"

namespace Quillmere {

// The cheat tool's page of all mini-games.
class CheatMiniGames : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CheatMiniGames, _miniGamePanel);
    }
    void Init(const Action& closeCheatAction) {
        _miniGames = Host().GetAllDown<MiniGame>();
        for (const auto& game : _miniGames) game->Init(closeCheatAction);
    }
    Ref<Object> GetMiniGamePanel() const { return _miniGamePanel; }

private:
    Ref<Object> _miniGamePanel;
    std::vector<Ref<MiniGame>> _miniGames;
};

} // namespace Quillmere
