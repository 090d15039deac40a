/*
 * Declares the offer popup for a product that hands over no listed rewards; buying, fading and
 * closing are the base's.
 */
#pragma once

#include "shop/screens/OfferPopup.h"

namespace Quillmere {

// Buys off interstitials and the banner for good.
class NoAdsOfferPopup : public OfferPopup {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<OfferPopup>(), NoAdsOfferPopup, _buyButton, _priceLabel);
    }

protected:
    void OnScreenCreated() override;
    void UpdateUI() override;
    void OnBought() override;
    // With a product id, an empty list makes ScreenPurchaseResult show its special picture.
    ScreenPurchaseResult::Rewards RewardsOf(const PurchaseInfo&) const override { return {}; }

private:
    Ref<Button> _buyButton;
    Ref<Text> _priceLabel;
};

} // namespace Quillmere
