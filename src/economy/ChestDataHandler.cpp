/*
 * Keeps the stock of chests per type in the player's saved data, reports changed counts through an
 * event and marks the data as dirty after an addition.
 */
#include "economy/ChestDataHandler.h"

#include "core/Numbers.h"

namespace Quillmere {

void ChestDataHandler::Init(Shared<Data> data, Action setDataDirty) {
    _data = std::move(data);
    _setDataDirty = std::move(setDataDirty);
    _lastChestOpeningTime = DateTime::FromBinary(_data->chestData->LastChestOpeningTimeBinaryFormat);
}

int ChestDataHandler::GetAmountPlayerChest() const {
    int amount = 0;
    for (const auto& chest : _data->playerChestsData) Increase(amount, chest->chestCount);
    return amount;
}

int ChestDataHandler::AddPlayerChest(ChestType type, bool isUpdateCountChanged) {
    auto chest = GetPlayerChestData(type);
    ++chest->chestCount;
    // Counts chests ever received, beside the stock in chestCount.
    ++chest->chestsReceivedCount;
    _data->chestData->isPlayerReceivedFirstChest = true;
    // Without the flag listeners keep the old count until UpdatePlayerChests tells them.
    if (isUpdateCountChanged) ChestCountChanged.Raise(type, chest->chestCount);
    _setDataDirty();
    return chest->chestCount;
}

void ChestDataHandler::UpdatePlayerChests() {
    for (const auto& chest : _data->playerChestsData)
        ChestCountChanged.Raise(chest->chestType, chest->chestCount);
}

Shared<PlayerChestData> ChestDataHandler::GetPlayerChestData(ChestType type) {
    for (const auto& chest : _data->playerChestsData)
        if (chest->chestType == type) return chest;
    // A new record starts at 0 and is stored right away, so the caller changes the saved record
    // itself.
    return _data->playerChestsData.emplace_back(MakeShared<PlayerChestData>(type, 0));
}

} // namespace Quillmere
