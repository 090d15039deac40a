/*
 * Lists the fields of the offers config for its type description and finds the video offer that
 * belongs to a booster.
 */
#include "shop/OffersConfig.h"

#include "economy/QMEnumConvertor.h"
#include "shop/offers/AdsOfferInfo.h"
#include "shop/offers/InfinityOffer.h"
#include "shop/offers/NoAdsOfferSettings.h"
#include "shop/offers/OfferBase.h"
#include "shop/offers/OffersSettings.h"

namespace Quillmere {

void OffersConfig::Describe(TypeBuilder& type) {
    FIELDS(type, OffersConfig, standardOffers, _oneButtonOfferSettingsContainer, _noAdsOfferSettings,
           _dimondsAdsOfferSettings, _energyAdsOfferSettings, _boosterAdsOffersSettings, _infinityOffer,
           _offersSettings, _userCardProperty);
}

Shared<AdsOfferSettings> OffersConfig::GetBoosterAdsOfferSettings(BoosterType type) const {
    // Entries are keyed by reward type, so the booster type is converted before the search. The
    // first match is returned, and an empty pointer when there is none.
    auto reward = QMEnumConvertor::BoosterTypeToRewardType(type);
    for (const auto& one : _boosterAdsOffersSettings)
        if (one->_rewardType == reward) return one;
    return {};
}

} // namespace Quillmere
