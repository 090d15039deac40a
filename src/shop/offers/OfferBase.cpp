/*
 * Tells whether a timed offer may start and whether it has anything to give; both answers only
 * read the offer's own data.
 */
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

// The running offers are handed on, so a condition can depend on them.
bool OfferBase::IsAchievementCondition(const std::vector<Shared<OfferBase>>& activatedOffers) const {
    return OfferActivateCondition::AllHold(_offerActivateConditions, &activatedOffers);
}

bool OfferBase::SellsSomething() const {
    // An empty list is ruled out first, as none_of would be true for it. One entry without rewards
    // is enough to fail the whole offer.
    return !offerList.empty() && std::ranges::none_of(offerList, [](const auto& sold) {
        return sold._purchaseInfo->purchaseReward->PurchaseRewardList.empty();
    });
}

} // namespace Quillmere
