/*
 * Decides whether the offer to remove interstitials is due, from how many were shown in the
 * session and from conditions that differ for payers and others.
 */
#pragma once

#include "shop/OfferActivateCondition.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

// The offer to buy off all interstitials.
struct NoAdsOfferSettings : Record {
    Shared<PurchaseInfo> _purchaseInfo = MakeShared<PurchaseInfo>();
    bool _enabled = false;
    // After how many interstitials of a run it may follow: 0 is before the first alone, -1 any.
    int _payerInterstitialInterval = 0, _nonPayerInterstitialInterval = 0;
    // Each list goes with the interval of its own side; the product is the same for both.
    Array<OfferActivateCondition> _payerOfferActivateConditions, _nonPayerOfferActivateConditions;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, NoAdsOfferSettings, _purchaseInfo, _enabled, _payerInterstitialInterval,
               _nonPayerInterstitialInterval, _payerOfferActivateConditions,
               _nonPayerOfferActivateConditions);
    }
    bool IsAchievementCondition(bool payer, int sessionShowInterstitalCount) const {
        int interval = payer ? _payerInterstitialInterval : _nonPayerInterstitialInterval;
        // With an interval of 3 it is due at counts 0, 3 and 6, but not at 4. The case of 0 must
        // be taken out first, as the remainder would divide by it.
        bool isDue = interval == 0    ? sessionShowInterstitalCount == 0
                     : interval == -1 ? true
                                      : sessionShowInterstitalCount % interval == 0;
        return _enabled && isDue &&
               OfferActivateCondition::AllHold(payer ? _payerOfferActivateConditions
                                                     : _nonPayerOfferActivateConditions);
    }
};

} // namespace Quillmere
