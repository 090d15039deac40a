/*
 * Sells the one product that the offers config names for removing ads, and records the purchase in
 * the saved ads data.
 */
#include "shop/screens/NoAdsOfferPopup.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "shop/OffersConfig.h"
#include "shop/PurchaseInfo.h"
#include "shop/offers/NoAdsOfferSettings.h"

namespace Quillmere {

// The price label and the buy button both ask here, so they refer to the same config entry.
static Shared<PurchaseInfo> Product() {
    return RepositoryBase::ConfigRepository().Offers->_noAdsOfferSettings->_purchaseInfo;
}

void NoAdsOfferPopup::OnScreenCreated() {
    OfferPopup::OnScreenCreated();
    _buyButton->clicked.Add(this, [this] { Buy(Product()); });
}

void NoAdsOfferPopup::UpdateUI() { _priceLabel->text = PriceOf(*Product()); }

void NoAdsOfferPopup::OnBought() {
    // The flag is set before Save, so that it is part of what is written; NoAdsBadge reads the
    // same flag.
    DataController::Instance()->GetAdsData()->NoAdsBuyed = true;
    DataController::Instance()->Save();
}

} // namespace Quillmere
