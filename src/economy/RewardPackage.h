#pragma once

#include "core/data/RewardItemInfo.h"
#include "economy/CurrencyPackage.h"
#include "level/BoosterPackage.h"

namespace Quillmere {

// Grants rewards of any kind together: the boosters in one package, the currencies in another. The player
// sees the new counts only when NotifyCachedChanges is called, mostly when the rewards have flown there.
class RewardPackage {
public:
    static RewardPackage Earned(const std::string& source, const std::string& additionalInfo = {});
    static RewardPackage Bought(const std::string& productId, const std::string& source);

    // False, and logged, for what cannot be granted: an error in the balance withholds no other reward.
    bool Add(const RewardItemInfo& item);
    RewardPackage& WithoutSave() { // the caller saves in the same breath
        _withoutSave = true;
        return *this;
    }
    void Apply();
    static void NotifyCachedChanges();
    static void NotifyArrived(const RewardItemInfo& item); // no other that is on its way

private:
    RewardPackage(Shared<BoosterPackage> boosters, Shared<CurrencyPackage> currencies)
        : _boosters(std::move(boosters)), _currencies(std::move(currencies)) {}

    Shared<BoosterPackage> _boosters;
    Shared<CurrencyPackage> _currencies;
    bool _withoutSave = false;
};

// One reward of any kind, which the player sees at once, and no other that is on its way.
void EarnReward(RewardTypeEnum type, int count, const std::string& source, const std::string& additionInfo);

} // namespace Quillmere
