#pragma once

#include "core/Singleton.h"
#include "core/data/ShopEnums.h"
#include "engine/async/Observed.h"
#include "engine/async/Task.h"
#include "engine/render/Sprite.h"
#include "shop/offers/InfinityOfferCycle.h"
#include "shop/offers/OfferDataHandler.h"
#include "shop/offers/OfferRotation.h"

namespace Quillmere {

class GUIScreen;

// The timed offers: begins them, lets their time run, and opens at most one by itself where the game allows.
class OfferController : public Singleton<OfferController> {
public:
    Observed<int> SessionLevelComplete, SessionLevelComplete_InfinityOffer;
    InfinityOfferCycle InfinityCycle;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize(); // once, in the main scene
    void TryActivateOffers();
    void IncreaseCompletedLevelCount();
    void RemoveStandardOffer(const Shared<OfferBase>& offer); // it is over

    // What shows the time of an offer and opens it. Nothing happens for a kind that is not offered.
    void AddTimerListener(const Ref<IOfferTimer>& listener, OfferProductTypeEnum type);
    void RemoveTimerListener(const Ref<IOfferTimer>& listener, OfferProductTypeEnum type);
    Shared<Sprite> GetIconOffer(OfferProductTypeEnum type) const;
    void ClickShowOffer(OfferProductTypeEnum type);

    bool TryShowActiveOffer(OfferPlacement placement) { return ShowActiveOffer(placement).Present(); }
    // Ends when the offer is closed; false when there was none.
    Task<bool> TryShowActiveOfferAsync(OfferPlacement placement);

    bool NeedShowInfinityOffer() { return InfinityCycle.NeedShowInfinityOffer(); }
    void ShowInfinityOffer(); // for the player's tap

    bool NeedShowWelcomeBackBonus();
    void AddWelcomeBackBonusTimerListener(const Ref<IOfferTimer>& listener) {
        _welcomeBackBonusListeners.Add(listener);
    }
    void RemoveWelcomeBackBonusTimerListener(const Ref<IOfferTimer>& listener) {
        _welcomeBackBonusListeners.Remove(listener);
    }
    void UpdateWelcomeBackBonusTimer(const std::string& time) {
        _welcomeBackBonusListeners.ChangeTimer(time);
    }

protected:
    void OnCreate() override { Host().KeepOnSceneChange(); }

private:
    void LoadStandardOffers();
    void TryActivateStandardOffers();
    void SetStandardOfferActive(Shared<OfferBase> offer);
    Task<> UpdateStandardOffers();
    OfferDataHandler* HandlerOf(OfferProductTypeEnum type) const; // or null

    void CalculateOffersToShow();
    Ref<GUIScreen> ShowActiveOffer(OfferPlacement placement);
    Ref<GUIScreen> TryShow(OfferProductTypeEnum type); // the screen, when it opens

    std::vector<Owned<OfferDataHandler>> _standardOffersDataHandler;
    std::vector<Shared<OfferBase>> CurrentActivatedOffers;
    OfferRotation _rotation;
    Task<> _standardTimer;
    OfferTimerListeners _welcomeBackBonusListeners;
};

} // namespace Quillmere
