/*
 * Keeps a mini-game's config, its button and the action that closes the cheats. Init must come
 * first, as the click handler calls that action without a check.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "minigames/MiniGameConfig.h"

namespace Quillmere {

// The cheat tool's button that starts one mini-game.
class MiniGame : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), MiniGame, _config, _playMiniGameButton);
    }
    void Init(Action closeCheatAction);
    void OnPlayMiniGameClicked();

private:
    Shared<MiniGameConfig> _config;
    Ref<Button> _playMiniGameButton;
    Action _closeCheatAction;
};

} // namespace Quillmere
