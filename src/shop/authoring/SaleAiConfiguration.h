#pragma once

#include "shop/authoring/SaleOfferConfig.h"

namespace Quillmere {

// Where players begin who have bought something before, and those who have not.
struct SaleAiConfiguration : Record {
    SaleOfferCategoryEnum startCategoryNonPayer{}, startCategoryPayer{};
    int skipPurchasedCount = 2;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, SaleAiConfiguration, startCategoryNonPayer, startCategoryPayer, skipPurchasedCount);
    }
};

} // namespace Quillmere
