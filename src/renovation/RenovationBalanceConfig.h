#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

class HouseBalance;
class RenovationChestReceiveRewardSetting;
class RewardItemInfo;

// What is to be paid for each house, and what it brings.
class RenovationBalanceConfig : public Record {
public:
    static void Describe(TypeBuilder& type);
    int HousesCount() const { return static_cast<int>(_housesBalance.size()); }
    // None outside the list.
    Shared<HouseBalance> GetHouseBalance(int houseIndex) const;
    Shared<RenovationChestReceiveRewardSetting> GetCleanRewardSettings(int houseIndex) const;
    Shared<RewardItemInfo> GetCleanCost(int houseIndex) const;

private:
    std::vector<Shared<HouseBalance>> _housesBalance;
};

} // namespace Quillmere
