/*
 * Holds what all shop items share: price, icon, description, the buy button and the animations.
 * Init stores the view data before it updates the texts, because that virtual call reads it. It
 * can run many times on one item, as the shop refills its views instead of making new ones.
 */
#include "shop/screens/ShopItem.h"

#include "core/data/RewardEnums.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"
#include "shop/PurchaseInfo.h"
#include "shop/ShopManager.h"
#include "shop/screens/NoAdsBadge.h"

#include <fmt/format.h>

namespace Quillmere {

void ShopItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ShopItem, _icon, _priceText, _descriptionText, _descriptionPanel,
           _buyButton, _blickEffectObjects, _anim, _noAdsPanel, _blickParticles);
}

void ShopItem::Init(const Shared<PurchaseInfo>& purchaseInfo, const Shared<View>& view, bool isSwap,
                    BuyAction buyAction) {
    itemView = view;
    isSwapProduct = isSwap;
    sortingProductIdentificator = view->productIdentificator;
    _priceText->text = ShopManager::Instance()->GetPurchasePrice(purchaseInfo->priceIndentificator);
    // Without this each refill would add one more handler, and a single press would buy several
    // times.
    _buyButton->clicked.RemoveAll();
    // Captures copies, so the product and the callback outlive this call.
    _buyButton->clicked.Add(this, [=] { buyAction(purchaseInfo); });
    // Without a sprite of its own the item keeps the icon it has, such as the one a derived Init
    // has just set.
    if (view->iconSprite) _icon->sprite = view->iconSprite;
    UpdateTextLocalizations();
}

void ShopItem::ShowText(const Ref<Text>& text, const std::string& key) {
    text->Host().SetActive(!key.empty());
    if (!key.empty()) text->text = Localization::Translate(key);
}

void ShopItem::UpdateTextLocalizations() {
    if (!_descriptionPanel) return;
    // A swapped item without a swap description falls back to the ordinary one; if that is off
    // too, the empty key hides the panel.
    bool isOwn = isSwapProduct && itemView->includeSwapDescription;
    const auto& key = isOwn                          ? itemView->swapDescriptionKeyLocalization
                      : itemView->includeDescription ? itemView->descriptionKeyLocalization
                                                     : std::string();
    _descriptionPanel->SetActive(!key.empty());
    ShowText(_descriptionText, key);
}

// Infinite energy is counted in seconds: 3600 gives "60m". Other rewards show the bare count.
std::string ShopItem::ValueText(const PurchaseReward& reward) {
    if (reward.RewardType != GameRewardTypeEnum::EnergyInfinity) return std::to_string(reward.RewardCount);
    return fmt::format("{}m", reward.RewardCount / 60);
}

void ShopItem::Appearance() {
    if (_noAdsPanel) _noAdsPanel->Refresh();
    _anim->SetBool(_VISIBLE, true);
}

void ShopItem::Disappearance() { _anim->SetBool(_VISIBLE, false); }

void ShopItem::SetVisible() {
    _anim->SetBool(_VISIBLE, true);
    _anim->Play(_VISIBLE);
}

// Does nothing on an item that is not running. The shine lights at once, the sparks follow after
// 0.2 s, 0.1 s apart.
Routine ShopItem::PlayBlickEffect() {
    if (!IsRunning()) co_return;
    for (const auto& shine : BlickObjects()) shine->SetActive(true);
    co_await Seconds(0.2);
    for (const auto& sparks : _blickParticles) {
        sparks->Play();
        co_await Seconds(0.1);
    }
}

void ShopItem::StopBlickEffect() {
    for (const auto& shine : _blickEffectObjects) shine->SetActive(false);
}

} // namespace Quillmere
