/*
 * Fills one energy offer with its icon, amount and price, and passes a tap on to the screen that
 * sells it. Init may run again on the same offer, and it resets both the price panel and the tap
 * handler. The derived offer swaps its price text for a timer text while it is locked.
 */
#include "economy/energy/BuyEnergyOffer.h"

#include "economy/energy/BuyEnergyScreen.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void BuyEnergyOffer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BuyEnergyOffer, _buttonContainer, _button, _productNameTitleText,
           _energyCountTitleText, _costButtonText, _energyIcon, _costPanel, _freePanel, _blickEffectObject);
}

void BuyEnergyOffer::Init(EnergyEnumType type, const Shared<Sprite>& icon, int energyCount,
                          const std::string& titleText, const std::string& productLocalizationKey,
                          Ref<BuyEnergyScreen> target) {
    energyType = type;
    _energyIcon->sprite = icon;
    _productNameTitleText->text = Localization::Translate(productLocalizationKey);
    _energyCountTitleText->text = std::to_string(energyCount);
    _costButtonText->text = titleText;
    SetTutorialPrice(false);
    // Without this, each further Init would add one more handler, and a single tap would buy
    // several times.
    _button->clicked.RemoveAll();
    _button->clicked.Add(this, [this, target] { target->EnergyBuy(energyType, EnergyIconTran()); });
}

void BuyEnergyOffer::SetTutorialPrice(bool isFree) {
    _freePanel->SetActive(isFree);
    _costPanel->SetActive(!isFree);
}

void BuyEnergyOfferAds::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BuyEnergyOffer>(), BuyEnergyOfferAds, timerText);
}

void BuyEnergyOfferAds::SetLock(bool isLock) {
    _button->interactable = !isLock;
    // Price and timer trade places, and either text may be absent.
    if (_costButtonText) _costButtonText->Host().SetActive(!isLock);
    if (timerText) timerText->Host().SetActive(isLock);
}

void BuyEnergyOfferAds::UpdateTimer(const std::string& timeText) {
    if (timerText) timerText->text = timeText;
}

} // namespace Quillmere
