#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardBox.h"

namespace Quillmere {

// Whether something brings a chest, and which.
class RenovationChestReceiveRewardSetting : public Record {
public:
    static void Describe(TypeBuilder& type);
    bool IsNeedReward() const { return _isNeedReward; }
    Quillmere::ChestType ChestType() const { return _type; }
    Shared<RenovationChestReceiveRewardSetting> Clone() const {
        return MakeShared<RenovationChestReceiveRewardSetting>(*this);
    }

private:
    bool _isNeedReward = false;
    Quillmere::ChestType _type = Quillmere::ChestType::small;
};

// A reward on the way to a finished house.
class RenovationAdditionalReward : public Record {
public:
    static void Describe(TypeBuilder& type);
    int RenovationLevel() const { return _renovationLevel; } // how many items must be built for it
    const Shared<RewardBox>& Reward() const { return _reward; }

private:
    int _renovationLevel = 0;
    Shared<RewardBox> _reward = MakeShared<RewardBox>();
};

class AdditionalProgressRewardSettings : public Record {
public:
    static void Describe(TypeBuilder& type);
    bool Enable() const { return _enable; }
    const std::vector<Shared<RenovationAdditionalReward>>& AdditionalReward() const {
        return _additionalReward;
    }
    int RewardsCount() const { return static_cast<int>(_additionalReward.size()); }
    Shared<RewardBox> GetRewardByIndex(int index) const;
    int GetRewardLevelByIndex(int index) const;
    Shared<RewardBox> GetRewardByRenovationLevel(int renovationLevel) const; // none between two rewards

private:
    bool _enable = false;
    std::vector<Shared<RenovationAdditionalReward>> _additionalReward; // by rising level
};

} // namespace Quillmere
