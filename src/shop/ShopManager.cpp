#include "shop/ShopManager.h"

#include "core/repositories/RepositoryBase.h"

namespace Quillmere {

Shared<PurchaseInfo> ShopManager::FindPurchase(ProductIdentificatorType type) {
    auto& configs = RepositoryBase::ConfigRepository();
    if (auto product = configs.Purchase->GetPurchaseInfo(type)) return product;
    for (const auto& offer : configs.Offers->standardOffers)
        for (const auto& sold : offer->offerList)
            if (sold._purchaseInfo->productIdentificator == type) return sold._purchaseInfo;
    return {};
}

} // namespace Quillmere
