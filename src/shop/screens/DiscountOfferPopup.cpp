/*
 * Fills the row of product views from the offer's products and ties the button of a shown view to
 * the purchase of its product.
 */
#include "shop/screens/DiscountOfferPopup.h"

#include "engine/platform/Localization.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

void DiscountOfferPopup::UpdateUI() {
    // The loop runs over the views, not the products: with three views and two products, the third
    // view is switched off and gets no texts.
    for (std::size_t i = 0; i < _discountProducts.size(); ++i) {
        bool isSold = i < Products().size();
        _discountProducts[i]->Host().SetActive(isSold);
        if (!isSold) continue;
        auto product = Products()[i]._purchaseInfo;
        auto diamonds = product->purchaseReward->GerPurchaseReward(GameRewardTypeEnum::Diamond);
        _discountProducts[i]->Init(
            Localization::Format("offer.discount.sale", Products()[i].percentProfitability),
            diamonds ? std::to_string(diamonds->RewardCount) : "", PriceOf(*product),
            {this, [=, this] { Buy(product); }});
    }
}

} // namespace Quillmere
