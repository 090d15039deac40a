#pragma once

#include "core/Quillmere.h"
#include "renovation/BuildItemBalance.h"

namespace Quillmere {

// Prices and rewards of one house.
class HouseBalance : public Record {
public:
    static void Describe(TypeBuilder& type);

    // For players of the old balance: whether the end of the house is celebrated, and its chest.
    bool ChestRewardEnable() const { return _oldHouseReward->IsNeedReward(); }
    ChestType CompleteHouseChest() const { return _oldHouseReward->ChestType(); }
    const Shared<RewardBox>& NewHouseReward() const { return _newHouseReward; }
    const Shared<AdditionalProgressRewardSettings>& AdditionalRewardSettings() const {
        return _additionalProgressReward;
    }
    Shared<RewardItemInfo> CleanCost() const;
    const Shared<RenovationChestReceiveRewardSetting>& CleanRewardSettings() const {
        return _cleanRewardSetting;
    }
    int HouseLevelsCount() const { return static_cast<int>(_houseItemsBalance.size()); }
    // None without a price for the item.
    Shared<BuildItemBalance> GetBuildItemBalance(UniqueItemIndex uniqueItemIndex) const;
    Shared<BuildItemBalance> GetBuildItemBalance(int itemIndex) const;

private:
    Shared<RenovationChestReceiveRewardSetting> _oldHouseReward =
        MakeShared<RenovationChestReceiveRewardSetting>();
    Shared<RewardBox> _newHouseReward = MakeShared<RewardBox>();
    Shared<AdditionalProgressRewardSettings> _additionalProgressReward =
        MakeShared<AdditionalProgressRewardSettings>();
    CurrencyType _currencyType{}; // of the cleaning
    int _currencyCount = 0;
    Shared<RenovationChestReceiveRewardSetting> _cleanRewardSetting =
        MakeShared<RenovationChestReceiveRewardSetting>();
    std::vector<Shared<BuildItemBalance>> _houseItemsBalance;
};

} // namespace Quillmere
