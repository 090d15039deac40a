#pragma once

#include "core/Quillmere.h"
#include "engine/base/Event.h"
#include "engine/data/Enum.h"

#include <map>
#include <string>

namespace Quillmere {

ENUM(OfferWallRequest, Connect, Content, Show, Balance)

// The company behind the offerwall. This one is local: nobody answers, and a test speaks for it.
class OfferWallAccount : public Entity {
public:
    Event<bool> Connected;
    Event<bool> ContentAnswered; // whether there is any
    Event<std::string> ContentFailed, BalanceFailed;
    Event<bool> ContentReady;
    Event<> ContentShown, ContentDismissed;
    Event<std::string, int> BalanceAnswered, CurrencyEarned; // the name of the currency and its amount
    std::map<OfferWallRequest, int> requests;                // how often each was made

    void Ask(OfferWallRequest request) { ++requests[request]; }
};

} // namespace Quillmere
