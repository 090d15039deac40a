/*
 * Enters the shop's types in a registry handed in by the caller, from configs and controllers to
 * screens and the parts they show. It is one chain of Add calls, and no state is kept between
 * them. Add gets the type alone, with no object and no name, so what is known of a type must come
 * from the type itself, as from the static Describe that ShopManager and the authoring configs
 * have.
 */
#include "core/GameTypes.h"

#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/PiggyBankConfig.h"
#include "shop/PiggyBankController.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/ShopViewConfig.h"
#include "shop/authoring/InfinityOffer.h"
#include "shop/authoring/OfferBaseConfig.h"
#include "shop/authoring/SaleAiConfiguration.h"
#include "shop/authoring/SaleOfferConfig.h"
#include "shop/screens/BoosterInShop.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "shop/screens/DiscountOfferPopup.h"
#include "shop/screens/EnergyOfferPopup.h"
#include "shop/screens/GameBoosterOneButtonOffer.h"
#include "shop/screens/GameDimondOneButtonOffer.h"
#include "shop/screens/HubOneButtonOffer.h"
#include "shop/screens/InfinityOfferPanel.h"
#include "shop/screens/InfinityOfferScreen.h"
#include "shop/screens/NoAdsOfferPopup.h"
#include "shop/screens/OutOfCurrencyScreen.h"
#include "shop/screens/PiggyBankContainer.h"
#include "shop/screens/PiggyBankCountPanel.h"
#include "shop/screens/PiggyBankCounter.h"
#include "shop/screens/ScreenFillPiggyBank.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "shop/screens/ShopGemsScreen.h"
#include "shop/screens/ShopItemBigSpecial.h"
#include "shop/screens/ShopItemCurrency.h"
#include "shop/screens/ShopItemPack.h"
#include "shop/screens/StarterPackOfferPopup.h"

namespace Quillmere {

// The compiler must know each type named here, so a new one takes an include above as well as its
// Add. One header may bring several: DiscountProductView and NoAdsBadge have no include of their
// own name.
void RegisterShopTypes(TypeRegistry& types) {
    // The prefix matters: within Quillmere a bare InfinityOffer would be the base struct, which
    // holds keys of the box pictures but not the sprites. That base has no Add in this chain.
    types.Add<Authoring::InfinityOffer>()
        .Add<BoosterInShop>()
        .Add<BuyPiggyBankScreen>()
        .Add<DiscountOfferPopup>()
        .Add<DiscountProductView>()
        .Add<EnergyOfferPopup>()
        .Add<GameBoosterOneButtonOffer>()
        .Add<GameDimondOneButtonOffer>()
        .Add<HubOneButtonOffer>()
        .Add<InfinityOfferPanel>()
        .Add<InfinityOfferScreen>()
        .Add<InfinityRewardPack>()
        .Add<NoAdsBadge>()
        .Add<NoAdsOfferPopup>()
        .Add<OfferBaseConfig>()
        .Add<OfferController>()
        .Add<OfferPanel>()
        .Add<OffersConfig>()
        .Add<OutOfCurrencyScreen>()
        .Add<PiggyBankConfig>()
        .Add<PiggyBankController>()
        .Add<PiggyBankContainer>()
        .Add<PiggyBankCountPanel>()
        .Add<PiggyBankCounter>()
        .Add<PurchaseConfig>()
        .Add<SaleAiConfiguration>()
        .Add<SaleOfferConfig>()
        .Add<ScreenPurchaseResult>()
        .Add<ScreenFillPiggyBank>()
        .Add<ShopGemsScreen>()
        .Add<ShopItemBigSpecial>()
        .Add<ShopItemCurrency>()
        .Add<ShopItemPack>()
        .Add<ShopItemSmallSpecial>()
        .Add<ShopManager>()
        .Add<ShopRewardElement>()
        .Add<ShopViewConfig>()
        .Add<StarterPackOfferPopup>();
}

} // namespace Quillmere
