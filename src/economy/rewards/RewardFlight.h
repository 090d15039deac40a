#pragma once

#include "core/data/RewardEnums.h"
#include "engine/async/Task.h"
#include "engine/base/Callback.h"

#include <functional>
#include <vector>

namespace Quillmere {

class RewardItemInfo;
class RewardPackage;
class TopBar;

// Grants rewards together and lets each fly to where it is counted: a currency to the bar, a booster to the
// play button. The first landing brings their counters up to date; after the last one it calls.
class RewardFlight : public Entity {
public:
    struct Reward {
        Shared<RewardItemInfo> item;
        Ref<Object> from; // where it was shown
    };
    struct Targets {
        Ref<TopBar> bar;
        std::function<Ref<Object>()> playButton; // shows it
    };

    void Grant(RewardPackage package, const std::vector<Reward>& rewards, const Targets& to, Action landed);
    void Fly(const std::vector<Reward>& rewards, const Targets& to, Action landed); // those granted before

private:
    void OnArrived();
    Task<> OnLanded();

    Action _landed;
    std::vector<Shared<RewardItemInfo>> _untold; // until the first landing
    int _flying = 0;
};

} // namespace Quillmere
