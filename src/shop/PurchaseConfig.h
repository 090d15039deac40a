#pragma once

#include "shop/PurchaseInfo.h"

namespace Quillmere {

struct ProductPriceInfo {
    std::string _priceIdentificator, _productIdAndroid, _productIdIOS;
    std::string _customPrice; // in dollars, as it is shown
    int behavior = 0;         // consumable, lasting or a subscription
    bool IsNonConsumable() const { return behavior == 1; }
    static void Describe(TypeBuilder& type);
};

// The catalogue of products and their prices. Of several with one key the first counts.
class PurchaseConfig : public Record {
public:
    Array<ProductPriceInfo> purchasesPriceInfo;
    Array<Shared<PurchaseInfo>> purchases;
    std::string _userCardProperty;

    static void Describe(TypeBuilder& type);
    Shared<PurchaseInfo> GetPurchaseInfo(ProductIdentificatorType type) const;
    Shared<PurchaseInfo> GetPurchaseInfo(const std::string& productIdentificator) const;
    std::string GetPriceIdentificatorByProductIdentificatorType(ProductIdentificatorType type) const;
    ProductIdentificatorType
    GetIdentificatorTypeByPriceIdentificator(const std::string& priceIdentificator) const;
    // The price entry of that key, or null.
    const ProductPriceInfo* FindPrice(const std::string& priceIdentificator) const;
    double GetCustomPrice(const std::string& priceIdentificator) const; // in dollars; 0 when there is none
};

} // namespace Quillmere
