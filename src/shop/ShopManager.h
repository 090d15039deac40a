#pragma once

#include "core/Singleton.h"
#include "shop/PurchaseInfo.h"

#include <map>
#include <optional>

namespace Quillmere {

// What the store tells of a product.
struct StoreProduct {
    std::string transactionId;
    double localizedPrice = 0;
    std::string isoCurrencyCode;
};

// The front of the store. This one is local: it sells what a test puts in.
class ShopManager : public Singleton<ShopManager> {
public:
    std::map<std::string, StoreProduct> products;
    bool IsInitializeCompleted = false;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Init() { IsInitializeCompleted = true; }
    std::optional<StoreProduct> GetProduct(const std::string& productId) const {
        auto found = products.find(productId);
        return found == products.end() ? std::nullopt : std::optional(found->second);
    }

    // In any case of letters; `none` for what is no product.
    static ProductIdentificatorType GetIdentificatorType(std::string_view productIdentificator) {
        return ValueNamed(productIdentificator, ProductIdentificatorType::none);
    }
    // Of the catalogue, else of the standard offers.
    static Shared<PurchaseInfo> FindPurchase(ProductIdentificatorType type);
    static Shared<PurchaseInfo> FindPurchase(std::string_view productIdentificator) {
        return FindPurchase(GetIdentificatorType(productIdentificator));
    }
};

} // namespace Quillmere
