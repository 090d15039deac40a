/*
 * Holds the player's identifiers, visit dates and purchases. AddPurchase updates the payer mark,
 * the last purchase date and the product counts together, so purchases should go through it.
 */
#pragma once

#include "core/data/ShopEnums.h"
#include "engine/base/Event.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

struct PurchaseInfo;

// Who the player is, and what was bought.
class UserData : public Record {
public:
    // Held by value in the list, unlike the shared records of the other data classes.
    struct PurchasesData {
        ProductIdentificatorType productIdentificator{};
        int purchaseCount = 0;
        static void Describe(TypeBuilder& type);
    };

    Event<> PurchaseAdded;
    std::string userId, facebookId, firebaseId;
    std::string firstEntryDate;
    bool oldUser = false; // came from a version of another balance
    // Set by the first purchase; no method here takes it back.
    bool payer = false;
    Array<PurchasesData> purchases;
    std::string lastPurchaseDate;
    // A number, while the purchase date above is text: the two cannot be compared directly.
    std::int64_t LastDateInGame = 0;
    int DaysInGame = 0;

    static void Describe(TypeBuilder& type);
    void AddPurchase(ProductIdentificatorType identificator);
    int GetProductPurchasingCount(const PurchaseInfo& purchaseInfo) const;
    int GetProductPurchasingCount(ProductIdentificatorType identificator) const;
};

} // namespace Quillmere
