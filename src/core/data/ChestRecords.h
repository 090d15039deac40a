/*
 * Plain records for chests: the stock and counters of each chest type, the rewards of a chest, and
 * the state of the one being opened. They hold no rules of their own; apart from Clone they only
 * carry values.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// Stock and history of one chest type.
struct PlayerChestData : Record {
    ChestType chestType{};
    std::string openTime; // such as "24h"
    int chestCount = 0, buyOutCost = 0, chestOpened = 0;
    int chestsBuyOutCount = 0, chestsBoughtCount = 0, chestsReceivedCount = 0,
        chestsOpenedDuringTimeCount = 0;

    // Has to be spelled out, since the constructor below would otherwise suppress it and the
    // record could not be made without arguments.
    PlayerChestData() = default;
    PlayerChestData(ChestType type, int count) : chestType(type), chestCount(count) {}
    static void Describe(TypeBuilder& type);
    // The copy has its own counters, so changing it leaves the original's stock alone.
    Shared<PlayerChestData> Clone() const { return MakeShared<PlayerChestData>(*this); }
};

struct ChestRewardItem : Record {
    RewardTypeEnum Type{};
    int RewardValue = 0;
    static void Describe(TypeBuilder& type);
};

// The chest that is being opened.
struct ChestData : Record {
    ChestType type = ChestType::small;
    std::string startDate, lastOpenedChestTime;
    int price = 0, skipSeconds = 0, currencySpentToOpen = 0;
    bool isActive = false, isBuy = false;
    Array<Shared<ChestRewardItem>> chestRewardItem;
    bool isPlayerReceivedFirstChest = false;
    std::int64_t LastChestOpeningTimeBinaryFormat = 0;
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
