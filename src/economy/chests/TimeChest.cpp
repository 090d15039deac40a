/*
 * Works out the waiting times of chests and the prices of skipping them. Times and costs are
 * ladders: the caller passes the previous value and gets the next, so no position is kept here.
 */
#include "economy/chests/TimeChest.h"

#include "engine/data/Fields.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void BuyOutChestCost::Describe(TypeBuilder& type) {
    FIELDS(type, BuyOutChestCost, _lowLevel, _upperLevel, _costs);
}
void DecreaseTimePrice::Describe(TypeBuilder& type) {
    FIELDS(type, DecreaseTimePrice, _useDecreaseTimePrice, _priceReductionPeriod, _priceReductionPercentage);
}
void TimeChest::Describe(TypeBuilder& type) {
    FIELDS(type, TimeChest, _useTimer, _times, _buyOutChestCostList, _decreaseTimePrice, _skipSeconds);
}

// A cost above all rungs comes from a dearer range of levels: the player leaves it for the top of this one.
int BuyOutChestCost::GetGreaterNearCost(int cost) const {
    if (_costs.empty()) return cost;
    // The search is for a strictly greater cost, which needs the ascending order: with 10, 20, 40
    // a cost of 10 or 15 gives 20, and 40 stays 40.
    auto next = std::ranges::upper_bound(_costs, cost);
    return next == _costs.end() ? _costs.back() : *next;
}

int DecreaseTimePrice::Reduced(int cost, int totalSeconds, int secondsLeft) const {
    // Length of one step in seconds. It is 0 when the whole time has fewer seconds than there are
    // steps, and the full cost then stands, with no division by zero.
    int step = _useDecreaseTimePrice && _priceReductionPeriod > 0 ? totalSeconds / _priceReductionPeriod : 0;
    if (step <= 0) return cost;
    auto reduction = [&](float steps) {
        float part = steps * static_cast<float>(_priceReductionPercentage) / 100;
        return std::floor(part * static_cast<float>(cost));
    };
    // Whole steps that have passed. For cost 100, 3600 seconds in 4 steps and 50 percent a step,
    // 1800 seconds left make 2 steps; those would take off all 100, so the loop goes back to 1 and
    // the price is 50.
    float steps = std::floor(static_cast<float>(totalSeconds - secondsLeft) / static_cast<float>(step));
    while (steps > 0 && reduction(steps) >= static_cast<float>(cost)) --steps;
    return steps > 0 ? cost - static_cast<int>(reduction(steps)) : cost;
}

std::string TimeChest::GetChestTime(const std::string& previousTime) const {
    if (!_useTimer || _times.empty()) return "0s";
    auto previous = std::ranges::find(_times, previousTime);
    // A text that is not on the ladder starts it at the first rung.
    if (previous == _times.end()) return _times.front();
    return previous + 1 == _times.end() ? *previous : *(previous + 1);
}

int TimeChest::GetNextChestBuyOutCost(int level, int previousCost) const {
    if (_buyOutChestCostList.empty()) return 0;
    auto range = std::ranges::find_if(_buyOutChestCostList, [&](auto& one) { return one.InRange(level); });
    // A level outside all ranges is priced by the last one.
    return (range == _buyOutChestCostList.end() ? _buyOutChestCostList.back() : *range)
        .GetGreaterNearCost(previousCost);
}

} // namespace Quillmere
