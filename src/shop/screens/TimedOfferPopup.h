#pragma once

#include "core/data/GameData.h"
#include "shop/offers/IOfferTimer.h"
#include "shop/offers/OfferBase.h"
#include "shop/screens/OfferPopup.h"

namespace Quillmere {

// A popup of an offer whose time runs. Buying it ends the offer, and so does closing it in its last chance.
class TimedOfferPopup : public OfferPopup, public IOfferTimer {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<OfferPopup>(), TimedOfferPopup, _timerText); }

    void Init(Shared<OfferBase> offer, Shared<OfferGameData> offerGameData,
              Callback<bool> enabledOfferAction);
    void OnTimerChange(const std::string& value) override;
    void OnIconEnable(bool) override {}

protected:
    void OnShow() override;
    void OnBought() override { DisableOffer(); }
    void OnClose() override;
    OfferProductTypeEnum Type() const { return _offer->_offerConfiguration._offerProductType; }
    const std::vector<OfferPurchaseInfo>& Products() const { return _offer->offerList; }

private:
    static constexpr const char *_TIMER_KEY = "offer.starter.timer", *_LAST_CHANCE_KEY = "offer.lastchance";

    void DisableOffer();

    Ref<Text> _timerText;
    Shared<OfferBase> _offer;
    Shared<OfferGameData> _offerGameData;
    Callback<bool> _enabledOfferAction;
    bool _timerWasUpdatedAsLastChance = false; // it then stays as it is
};

} // namespace Quillmere
