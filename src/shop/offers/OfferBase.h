#pragma once

#include "shop/OfferActivateCondition.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

struct OfferConfiguration {
    OfferProductTypeEnum _offerProductType{};
    std::string _offerIdentificator; // of its saved record
    int _timeWorkSeconds = 0;
    std::string _iconOfferSpriteKey;
    static void Describe(TypeBuilder& type);
};

struct OfferPurchaseInfo {
    Shared<PurchaseInfo> _purchaseInfo = MakeShared<PurchaseInfo>();
    int percentProfitability = 0; // the advantage that popups print
    static void Describe(TypeBuilder& type);
};

// A timed offer, the products it sells and when it begins.
struct OfferBase : Record {
    OfferConfiguration _offerConfiguration;
    Array<OfferActivateCondition> _offerActivateConditions;
    std::vector<OfferPurchaseInfo> offerList;
    static void Describe(TypeBuilder& type);
    bool IsAchievementCondition(const std::vector<Shared<OfferBase>>& activatedOffers) const;
    bool SellsSomething() const; // else it is an error of its author, and never begins
};

} // namespace Quillmere
