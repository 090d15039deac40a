/*
 * Ties the chest button to the chests screen, which the GUI controller opens at the press.
 */
#include "cheats/tabs/CheatScreens.h"

#include "cheats/SetTask.h"
#include "economy/chests/ChestsScreen.h"
#include "ui/GUIController.h"

namespace Quillmere {

void CheatScreens::Init() {
    SetTask(_openChestButton, {this, [] { GUIController::Instance()->ShowScreen<ChestsScreen>(true); }});
}

} // namespace Quillmere
