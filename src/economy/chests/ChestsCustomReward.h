/*
 * Keeps contents that are set in advance for chosen chests. CustomChestSettings holds containers
 * by size, a container holds settings by number, and Find walks down both levels. Callers can ask
 * whether a setting exists and then take a CustomChestReward, which carries the items alone.
 */
#pragma once

#include "economy/chests/ChestsBalance.h"

namespace Quillmere {

// What is in a chest whose contents are no matter of chance.
class CustomChestReward {
public:
    using Items = Array<ChestsBalance::ChestRewardItem>;
    // Taken by value and moved, so a temporary list is not copied again.
    explicit CustomChestReward(Items rewardItems) : _rewardItems(std::move(rewardItems)) {}
    const Items& RewardItems() const { return _rewardItems; }

private:
    Items _rewardItems;
};

// Fixed contents by how many chests of that size were opened before: those of the first have the number 0.
class CustomChestSettings {
public:
    class CustomChestRewardContainer {
    public:
        class CustomChestRewardSetting {
        public:
            static void Describe(TypeBuilder& type);
            int ChestNumber() const { return _chestNumber; }
            const CustomChestReward::Items& RewardItems() const { return _rewardItems; }

        private:
            // After two opened chests of a size the next one has the number 2. A setting without a
            // number stays at 0 and so applies to the first chest.
            int _chestNumber = 0;
            CustomChestReward::Items _rewardItems;
        };

        static void Describe(TypeBuilder& type);
        // The return type needs Quillmere:: because the method's own name hides the enum within
        // the class.
        Quillmere::ChestType ChestType() const { return _chestType; }
        const CustomChestRewardSetting* Find(int chestNumber) const;

    private:
        Quillmere::ChestType _chestType{};
        std::vector<CustomChestRewardSetting> _customChestReward;
    };

    static void Describe(TypeBuilder& type);
    // True also for a setting that has no items, which the result of GetCustomChestReward alone
    // can't tell from a missing one.
    bool IsCustomRewardSettingsContains(ChestType chestType, int chestNumber) const {
        return Find(chestType, chestNumber);
    }
    CustomChestReward GetCustomChestReward(ChestType chestType, int chestNumber) const; // empty without one

private:
    const CustomChestRewardContainer::CustomChestRewardSetting* Find(ChestType chestType,
                                                                     int chestNumber) const;

    std::vector<CustomChestRewardContainer> _customChestRewardContainer;
};

class ChestsCustomReward : public Record {
public:
    static void Describe(TypeBuilder& type);
    const Quillmere::CustomChestSettings& CustomChestSettings() const { return _customChestSettings; }

private:
    Quillmere::CustomChestSettings _customChestSettings;
};

} // namespace Quillmere
