/*
 * Declares the buttons that add to a balance or wipe it, together with the data they read and the
 * service they go through.
 */
#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardEnums.h"
#include "engine/ui/Button.h"

namespace Quillmere {

class CurrencyService;
class GameData;

// The cheat tool's page of balances.
class CheatStats : public Component {
public:
    Ref<Object> statsPanel;

    static void Describe(TypeBuilder& type);
    void Init();

private:
    void Earn(RewardTypeEnum type, int count);
    void WipeGold();
    void WipeDiamond();
    void WipeTicket();
    void WipeEnergy();
    void WipeTotal();

    // A template may lack some of these, as SetTask passes over a missing button.
    Ref<Button> addGoldButton, addDiamondButton, addTicketButton, addEnergyButton, fullEnergyButton;
    Ref<Button> wipeGoldButton, wipeDiamondButton, wipeTicketButton, wipeEnergyButton, wipeTotalButton;
    Shared<GameData> _gameData;
    Ref<CurrencyService> _currencyService;
};

} // namespace Quillmere
