/*
 * Adds to the player's balances or empties them. Both go through the currency service, marked with
 * the cheats as source, and the game data is only read here to learn how much there is to spend.
 * Init fetches both before it gives the buttons their tasks.
 */
#include "cheats/tabs/CheatStats.h"

#include "cheats/SetTask.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyManager.h"

namespace Quillmere {

void CheatStats::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatStats, statsPanel, addGoldButton, addDiamondButton, addTicketButton,
           addEnergyButton, fullEnergyButton, wipeGoldButton, wipeDiamondButton, wipeTicketButton,
           wipeEnergyButton, wipeTotalButton);
}

void CheatStats::Init() {
    _gameData = DataController::Instance()->GetGameData();
    _currencyService = Service<CurrencyService>();
    SetTask(addGoldButton, {this, [this] { Earn(RewardTypeEnum::Money, 1'000'000); }});
    SetTask(addDiamondButton, {this, [this] { Earn(RewardTypeEnum::Diamond, 1'000); }});
    SetTask(addTicketButton, {this, [this] { Earn(RewardTypeEnum::Tickets, 500); }});
    SetTask(addEnergyButton, {this, [this] { Earn(RewardTypeEnum::Energy, 10); }});
    // Earns the whole maximum on top of what is held: with a maximum of 30 and 12 left, 30 are
    // asked for, not 18. The maximum is read at the press, so a later change of it counts.
    SetTask(fullEnergyButton,
            {this, [this] { Earn(RewardTypeEnum::Energy, EnergyManager::Instance().GetMaxEnergy()); }});
    SetTask(wipeGoldButton, {this, &CheatStats::WipeGold});
    SetTask(wipeDiamondButton, {this, &CheatStats::WipeDiamond});
    SetTask(wipeTicketButton, {this, &CheatStats::WipeTicket});
    SetTask(wipeEnergyButton, {this, &CheatStats::WipeEnergy});
    SetTask(wipeTotalButton, {this, &CheatStats::WipeTotal});
}

void CheatStats::Earn(RewardTypeEnum type, int count) {
    _currencyService->EarnCurrency(type, count, EarnedSource::Cheats);
}

void CheatStats::WipeGold() {
    // The balance is read at the press, so exactly what is held at that moment is spent.
    _currencyService->SpentCurrency(RewardTypeEnum::Money, _gameData->CurrentMoney, SpentSource::Cheats);
}
void CheatStats::WipeDiamond() {
    _currencyService->SpentCurrency(RewardTypeEnum::Diamond, _gameData->CurrentDiamond, SpentSource::Cheats);
}
void CheatStats::WipeTicket() {
    _currencyService->SpentCurrency(RewardTypeEnum::Tickets, _gameData->CurrentTickets, SpentSource::Cheats);
}
void CheatStats::WipeEnergy() {
    _currencyService->SpentCurrency(RewardTypeEnum::Energy, _gameData->CurrentEnergy, SpentSource::Cheats);
}

void CheatStats::WipeTotal() {
    // Each wipe spends its own currency from its own balance, so their order doesn't matter.
    WipeGold();
    WipeEnergy();
    WipeDiamond();
    WipeTicket();
}

} // namespace Quillmere
