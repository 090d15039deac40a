/*
 * Ties a hub panel to the offer timer and opens the bonus screen on a tap. Listeners are added and
 * removed in pairs by the two methods.
 */
#include "economy/welcomeback/WelcomeBackBonusPanel.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/welcomeback/ScreenWelcomeBackBonus.h"
#include "shop/OfferController.h"
#include "shop/ShopManager.h"
#include "ui/GUIController.h"

namespace Quillmere {

void WelcomeBackBonusPanel::AddListener() {
    OfferController::Instance()->AddWelcomeBackBonusTimerListener(this);
}
void WelcomeBackBonusPanel::RemoveListener() {
    // Removal is skipped when the controller is not awake, so its instance is not requested then.
    if (OfferController::IsAwake()) OfferController::Instance()->RemoveWelcomeBackBonusTimerListener(this);
}

void WelcomeBackBonusPanel::Click() {
    if (!CanLeaveHub()) return;
    int index = DataController::Instance()->GetGameData()->WelcomeBackBonusData->CurrentBonusIndex;
    // Init has to come before ShowScreen, since OnShow reads the reward. The bonus depends on the
    // saved index and on whether the player has paid.
    GUIController::Instance()->FoundScreen<ScreenWelcomeBackBonus>()->Init(
        RepositoryBase::ConfigRepository().Balance->welcomeBackBonus->GetCurrentWelcomeBackBonus(
            index, ShopManager::Instance()->IsPayer()));
    GUIController::Instance()->ShowScreen<ScreenWelcomeBackBonus>(false);
}

} // namespace Quillmere
