#pragma once

#include "core/data/RewardEnums.h"
#include "core/data/ShopEnums.h"
#include "engine/data/ValueType.h"

#include <optional>

namespace Quillmere {

// A line of what a product gives; infinite energy counts in seconds.
struct PurchaseReward {
    GameRewardTypeEnum RewardType{};
    int RewardCount = 0;
    static void Describe(TypeBuilder& type);
};

// What a product gives. Its first purchases may give a multiple of it.
struct PurchaseRewardInfo : Record {
    bool _isUseMultiplierRewards = false;
    int _multiplierValue = 2, _availableMultiplierPurchaseCount = 1;
    std::vector<PurchaseReward> PurchaseRewardList;

    static void Describe(TypeBuilder& type);
    // `productPurchasingCount` is how often it was bought before.
    std::vector<PurchaseReward> GetPurchaseRewards(int productPurchasingCount,
                                                   bool isCheckMultiplierRewards) const;
    std::optional<PurchaseReward> GerPurchaseReward(GameRewardTypeEnum type) const; // the first of its kind
};

// A product that is sold for real money.
struct PurchaseInfo : Record {
    ProductIdentificatorType productIdentificator{};
    std::string priceIndentificator;
    Shared<PurchaseRewardInfo> purchaseReward = MakeShared<PurchaseRewardInfo>();
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
