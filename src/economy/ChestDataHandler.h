#pragma once

#include "core/data/Data.h"
#include "engine/async/Callback.h"

namespace Quillmere {

// The player's chests: stock, and the one that is being opened.
class ChestDataHandler {
public:
    void Init(Shared<Data> data, Action setDataDirty);

    bool IsActiveChest() const { return _data->chestData->isActive; }
    bool IsPlayerReceivedFirstChest() const { return _data->chestData->isPlayerReceivedFirstChest; }
    int GetAmountPlayerChest() const;
    Shared<PlayerChestData> GetPlayerChestData(ChestType type); // made when it is missing

private:
    Shared<Data> _data;
    Action _setDataDirty;
    DateTime _lastChestOpeningTime;
};

} // namespace Quillmere
