#pragma once

#include "core/data/Data.h"
#include "engine/async/Event.h"

namespace Quillmere {

// The player's chests: stock, and the one that is being opened.
class ChestDataHandler {
public:
    Event<ChestType, int> ChestCountChanged;

    void Init(Shared<Data> data, Action setDataDirty);

    bool IsActiveChest() const { return _data->chestData->isActive; }
    bool IsPlayerReceivedFirstChest() const { return _data->chestData->isPlayerReceivedFirstChest; }
    int GetAmountPlayerChest() const;
    bool IsAnyChestAvailable() const { return IsActiveChest() || GetAmountPlayerChest() > 0; }
    int AddPlayerChest(ChestType type, bool isUpdateCountChanged); // gives the new count
    void UpdatePlayerChests();                                     // tells all counts
    Shared<PlayerChestData> GetPlayerChestData(ChestType type);    // made when it is missing

private:
    Shared<Data> _data;
    Action _setDataDirty;
    DateTime _lastChestOpeningTime;
};

} // namespace Quillmere
