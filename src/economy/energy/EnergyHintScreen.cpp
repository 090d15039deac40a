/*
 * Reuses the out-of-energy screen to point the player to the chests, with its own picture and
 * texts.
 */
#include "economy/energy/EnergyHintScreen.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/energy/EnergyHintService.h"
#include "engine/platform/Localization.h"
#include "ui/GUIController.h"

namespace Quillmere {

void EnergyHintScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<OutOfEnergyScreen>(), EnergyHintScreen, _actionButtonText, _upperIconLabel, _upperImage);
}

void EnergyHintScreen::OnShow() {
    // The base goes first, so that what is set below has the last word.
    OutOfEnergyScreen::OnShow();
    auto looks = RepositoryBase::ConfigRepository().Chests->GetChestsUI();
    _upperImage->sprite = looks->GetChestUI(ChestType::middle)->Icon();
    _upperIconLabel->text = Localization::Translate(_OPEN_BOX_UPPER_TITLE);
    _actionButtonText->text = Localization::Translate(OPEN_CHEST_SCREEN_KEY);
}

void EnergyHintScreen::GoOn(bool) {
    GUIController::Instance()->ShowScreen<ChestsScreen>(false);
    // Going to the chests counts as a way out taken, so the hints may be offered anew.
    Service<EnergyHintService>()->Reset();
}

} // namespace Quillmere
