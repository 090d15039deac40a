/*
 * Prepares the cutscene and mini-game pages, then asks the caller for a tab button for each,
 * passing its title and panel. Only the mini-games receive the action that closes the cheats.
 */
#include "cheats/tabs/CheatContents.h"

#include "cheats/tabs/CheatCutscenes.h"
#include "cheats/tabs/CheatMiniGames.h"

namespace Quillmere {

void CheatContents::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatContents, miniGamesPanel, cutscenePanel);
}

void CheatContents::Init(const Action& closeCheatAction,
                         const Callback<std::string, Ref<Object>>& createButtonAction) {
    cutscenePanel->Init();
    miniGamesPanel->Init(closeCheatAction);
    createButtonAction("CUT SCENES", cutscenePanel->GetPanel());
    createButtonAction("MINI GAMES", miniGamesPanel->GetMiniGamePanel());
}

} // namespace Quillmere
