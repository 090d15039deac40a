#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"
#include "services/RetryPause.h"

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

// Offers of others that pay diamonds. Content is asked for ahead, so that a tap opens it at once.
class OfferWall : public Entity {
public:
    void Connect();
    void Show();
    bool HasContent() const { return _isOfferWallReady; }
    Task<> RequestCurrencyBalance(int awaitTimeSeconds);

private:
    void OnConnected(bool connected);
    void OnContentAnswered(bool hasContent);
    void OnContentFailed(std::string error);
    Task<> AskForContentAgain();
    void OnContentReady(bool ready);
    void OnContentDismissed();
    void OnCurrencyEarned(std::string currency, int amount);

    bool _isOfferWallReady = false, _isOfferWallConnected = false;
    RetryPause _pause;
};

} // namespace Quillmere
