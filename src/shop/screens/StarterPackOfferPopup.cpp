/*
 * Shows the first product of a timed offer as a basket with its price, and sells it through Buy.
 * UpdateUI rebuilds the view from purchaseReward: it hides the value cards, then turns on those
 * that a reward line fills. OnShow also starts the gem effects, and the shop button closes the
 * popup on the way to ShopGemsScreen.
 */
#include "shop/screens/StarterPackOfferPopup.h"

#include "core/data/Data.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"
#include "shop/OfferController.h"
#include "shop/ShopManager.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"

#include <fmt/format.h>

namespace Quillmere {

void StarterPackOfferPopup::Describe(TypeBuilder& type) {
    FIELDS(type.Base<TimedOfferPopup>(), StarterPackOfferPopup, _buyButton, _goToShopButton, _titleText,
           _basketImage, _energyValueText, _lampValueText, _gemsValueText, _priceText, _noAdsPanel,
           _gemBlickEffects);
}

void StarterPackOfferPopup::OnScreenCreated() {
    TimedOfferPopup::OnScreenCreated();
    // The product is looked up at the click, so an offer set by a later Init is the one bought;
    // at(0) throws if the list is empty.
    _buyButton->clicked.Add(this, [this] { Buy(Products().at(0)._purchaseInfo); });
    _goToShopButton->clicked.Add(this, &StarterPackOfferPopup::OnShopButtonClicked);
}

void StarterPackOfferPopup::OnShow() {
    TimedOfferPopup::OnShow();
    StartGemsBlick();
}

void StarterPackOfferPopup::UpdateUI() {
    auto product = Products().at(0)._purchaseInfo;
    _titleText->text =
        Localization::Translate(ShopManager::Instance()->GetProductId(product->priceIndentificator));
    if (auto icon = OfferController::Instance()->GetIconOffer(Type())) _basketImage->sprite = icon;
    for (const auto& text : {_energyValueText, _lampValueText, _gemsValueText})
        text->Host().Parent()->SetActive(false);
    auto show = [](const Ref<Text>& text, const std::string& value) {
        text->text = value;
        text->Host().Parent()->SetActive(true);
    };
    for (const auto& line : product->purchaseReward->PurchaseRewardList) {
        std::string count = std::to_string(line.RewardCount);
        if (line.RewardType == GameRewardTypeEnum::BoosterLetter) show(_lampValueText, count);
        if (line.RewardType == GameRewardTypeEnum::Energy) show(_energyValueText, count);
        if (line.RewardType == GameRewardTypeEnum::Diamond) show(_gemsValueText, count);
        // Minutes come from whole division, so 150 shows as 2. The card is shared with Energy, and
        // the later line in the list wins.
        if (line.RewardType == GameRewardTypeEnum::EnergyInfinity)
            show(_energyValueText,
                 fmt::format("{} {}", line.RewardCount / 60, Localization::Translate("time.min.name.1")));
    }
    _priceText->text = PriceOf(*product);
    _noAdsPanel->Refresh();
}

Routine StarterPackOfferPopup::StartGemsBlick() {
    for (const auto& effect : _gemBlickEffects) {
        effect->Play();
        // Only this routine waits; the third effect starts about 0.6 s after the first.
        co_await Seconds(_BLICK_DELAY);
    }
}

void StarterPackOfferPopup::OnShopButtonClicked() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    // Leaving for the shop counts as closing, so an offer in its last chance ends here.
    OnClose();
    Hide();
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
}

} // namespace Quillmere
