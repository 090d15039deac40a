/*
 * Builds reward boxes from purchases, looks rewards up by kind, changes their amounts and copies
 * whole boxes. Amounts are changed through the items themselves, so their listeners hear of it.
 */
#include "core/data/RewardBox.h"

#include "core/data/RewardItemInfo.h"
#include "engine/data/Fields.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

void RewardBox::Describe(TypeBuilder& type) {
    FIELDS(type, RewardBox, _useChestReward, rewardList, _chestRewardType);
}

RewardBox::RewardBox(const PurchaseRewardInfo& rewardInfo) {
    for (const auto& line : rewardInfo.GetPurchaseRewards(0, false))
        rewardList.push_back(MakeShared<RewardItemInfo>(line));
}

// Hands out the box's own item, not a copy: a change to it shows in the box.
Shared<RewardItemInfo> RewardBox::GetRewardItem(RewardTypeEnum type) const {
    for (const auto& item : rewardList)
        if (item->rewardType == type) return item;
    return {};
}

// Every item of the kind gets the full count: with two Money items of 10 and 20, adding 5 gives 15
// and 25.
void RewardBox::AddReward(RewardTypeEnum type, int count) {
    for (const auto& item : rewardList)
        if (item->rewardType == type) item->AddRewardValue(count);
}

void RewardBox::MultiplyReward(int multi) {
    for (const auto& item : rewardList) item->MultipyValue(multi);
}

// Items are cloned too, so multiplying the copy leaves the original amounts alone.
Shared<RewardBox> RewardBox::Clone() const {
    auto copy = MakeShared<RewardBox>();
    copy->_useChestReward = _useChestReward;
    copy->_chestRewardType = _chestRewardType;
    for (const auto& item : rewardList) copy->rewardList.push_back(item->Clone());
    return copy;
}

} // namespace Quillmere
