#pragma once

#include "core/data/GameData.h"
#include "engine/base/Callback.h"
#include "shop/offers/OfferBase.h"
#include "shop/offers/OfferTimerListeners.h"

namespace Quillmere {

class GUIScreen;

// The life of one timed offer. It begins once its conditions hold, runs for its time, waits for a last
// chance and is over for good when it is bought or, in its last chance, closed. After a restart it goes on
// whatever its conditions say.
class OfferDataHandler : public Entity {
public:
    OfferDataHandler(Shared<OfferBase> offer, Callback<Shared<OfferBase>> setActiveOffer)
        : _offer(std::move(offer)), _setActiveOffer(std::move(setActiveOffer)) {}

    void Load(); // goes on, or begins
    void TryActivateOffer();
    void Update();                  // once a second
    Ref<GUIScreen> TryShowScreen(); // its popup, when it opens
    float GetTimerSeconds() const;  // left to run

    void AddListener(const Ref<IOfferTimer>& listener);
    void RemoveListener(const Ref<IOfferTimer>& listener) { _timerListeners.Remove(listener); }

    const Shared<OfferBase>& GetOffer() const { return _offer; }
    OfferProductTypeEnum Type() const { return _offer->_offerConfiguration._offerProductType; }
    bool IsOfferActive() const { return _offerActive; }
    bool IsRunning() const { return _offerActive && !_offerGameData->offerClosed; }
    bool IsLastChance() const { return IsRunning() && _offerGameData->isLastChance; }

private:
    static constexpr const char* _LAST_CHANCE_KEY_LOCALIZATION = "offer.lastchance";

    Shared<OfferGameData> Record() const; // or none
    bool CheckActivateOffer() const;
    void ActivateOffer();
    void SetLastChanceOfferData();
    void ShowLastChance() const;
    void OfferPanelEnable(bool isEnable);
    std::string TimerText() const;
    template <class Popup> Ref<GUIScreen> Show();

    Shared<OfferBase> _offer;
    Shared<OfferGameData> _offerGameData;
    Callback<Shared<OfferBase>> _setActiveOffer;
    bool _offerActive = false;
    OfferTimerListeners _timerListeners;
};

} // namespace Quillmere
