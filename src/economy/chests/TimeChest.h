#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

#include <string>

namespace Quillmere {

// Prices of skipping the wait for a chest, for players of some levels. Each skip climbs a rung.
class BuyOutChestCost {
public:
    static void Describe(TypeBuilder& type);
    bool InRange(int level) const { return _lowLevel <= level && level <= _upperLevel; }
    int GetGreaterNearCost(int cost) const; // the next rung; the last one stays

private:
    int _lowLevel = 0, _upperLevel = 0;
    std::vector<int> _costs; // ascending
};

// How the price of skipping falls while the wait grows shorter.
class DecreaseTimePrice {
public:
    static void Describe(TypeBuilder& type);
    bool UseDecreaseTimePrice() const { return _useDecreaseTimePrice; }
    int PriceReductionPeriod() const { return _priceReductionPeriod; }
    int PriceReductionPercentage() const { return _priceReductionPercentage; }
    int Reduced(int cost, int totalSeconds, int secondsLeft) const; // never down to nothing

private:
    bool _useDecreaseTimePrice = false;
    int _priceReductionPeriod = 0; // steps that the whole time is cut into
    int _priceReductionPercentage = 0;
};

// How long chests of one size unpack, and what it costs not to wait.
class TimeChest {
public:
    static void Describe(TypeBuilder& type);
    bool UseTimer() const { return _useTimer; }
    const Array<std::string>& Times() const { return _times; }
    const std::vector<BuyOutChestCost>& GetBuyOutChestCostList() const { return _buyOutChestCostList; }
    const DecreaseTimePrice& GetDecreaseTimePrice() const { return _decreaseTimePrice; }
    int SkipSeconds() const { return _skipSeconds; }

    std::string GetChestTime(const std::string& previousTime) const; // the next rung; the last one stays
    int GetNextChestBuyOutCost(int level, int previousCost) const;

private:
    bool _useTimer = false;
    Array<std::string> _times;
    std::vector<BuyOutChestCost> _buyOutChestCostList;
    DecreaseTimePrice _decreaseTimePrice;
    int _skipSeconds = 1800;
};

} // namespace Quillmere
