/*
 * Holds the waiting time and the prices to unlock and to buy for each size of chest, along with
 * the offers of the chest shop. GetChestSettings leads to the rules of one size,
 * GetChestShopSettings to the shop, which keeps its own list by size.
 */
#pragma once

#include "core/data/RewardItemInfo.h"
#include "economy/chests/ChestsShopSettings.h"
#include "economy/chests/TimeChest.h"

namespace Quillmere {

// The rules of each size of chest.
class ChestsSettings : public Record {
public:
    class ChestItemSettings : public Record {
    public:
        static void Describe(TypeBuilder& type);
        Quillmere::ChestType ChestType() const { return _chestType; }
        bool FreeOpen() const { return _freeOpen; } // at once, without unpacking
        const TimeChest& ChestTime() const { return _chestsTime; }
        Shared<RewardItemInfo> UnlockPrice() const { return _unlockPrice; }
        Shared<RewardItemInfo> BuyPrice() const { return _buyPrice; }

    private:
        Quillmere::ChestType _chestType{};
        bool _freeOpen = false;
        TimeChest _chestsTime;
        // Defaults where the data names no price: 50 Diamond to unlock, 1000 Money to buy. Each
        // item makes its own objects, so two sizes don't share a price.
        Shared<RewardItemInfo> _unlockPrice = MakeShared<RewardItemInfo>(RewardTypeEnum::Diamond, 50);
        Shared<RewardItemInfo> _buyPrice = MakeShared<RewardItemInfo>(RewardTypeEnum::Money, 1000);
    };

    static void Describe(TypeBuilder& type);
    Shared<ChestItemSettings> GetChestSettings(ChestType type) const; // the first of that size, or none
    const ChestsShopSettings& GetChestShopSettings() const { return _chestsShopSettings; }

private:
    Array<Shared<ChestItemSettings>> _chestItemSettings;
    ChestsShopSettings _chestsShopSettings;
};

} // namespace Quillmere
