/*
 * Narrows the timed offer to a single product, with a button and texts of its own, and overrides
 * which rewards of the purchase are passed on.
 */
#pragma once

#include "shop/screens/TimedOfferPopup.h"

namespace Quillmere {

// Endless energy for some minutes.
class EnergyOfferPopup : public TimedOfferPopup {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<TimedOfferPopup>(), EnergyOfferPopup, _buyButton, _reward, _price, _salePercent);
    }

protected:
    void OnScreenCreated() override;
    void UpdateUI() override;
    ScreenPurchaseResult::Rewards RewardsOf(const PurchaseInfo& product) const override; // the first alone

private:
    // A key, not a text: UpdateUI translates it and puts it after the number.
    static constexpr const char* _REWARD_KEY_LOCALIZATION = "time.min.name.1";

    Ref<Button> _buyButton;
    Ref<Text> _reward, _price, _salePercent;
};

} // namespace Quillmere
