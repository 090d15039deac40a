#include "core/GameTypes.h"

#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/PiggyBankConfig.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/ShopViewConfig.h"
#include "shop/screens/ShopGemsScreen.h"

namespace Quillmere {

void RegisterShopTypes(TypeRegistry& types) {
    types.Add<OfferController>()
        .Add<OffersConfig>()
        .Add<PiggyBankConfig>()
        .Add<PurchaseConfig>()
        .Add<ShopGemsScreen>()
        .Add<ShopManager>()
        .Add<ShopViewConfig>();
}

} // namespace Quillmere
