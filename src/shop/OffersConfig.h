/*
 * Holds the offer settings that the shop code reads through the config repository: the timed
 * offers, the video offers and the rules for where offers may show.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "shop/offers/AdsOfferInfo.h"
#include "shop/offers/InfinityOffer.h"
#include "shop/offers/NoAdsOfferSettings.h"
#include "shop/offers/OffersSettings.h"
#include "shop/offers/OneButtonOfferInfo.h"

namespace Quillmere {

// The name is enough here, as offers are held only through Shared.
struct OfferBase;

// Timed offers, offers of videos, and when they show.
class OffersConfig : public Record {
public:
    // OfferController makes one handler for each entry, and ShopManager also searches their
    // products.
    std::vector<Shared<OfferBase>> standardOffers;
    // The single settings objects start with defaults, not as null pointers.
    Shared<OneButtonOfferSettingsContainer> _oneButtonOfferSettingsContainer =
        MakeShared<OneButtonOfferSettingsContainer>();
    Shared<NoAdsOfferSettings> _noAdsOfferSettings = MakeShared<NoAdsOfferSettings>();
    Shared<AdsOfferSettings> _dimondsAdsOfferSettings = MakeShared<AdsOfferSettings>();
    Shared<AdsOfferSettings> _energyAdsOfferSettings = MakeShared<AdsOfferSettings>();
    // Looked up by reward type; of two with the same type the first counts.
    std::vector<Shared<AdsOfferSettings>> _boosterAdsOffersSettings;
    Shared<InfinityOffer> _infinityOffer = MakeShared<InfinityOffer>();
    Shared<OffersSettings> _offersSettings = MakeShared<OffersSettings>();
    std::string _userCardProperty;

    static void Describe(TypeBuilder& type);
    Shared<AdsOfferSettings> GetBoosterAdsOfferSettings(BoosterType type) const; // or none
};

} // namespace Quillmere
