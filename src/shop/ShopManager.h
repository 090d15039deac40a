#pragma once

#include "core/Singleton.h"
#include "services/outside/Store.h"
#include "shop/PurchaseInfo.h"

#include <optional>

namespace Quillmere {

// The front of the store, where everything is sold that costs real money. The seller hears of the purchase
// and shows what was bought on ScreenPurchaseResult, which grants it.
class ShopManager : public Singleton<ShopManager> {
public:
    // Whether it was bought, whether the player broke off, and the product.
    using PurchaseCompleted = Callback<bool, bool, Shared<PurchaseInfo>>;

    bool IsInitializeCompleted = false;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Init() { IsInitializeCompleted = true; }

    bool IsPayer() const;
    // The store asks the player, one purchase at a time; the seller is told before the purchase is counted.
    void BuyProduct(Shared<PurchaseInfo> purchaseInfo, PurchaseCompleted onPurchaseCompleted,
                    const std::string& customPriceIdentificator = {});
    // Tells of each product bought before that lasts.
    void RestorePurchase(PurchaseCompleted onPurchaseCompleted);

    std::optional<StoreProduct> GetProduct(const std::string& productId) const;
    std::string GetProductId(const std::string& priceIdentificator) const;
    std::string GetPriceIdentificator(const std::string& productId) const;
    std::string GetPurchasePrice(const std::string& priceIdentificator) const; // as it is shown
    int GetPurchaseIndex(ProductIdentificatorType type) const;                 // in the catalogue, or -1

    // In any case of letters; `none` for what is no product.
    static ProductIdentificatorType GetIdentificatorType(std::string_view productIdentificator) {
        return ValueNamed(productIdentificator, ProductIdentificatorType::none);
    }
    // Of the catalogue, else of the standard offers.
    static Shared<PurchaseInfo> FindPurchase(ProductIdentificatorType type);
    static Shared<PurchaseInfo> FindPurchase(std::string_view productIdentificator) {
        return FindPurchase(GetIdentificatorType(productIdentificator));
    }

protected:
    void OnCreate() override { Host().KeepOnSceneChange(); }

private:
    Task<> Purchase(PurchaseCompleted onPurchaseCompleted);
    Task<> Restore(PurchaseCompleted onPurchaseCompleted);
    void OnAnswered(StoreAnswer answer, const PurchaseCompleted& onPurchaseCompleted);
    void OnPurchaseCompleted(const PurchaseInfo& product);

    Shared<PurchaseInfo> _currentPurchase; // in progress
};

} // namespace Quillmere
