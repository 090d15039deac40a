#include "economy/ChestDataHandler.h"

namespace Quillmere {

void ChestDataHandler::Init(Shared<Data> data, Action setDataDirty) {
    _data = std::move(data);
    _setDataDirty = std::move(setDataDirty);
    _lastChestOpeningTime = DateTime::FromBinary(_data->chestData->LastChestOpeningTimeBinaryFormat);
}

int ChestDataHandler::GetAmountPlayerChest() const {
    int amount = 0;
    for (const auto& chest : _data->playerChestsData) amount += chest->chestCount;
    return amount;
}

Shared<PlayerChestData> ChestDataHandler::GetPlayerChestData(ChestType type) {
    for (const auto& chest : _data->playerChestsData)
        if (chest->chestType == type) return chest;
    return _data->playerChestsData.emplace_back(MakeShared<PlayerChestData>(type, 0));
}

} // namespace Quillmere
