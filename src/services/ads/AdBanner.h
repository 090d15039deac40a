#pragma once

#include "engine/async/Task.h"
#include "services/RetryPause.h"
#include "services/outside/AdMediation.h"

namespace Quillmere {

ENUM(AdsLoadStatus, Loading, Loaded, LoadingFail)
ENUM(BannerViewStatus, Hided, Shown)

// The banner at the bottom of the screen. It follows the wish for it as soon as it is loaded.
class AdBanner : public Entity {
public:
    bool IsWanted() const { return _isWanted; }
    void Want(bool wanted);
    void OnNotice(AdNotice notice, std::string error);
    void SetView(BannerViewStatus status); // tells analytics
    static bool IsAllowed();               // by the banner's settings

private:
    void Show();
    Task<> LoadAgain();

    AdsLoadStatus _loadStatus{};
    BannerViewStatus _viewStatus{};
    bool _isWanted = false;
    RetryPause _pause;
};

} // namespace Quillmere
