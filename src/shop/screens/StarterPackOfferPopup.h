#pragma once

#include "engine/animation/Particles.h"
#include "shop/screens/NoAdsBadge.h"
#include "shop/screens/TimedOfferPopup.h"

namespace Quillmere {

// A basket with a name and a picture of its own, such as the one for beginners.
class StarterPackOfferPopup : public TimedOfferPopup {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void UpdateUI() override;

private:
    static constexpr double _BLICK_DELAY = 0.3;

    void OnShopButtonClicked();
    Routine StartGemsBlick();

    Ref<Button> _buyButton, _goToShopButton;
    Ref<Text> _titleText;
    Ref<Image> _basketImage;
    Ref<Text> _energyValueText, _lampValueText, _gemsValueText; // each on a card of its own
    Ref<Text> _priceText;
    Ref<NoAdsBadge> _noAdsPanel;
    std::vector<Ref<Particles>> _gemBlickEffects;
};

} // namespace Quillmere
