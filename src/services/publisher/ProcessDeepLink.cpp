/*
 * Keeps the latest link, whether it started the game or came while it ran.
 */
#include "services/publisher/ProcessDeepLink.h"

#include "engine/data/Log.h"
#include "engine/platform/Device.h"

namespace Quillmere {

void ProcessDeepLink::Initialize() {
    if (Instance()) return;
    Part<Known>().instance = this;
    auto& device = Part<Device>();
    device.linkOpened.Add(this, &ProcessDeepLink::onDeepLinkActivated);
    // Stays as the value until a link arrives.
    deeplinkURL = "[None]";
    if (device.openedWith.empty()) return;
    // The starting link is passed on by hand, through the same handler as later ones.
    onDeepLinkActivated(device.openedWith);
    Log::Info("AbsoluteURL: {}", deeplinkURL);
}

void ProcessDeepLink::onDeepLinkActivated(std::string url) {
    deeplinkURL = std::move(url);
    Log::Info("Deep Link:{}", deeplinkURL);
}

} // namespace Quillmere
