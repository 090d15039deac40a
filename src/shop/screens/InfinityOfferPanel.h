#pragma once

#include "shop/OfferController.h"
#include "shop/screens/OfferPanel.h"

namespace Quillmere {

// The hub's button of the infinity offer; the hub shows it while the offer runs.
class InfinityOfferPanel : public OfferPanel {
public:
    static void Describe(TypeBuilder& type) { type.Base<OfferPanel>(); }

protected:
    void AddListener() override { OfferController::Instance()->InfinityCycle.AddListener(this); }
    void RemoveListener() override {
        if (OfferController::IsAwake()) OfferController::Instance()->InfinityCycle.RemoveListener(this);
    }
    void Click() override {
        if (CanLeaveHub()) OfferController::Instance()->ShowInfinityOffer();
    }
};

} // namespace Quillmere
