/*
 * Holds what a chest of each size may give and how many rewards come out of it. A ChestItemBalance
 * ties a size to its count settings and to two pools of rewards, and ChestsBalance keeps the list
 * of them and finds one by size. There are no setters, so values come from the defaults here or
 * through the fields that Describe names.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// What chests may hold. A chance is the upper bound of a draw: 60, 90 and 100 stand for 60, 30 and 10 %.
class ChestsBalance : public Record {
public:
    // Bounds within one list build on each other: turning 60, 90, 100 into 70, 90, 100 gives the
    // first count 70 % and leaves the second 20 %.
    class RewardsCountSettings {
    public:
        static void Describe(TypeBuilder& type);
        int RewardsCount() const { return _count; }
        int Chance() const { return _chance; }

    private:
        int _count = 0, _chance = 0;
    };

    class ChestRewardItem {
    public:
        static void Describe(TypeBuilder& type);
        RewardTypeEnum RewardType() const { return _rewardType; }
        int RewardValue() const { return _rewardValue; }
        int Chance() const { return _rewardItemChance; }

    private:
        RewardTypeEnum _rewardType = RewardTypeEnum::Energy;
        // An entry left as it is gives 5 Energy, and its bound of 100 takes in all that earlier
        // entries left of the draw.
        int _rewardValue = 5, _rewardItemChance = 100;
    };

    class ChestRewards {
    public:
        static void Describe(TypeBuilder& type);
        const Array<ChestRewardItem>& RewardItems() const { return _rewardItems; }

    private:
        Array<ChestRewardItem> _rewardItems;
    };

    class ChestItemBalance : public Record {
    public:
        static void Describe(TypeBuilder& type);
        ChestType GetChestType() const { return _type; }
        const Array<RewardsCountSettings>& RewardCountSettings() const { return _rewardSettings; }
        const ChestRewards& MainRewards() const { return _mainRewards; }             // of the first reward
        const ChestRewards& AdditionalRewards() const { return _additionalRewards; } // of all others

    private:
        ChestType _type{};
        Array<RewardsCountSettings> _rewardSettings;
        ChestRewards _mainRewards, _additionalRewards;
    };

    static void Describe(TypeBuilder& type);
    const Array<Shared<ChestItemBalance>>& GetItemBalances() const { return _chestItemBalances; }
    Shared<ChestItemBalance> GetItemBalance(ChestType type) const; // the first of that size, or none

private:
    Array<Shared<ChestItemBalance>> _chestItemBalances;
};

} // namespace Quillmere
