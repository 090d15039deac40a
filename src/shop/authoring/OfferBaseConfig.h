#pragma once

#include "shop/offers/OfferBase.h"

namespace Quillmere {

// A timed offer in a file of its own, where its author tries it. The game knows only those on its list.
struct OfferBaseConfig : Record {
    struct OfferPurchaseInfo {
        int offerDiscountType = 0;
        std::string oldPriceIdentificator; // what it cost before
        Shared<PurchaseInfo> _purchaseInfo = MakeShared<PurchaseInfo>();
        int time = 3600; // seconds
        int percentProfitability = 0;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, OfferPurchaseInfo, offerDiscountType, oldPriceIdentificator, _purchaseInfo, time,
                   percentProfitability);
        }
    };
    OfferConfiguration _offerConfiguration;
    Array<OfferActivateCondition> _offerActivateConditions;
    std::vector<OfferPurchaseInfo> offerList;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, OfferBaseConfig, _offerConfiguration, _offerActivateConditions, offerList);
    }
    bool IsAchievementCondition(const std::vector<Shared<OfferBase>>& activatedOffers) const {
        return OfferActivateCondition::AllHold(_offerActivateConditions, &activatedOffers);
    }
};

} // namespace Quillmere
