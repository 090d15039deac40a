#pragma once

#include "core/data/RewardEnums.h"

#include <vector>

namespace Quillmere {

struct PurchaseRewardInfo;
class RewardItemInfo;

// A bundle of rewards, or one chest. Configurations hand out clones.
class RewardBox : public Record {
public:
    RewardBox() = default;
    explicit RewardBox(ChestType chestType) : _useChestReward(true), _chestRewardType(chestType) {}
    explicit RewardBox(Shared<RewardItemInfo> reward) : rewardList{std::move(reward)} {}
    explicit RewardBox(std::vector<Shared<RewardItemInfo>> rewards) : rewardList(std::move(rewards)) {}
    explicit RewardBox(const PurchaseRewardInfo& rewardInfo); // without the multiple of first purchases
    static void Describe(TypeBuilder& type);

    std::vector<Shared<RewardItemInfo>> GetRewardList() const { return rewardList; }
    bool IsUseChestReward() const { return _useChestReward; }
    ChestType GetChestType() const { return _chestRewardType; }
    Shared<RewardItemInfo> GetRewardItem(RewardTypeEnum type) const; // the first of its kind, or none

    void ClearRewardList() { rewardList.clear(); }
    void AddReward(RewardTypeEnum type, int count); // to items of that kind; it makes none
    void MultiplyReward(int multi);
    Shared<RewardBox> Clone() const;

private:
    bool _useChestReward = false;
    std::vector<Shared<RewardItemInfo>> rewardList;
    ChestType _chestRewardType{};
};

// A copy, or none.
inline Shared<RewardBox> CloneOf(const Shared<RewardBox>& box) {
    return box ? box->Clone() : Shared<RewardBox>();
}

} // namespace Quillmere
