#pragma once

#include "shop/offers/OfferBase.h"

namespace Quillmere {

// The steps of a sale that follows its player. They are bits, as a sale may be for several.
ENUM(SaleOfferCategoryEnum, IncreaseByOne, C0 = 2, C1 = 4, C2 = 8, C3 = 16, C4 = 32, C5 = 64, C6 = 128,
     C7 = 256, C8 = 512, C9 = 1024, C10 = 2048, C11 = 4096, C12 = 8192, C13 = 16384, C14 = 32768, C15 = 65536,
     All = 131070)

// A sale as its author plans it. The game has none yet.
struct SaleOfferConfig : Record {
    struct OfferProductInfo {
        int productType = 0; // consumable, lasting or a subscription
        std::string productId;
        static void Describe(TypeBuilder& type) { FIELDS(type, OfferProductInfo, productType, productId); }
    };
    struct SaleOfferInfo {
        SaleOfferCategoryEnum category{};
        OfferProductInfo product;
        OfferConfiguration configuration;
        std::vector<Shared<PurchaseRewardInfo>> rewards;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, SaleOfferInfo, category, product, configuration, rewards);
        }
    };
    SaleOfferInfo saleOffer;
    static void Describe(TypeBuilder& type) { FIELDS(type, SaleOfferConfig, saleOffer); }
};

} // namespace Quillmere
