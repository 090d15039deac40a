/*
 * Pays a set of rewards and sends each flying to its counter, with one callback after the last
 * landing. Grant pays first and passes on only the items the package accepts; Fly does the rest.
 * One flight at a time: Fly overwrites the callback and restarts the counter.
 */
#include "economy/rewards/RewardFlight.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "economy/CurrencyService.h"
#include "economy/RewardPackage.h"
#include "engine/async/Scheduler.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/TopBar.h"

namespace Quillmere {

void RewardFlight::Grant(RewardPackage package, const std::vector<Reward>& rewards, const Targets& to,
                         Action landed) {
    std::vector<Reward> granted;
    for (const Reward& reward : rewards)
        if (package.Add(*reward.item)) granted.push_back(reward);
    package.Apply();
    Fly(granted, to, std::move(landed));
}

void RewardFlight::Fly(const std::vector<Reward>& rewards, const Targets& to, Action landed) {
    _landed = std::move(landed);
    // With two rewards the count reaches 3, the call after the loop makes it 2 and the two
    // arrivals bring it to 0. With none, that call alone ends the flight.
    _flying = 1; // the end waits until all have started
    for (const auto& [item, from] : rewards) {
        ++_flying;
        _untold.push_back(item);
        bool isCurrency = CurrencyService::IsCurrency(item->rewardType);
        FlyCurrencyAfterCollect::Instance()->FlyReward(
            item->rewardType, from, isCurrency ? to.bar->OpenPlaceFor(item->rewardType) : to.playButton(),
            {this, &RewardFlight::OnArrived});
    }
    OnLanded();
}

void RewardFlight::OnArrived() {
    // The exchange empties the list, so later arrivals notify nothing twice.
    for (const auto& item : std::exchange(_untold, {})) RewardPackage::NotifyArrived(*item);
    OnLanded();
}

Task<> RewardFlight::OnLanded() {
    if (--_flying > 0) co_return;
    co_await NextFrame(); // who granted them has more to do when nothing flew
    std::exchange(_landed, {})();
}

} // namespace Quillmere
