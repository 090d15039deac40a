#pragma once

#include "core/data/ChestRecords.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/save/DataHandler.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"
#include "engine/data/DateTime.h"

namespace Quillmere {

class ChestsConfig;

// The player's chests: those held, by size, and the one of them that unpacks. Each size climbs a ladder of
// waits, and another of prices for skipping them. All of it lives in the save.
class ChestDataHandler : public DataHandler {
public:
    Event<ChestType, int> ChestCountChanged; // a size and its new count
    Event<> ChestDataChanged;                // of the active chest
    DateTime LastChestOpeningTime;           // without ticks when there was none

    ChestType ActiveChestType() const { return _data->chestData->type; }
    int ActiveChestPrice() const { return _data->chestData->price; }
    bool IsActiveChest() const { return _data->chestData->isActive; }
    bool IsActiveChestBought() const { return _data->chestData->isBuy; } // or its wait was skipped
    int CurrencySpentToOpen() const { return _data->chestData->currencySpentToOpen; }
    bool IsPlayerReceivedFirstChest() const { return _data->chestData->isPlayerReceivedFirstChest; }
    bool IsPlayerOpenedFirstChest() const;
    bool IsAnyChestAvailable() const { return IsActiveChest() || GetAmountPlayerChest() > 0; }

    // Both give the new count.
    int AddPlayerChest(ChestType type, bool isUpdateCountChanged, int count = 1);
    int RemovePlayerChest(ChestType type);
    void OpenedChest(ChestType type);
    void IncreaseBoughtCount(ChestType type);
    void IncreaseOpenedDuringTimeCount(ChestType type);
    void RemoveAllChests();
    int GetCountPlayerChest(ChestType type) const;
    int GetAmountPlayerChest() const;
    int GetOpenChestCount(ChestType type) const;
    Shared<PlayerChestData> GetPlayerChestData(ChestType type) const; // a copy
    void UpdatePlayerChests();                                        // tells all counts
    Task<> UpdateOnChestDataChanged(int waitTimeMs);

    void SetActivateChest(ChestType type);
    void SetChestDate(const std::string& time);
    void ResetSkipTime();
    void AddSkipTime(int seconds);
    void SkipTimeChest(int currencySpent);
    void BuyChest();
    void ClearTimer(); // from now on it is ready, even when the clock is set back
    void SetActiveChestPrice(int price) { _data->chestData->price = price; }
    void SetRewardItem(const Array<Shared<ChestRewardItem>>& items) {
        _data->chestData->chestRewardItem = items;
    }
    const Array<Shared<ChestRewardItem>>& GetRewardItem() const { return _data->chestData->chestRewardItem; }
    void ResetData(); // the active chest has been paid out

    int CheckChestTime();                            // seconds that the active chest still has to wait
    Shared<RewardItemInfo> GetUnlockPrice(int time); // when so many seconds are left

    std::string GetChestTime(ChestType type);
    int GetOpeningSeconds(ChestType type); // the first chest of all opens in a moment
    void SetNextChestTime(ChestType type);
    void SetNextChestSkipCost(ChestType type);

protected:
    void OnInitialize() override;

private:
    static constexpr int _CLEARED_TIMER_SECONDS = 360000;

    Shared<PlayerChestData> Find(ChestType type) const;
    Shared<PlayerChestData> FindOrAdd(ChestType type);
    void SetupPlayerChests();
    void ReplaceUnknownSizes();
    void ChangeActiveChest(); // tells and saves

    Shared<ChestsConfig> _chestsConfig;
};

} // namespace Quillmere
