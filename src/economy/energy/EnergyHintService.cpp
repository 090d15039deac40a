/*
 * Picks one screen per call by trying the energy shop, the chest hint and the story hint in that
 * order. A step is taken if its flag is still unset and its condition holds now, so one that fails
 * its condition stays open for a later call. OnSceneLoading must have run first, as the checks
 * read what it fetches. BuyEnergyScreen::FlyEnergy and EnergyHintScreen::GoOn call Reset, which
 * clears the flags.
 */
#include "economy/energy/EnergyHintService.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/energy/BuyEnergyScreen.h"
#include "economy/energy/EnergyHintScreen.h"
#include "economy/energy/StoryHintScreen.h"
#include "story/MainStory.h"
#include "ui/GUIController.h"

namespace Quillmere {

void EnergyHintService::OnSceneLoading() {
    auto& configs = RepositoryBase::ConfigRepository();
    _gameData = DataController::Instance()->GetGameData();
    _energyShopConfig = configs.EnergyShop;
    _chestsSettings = configs.Chests->GetChestsSettings();
    _currencyService = Service<CurrencyService>();
}

void EnergyHintService::ShowEnergyHint(bool skipStoryCondition) {
    auto screens = GUIController::Instance();
    if (!_isOpenedEnergyShop && CanBuyEnergy()) {
        _isOpenedEnergyShop = true;
        screens->ShowScreen<BuyEnergyScreen>(false);
    } else if (!_isOpenedEnergyHint && CanOpenChest()) {
        _isOpenedEnergyHint = true;
        screens->ShowScreen<EnergyHintScreen>(false);
    } else if (!_isOpenedStoryHint && !skipStoryCondition && CanPayStoryTask()) {
        _isOpenedStoryHint = true;
        screens->ShowScreen<StoryHintScreen>(false);
    } else {
        // The fallback opens the shop even when the diamonds don't suffice, and it changes no
        // flag.
        screens->ShowScreen<BuyEnergyScreen>(false);
    }
}

bool EnergyHintService::CanBuyEnergy() const {
    auto first = _energyShopConfig->GetEnergyInfo(EnergyEnumType::Energy1);
    // Judged by the Energy1 entry alone; 50 diamonds are enough for a cost of 50.
    return first && _gameData->CurrentDiamond >= first->EnergyCost;
}

bool EnergyHintService::CanOpenChest() const {
    // An available chest is enough; otherwise the player must be able to pay for a small one.
    if (DataController::Instance()->ChestDataHandler().IsAnyChestAvailable()) return true;
    auto small = _chestsSettings->GetChestSettings(ChestType::small);
    return small &&
           _currencyService->CanSpentCurrency(small->BuyPrice()->rewardType, small->BuyPrice()->rewardValue);
}

bool EnergyHintService::CanPayStoryTask() {
    return DataController::Instance()->getUserData()->oldUser &&
           MainStory::Instance()->IsEnoughCurrencyToAnyActiveStoryTasks();
}

} // namespace Quillmere
