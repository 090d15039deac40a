#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

class CheatCutscenes;
class CheatMiniGames;

// The cheat tool's pages of what can be played outside the story.
class CheatContents : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(const Action& closeCheatAction, const Callback<std::string, Ref<Object>>& createButtonAction);

private:
    Ref<CheatMiniGames> miniGamesPanel;
    Ref<CheatCutscenes> cutscenePanel;
};

} // namespace Quillmere
