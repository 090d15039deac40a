/*
 * Describes the records of a product and works out what a purchase of it gives, with or without
 * the multiplier for its first purchases.
 */
#include "shop/PurchaseInfo.h"

#include "core/Numbers.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void PurchaseReward::Describe(TypeBuilder& type) { FIELDS(type, PurchaseReward, RewardType, RewardCount); }

void PurchaseRewardInfo::Describe(TypeBuilder& type) {
    FIELDS(type, PurchaseRewardInfo, _isUseMultiplierRewards, _multiplierValue,
           _availableMultiplierPurchaseCount, PurchaseRewardList);
}

void PurchaseInfo::Describe(TypeBuilder& type) {
    FIELDS(type, PurchaseInfo, productIdentificator, priceIndentificator, purchaseReward);
}

std::vector<PurchaseReward> PurchaseRewardInfo::GetPurchaseRewards(int productPurchasingCount,
                                                                   bool isCheckMultiplierRewards) const {
    // A copy is multiplied, so the configured amounts stay as they are.
    auto rewards = PurchaseRewardList;
    // With a multiplier of 2 for 1 purchase, 100 coins become 200 when it was bought 0 times
    // before, and stay 100 after that. The product is formed in 64 bits and then limited, so a
    // large count does not wrap around.
    if (_isUseMultiplierRewards && isCheckMultiplierRewards &&
        productPurchasingCount < _availableMultiplierPurchaseCount)
        for (auto& one : rewards)
            one.RewardCount = Saturated(std::int64_t{one.RewardCount} * _multiplierValue);
    return rewards;
}

std::optional<PurchaseReward> PurchaseRewardInfo::GerPurchaseReward(GameRewardTypeEnum type) const {
    auto found = std::ranges::find(PurchaseRewardList, type, &PurchaseReward::RewardType);
    // Gives a copy with the plain amount, without the multiplier.
    return found == PurchaseRewardList.end() ? std::nullopt : std::optional(*found);
}

} // namespace Quillmere
