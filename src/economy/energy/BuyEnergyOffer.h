/*
 * Declares an offer that holds what it shows and the type it sells, while payment is left to the
 * BuyEnergyScreen given to Init. The derived offer reaches the button and the cost text through
 * the protected fields in order to lock itself.
 */
#pragma once

#include "core/configs/SharedConfigs.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class BuyEnergyScreen;

// One amount of energy for sale.
class BuyEnergyOffer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(EnergyEnumType type, const Shared<Sprite>& icon, int energyCount, const std::string& titleText,
              const std::string& productLocalizationKey, Ref<BuyEnergyScreen> target);
    void SetTutorialPrice(bool isFree);
    void StartBlick() { _blickEffectObject->SetActive(true); }
    void StopBlick() { _blickEffectObject->SetActive(false); }

    EnergyEnumType EnergyType() const { return energyType; }
    // The screen takes this object as the starting point of the flight to the top bar.
    Ref<Object> EnergyIconTran() const { return &_energyIcon->Host(); }
    Ref<Object> GetButtonContainer() const { return _buttonContainer; }
    Ref<Engine::Button> Button() const { return _button; }

protected:
    Ref<Engine::Button> _button;
    Ref<Text> _costButtonText;

private:
    // Holds the zero value until Init sets it; the tap handler reads it at the time of the tap.
    EnergyEnumType energyType{};
    Ref<Object> _buttonContainer, _costPanel, _freePanel, _blickEffectObject;
    Ref<Text> _productNameTitleText, _energyCountTitleText;
    Ref<Image> _energyIcon;
};

// An offer that can rest for a while.
class BuyEnergyOfferAds : public BuyEnergyOffer {
public:
    static void Describe(TypeBuilder& type);
    void SetLock(bool isLock);
    void UpdateTimer(const std::string& timeText);

private:
    Ref<Text> timerText;
};

} // namespace Quillmere
