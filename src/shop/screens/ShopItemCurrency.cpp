/*
 * Sets up an item that sells one currency, either for money through Init or for diamonds through
 * InitForMoney. Both switch the same view between its two buttons, so one view can be set up
 * either way again. The chosen mode also decides which objects shine.
 */
#include "shop/screens/ShopItemCurrency.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "shop/PurchaseInfo.h"

#include <fmt/format.h>

namespace Quillmere {

void ShopItemCurrency::Describe(TypeBuilder& type) {
    FIELDS(type.Base<ShopItem>(), ShopItemCurrency, _buyForGemsButton, _gemsGround, _valueText,
           _priceGemsText, _blickEffectObjectsForGems);
}

void ShopItemCurrency::SetBuyForGems(bool isForGems) {
    _buyForGems = isForGems;
    _buyButton->Host().SetActive(!isForGems);
    _buyForGemsButton->Host().SetActive(isForGems);
    _gemsGround->SetActive(isForGems);
}

void ShopItemCurrency::Init(const Shared<PurchaseInfo>& purchaseInfo, const Shared<View>& view, bool isSwap,
                            BuyAction buyAction) {
    // Only the first reward is shown. An empty list throws here, before the view is changed.
    auto reward = purchaseInfo->purchaseReward->PurchaseRewardList.at(0);
    // Set before the base Init, which replaces it if the view has a sprite of its own.
    _icon->sprite = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(reward.RewardType);
    ShopItem::Init(purchaseInfo, view, isSwap, std::move(buyAction));
    SetBuyForGems(false);
    _valueText->text = ValueText(reward);
}

void ShopItemCurrency::InitForMoney(const Shared<View>& view, BuyForGemsAction buyForGemsAction) {
    itemView = view;
    sortingProductIdentificator = view->productIdentificator;
    SetBuyForGems(true);
    _priceGemsText->text = std::to_string(view->priceGems);
    _buyForGemsButton->clicked.RemoveAll();
    // The icon goes along as the place the coins fly from.
    _buyForGemsButton->clicked.Add(this, [=, this] { buyForGemsAction(view, &_icon->Host()); });
    _icon->sprite = view->iconSprite;
    _valueText->text = fmt::format("x{}", view->valueCoins);
    UpdateTextLocalizations();
}

} // namespace Quillmere
