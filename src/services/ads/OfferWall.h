#pragma once

#include "core/Quillmere.h"
#include "services/RetryPause.h"

#include <string>

namespace Quillmere {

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
