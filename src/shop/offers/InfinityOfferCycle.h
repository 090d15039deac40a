#pragma once

#include "core/data/OfferRecords.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"
#include "shop/offers/InfinityOffer.h"
#include "shop/offers/OfferTimerListeners.h"

namespace Quillmere {

// When the infinity offer runs: first from a level on, then again each time that what it waits for has come.
class InfinityOfferCycle : public Entity {
public:
    Event<> Ended; // the time of a run is over

    void Initialize(Shared<InfinityOffer> offer, Shared<OffersData> offersData);
    bool NeedShowInfinityOffer(); // moves the cycle on
    bool IsShowInfinityCondition();
    void TryStartTimer();
    float GetTimerSeconds() const; // of the run; below 0 once it should have ended

    void AddListener(const Ref<IOfferTimer>& listener) { _infinityTimerListeners.Add(listener); }
    void RemoveListener(const Ref<IOfferTimer>& listener) { _infinityTimerListeners.Remove(listener); }

private:
    void StartRun();
    void StartWaitForInfinityOffer();
    void Begin();
    Task<> Tick();

    Shared<InfinityOffer> _offer;
    Shared<OffersData> _offersData;
    OfferTimerListeners _infinityTimerListeners;
    Task<> _timer;
    bool needUpdateInfinityOffer = false;
};

} // namespace Quillmere
