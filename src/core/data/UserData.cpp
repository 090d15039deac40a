/*
 * Records purchases in the player's data and tells how often a product was bought. Each product
 * has one entry with a counter, made at its first purchase; both the recording and the query find
 * it by product identifier.
 */
#include "core/data/UserData.h"

#include "core/Numbers.h"
#include "core/data/Dates.h"
#include "engine/data/Fields.h"
#include "shop/PurchaseInfo.h"

#include <algorithm>

namespace Quillmere {

void UserData::PurchasesData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.UserData+PurchasesData"), PurchasesData, productIdentificator,
           purchaseCount);
}

void UserData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.UserData"), UserData, PurchaseAdded, userId, facebookId, firebaseId,
           firstEntryDate, oldUser, payer, purchases, lastPurchaseDate, LastDateInGame, DaysInGame);
}

void UserData::AddPurchase(ProductIdentificatorType identificator) {
    payer = true;
    lastPurchaseDate = DateText(DateTime::Now());
    // The first purchase of a product adds an entry with count 1, the second raises it to 2.
    auto known = std::ranges::find(purchases, identificator, &PurchasesData::productIdentificator);
    if (known != purchases.end())
        Increase(known->purchaseCount);
    else
        purchases.push_back({identificator, 1});
    // Raised last, so listeners already see the new count, the date and the payer mark.
    PurchaseAdded.Raise();
}

// Just the identifier counts: two offers with the same one share their count.
int UserData::GetProductPurchasingCount(const PurchaseInfo& purchaseInfo) const {
    return GetProductPurchasingCount(purchaseInfo.productIdentificator);
}

int UserData::GetProductPurchasingCount(ProductIdentificatorType identificator) const {
    auto known = std::ranges::find(purchases, identificator, &PurchasesData::productIdentificator);
    // A product without an entry was not bought yet and gives 0.
    return known == purchases.end() ? 0 : known->purchaseCount;
}

} // namespace Quillmere
