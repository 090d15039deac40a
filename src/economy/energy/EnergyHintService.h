#pragma once

#include "core/configs/SharedConfigs.h"
#include "core/data/GameData.h"
#include "core/services/BaseService.h"
#include "economy/chests/ChestsSettings.h"

namespace Quillmere {

class CurrencyService;

// Chooses the screen for a player who lacks the energy to start a level. From one reset to the next, each way
// out is offered once, and then the shop remains.
class EnergyHintService : public BaseService {
public:
    void OnSceneLoading() override;
    void ShowEnergyHint(bool skipStoryCondition);
    void Reset() { _isOpenedEnergyShop = _isOpenedEnergyHint = _isOpenedStoryHint = false; }

private:
    bool CanBuyEnergy() const;
    bool CanOpenChest() const;
    static bool CanPayStoryTask();

    Shared<GameData> _gameData;
    Shared<EnergyShopConfig> _energyShopConfig;
    Shared<ChestsSettings> _chestsSettings;
    Ref<CurrencyService> _currencyService;
    bool _isOpenedEnergyShop = false, _isOpenedEnergyHint = false, _isOpenedStoryHint = false;
};

} // namespace Quillmere
