#pragma once

#include "core/data/RewardEnums.h"
#include "engine/base/Event.h"
#include "engine/data/Record.h"

namespace Quillmere {

class RewardBox;
struct PurchaseReward;

// One reward or price.
class RewardItemInfo : public Record {
public:
    Event<> RewardCountChanged;
    RewardTypeEnum rewardType{};
    int rewardValue = 0;

    RewardItemInfo() = default;
    RewardItemInfo(RewardTypeEnum type, int value) : rewardType(type), rewardValue(value) {}
    explicit RewardItemInfo(const PurchaseReward& purchaseReward);
    static void Describe(TypeBuilder& type);

    RewardTypeEnum GetRewardType() const { return rewardType; }
    int GetRewardValue() const { return rewardValue; }

    // Amounts stay within their range instead of turning over.
    void AddRewardValue(int value);
    void MultipyValue(int value);
    Shared<RewardBox> ToRewardBox(); // holds this very item
    Shared<RewardItemInfo> Clone() const { return MakeShared<RewardItemInfo>(rewardType, rewardValue); }
};

} // namespace Quillmere
