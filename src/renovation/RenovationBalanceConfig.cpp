/*
 * Looks up what a house costs and brings by its index. Both the reward and the cost getter go
 * through GetHouseBalance, so its bounds rule holds for them too.
 */
#include "renovation/RenovationBalanceConfig.h"

#include "core/ElementAt.h"
#include "core/data/RewardItemInfo.h"
#include "renovation/HouseBalance.h"

namespace Quillmere {

void RenovationBalanceConfig::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationBalanceConfig, _housesBalance);
}

Shared<HouseBalance> RenovationBalanceConfig::GetHouseBalance(int houseIndex) const {
    return ElementAt(_housesBalance, houseIndex);
}

Shared<RenovationChestReceiveRewardSetting>
RenovationBalanceConfig::GetCleanRewardSettings(int houseIndex) const {
    // Tested before use, as an index outside the list gives an empty pointer; the caller then gets
    // none as well.
    auto house = GetHouseBalance(houseIndex);
    return house ? house->CleanRewardSettings() : Shared<RenovationChestReceiveRewardSetting>();
}

Shared<RewardItemInfo> RenovationBalanceConfig::GetCleanCost(int houseIndex) const {
    auto house = GetHouseBalance(houseIndex);
    return house ? house->CleanCost() : Shared<RewardItemInfo>();
}

} // namespace Quillmere
