/*
 * Sends the player on to the main screen, or, when the dialog is closed, to BuyEnergyScreen in
 * place of the base's return to the previous screen.
 */
#include "economy/energy/StoryHintScreen.h"

#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/energy/BuyEnergyScreen.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void StoryHintScreen::GoOn(bool isLevelCompleted) {
    if (isLevelCompleted) Service<CurrencyService>()->NotifyCachedChanges();
    GUIController::Instance()->ShowScreen<MainScreen>(true);
}

void StoryHintScreen::OnCloseButtonClicked() {
    if (!CanUseButton()) return;
    CloseSounding();
    GUIController::Instance()->ShowScreen<BuyEnergyScreen>(false);
}

} // namespace Quillmere
