#include "shop/offers/OfferBase.h"

#include "engine/data/Fields.h"
#include "shop/PurchaseInfo.h"

#include <algorithm>

namespace Quillmere {

void OfferConfiguration::Describe(TypeBuilder& type) {
    FIELDS(type, OfferConfiguration, _offerProductType, _offerIdentificator, _timeWorkSeconds,
           _iconOfferSpriteKey);
}
void OfferPurchaseInfo::Describe(TypeBuilder& type) {
    FIELDS(type, OfferPurchaseInfo, _purchaseInfo, percentProfitability);
}
void OfferBase::Describe(TypeBuilder& type) {
    FIELDS(type, OfferBase, _offerConfiguration, _offerActivateConditions, offerList);
}

bool OfferBase::IsAchievementCondition(const std::vector<Shared<OfferBase>>& activatedOffers) const {
    return std::ranges::all_of(_offerActivateConditions, [&](const auto& condition) {
        return condition.AchievementCondition(activatedOffers);
    });
}

} // namespace Quillmere
