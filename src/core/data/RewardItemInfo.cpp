/*
 * Changes the amount of a single reward within the range of int and tells listeners after each
 * change. It also turns a purchase line into a reward, and a reward into a box.
 */
#include "core/data/RewardItemInfo.h"

#include "core/Numbers.h"
#include "core/data/RewardBox.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Fields.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

void RewardItemInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Reward.RewardItemInfo"), RewardItemInfo, RewardCountChanged,
           rewardType, rewardValue);
}

// The kind must be converted, not cast: Energy is the eighth member of GameRewardTypeEnum but the
// fourth of RewardTypeEnum.
RewardItemInfo::RewardItemInfo(const PurchaseReward& purchaseReward)
    : RewardItemInfo(QMEnumConvertor::GameRewardTypeToRewardType(purchaseReward.RewardType),
                     purchaseReward.RewardCount) {}

void RewardItemInfo::AddRewardValue(int value) {
    Increase(rewardValue, value);
    RewardCountChanged.Raise();
}

void RewardItemInfo::MultipyValue(int value) {
    // The product is made in 64 bits before it is limited: 2000000000 times 3 would already
    // overflow an int.
    rewardValue = Saturated(std::int64_t{rewardValue} * value);
    RewardCountChanged.Raise();
}

Shared<RewardBox> RewardItemInfo::ToRewardBox() {
    // Box and caller share the item, so an amount changed through one is seen by the other.
    return MakeShared<RewardBox>(Shared<RewardItemInfo>(this));
}

} // namespace Quillmere
