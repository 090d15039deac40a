/*
 * Names the current episode's bundle if it is missing and plays through a download after a short
 * wait.
 */
#include "services/DLCManager.h"

#include "engine/async/Scheduler.h"
#include "engine/platform/Device.h"
#include "story/MainStory.h"

namespace Quillmere {

std::string DLCManager::IsNeedDownloadContent() const {
    std::string bundle = "episode_" + std::to_string(MainStory::Instance()->CurrentEpisode());
    return IsDLCDownloaded(bundle) ? "" : bundle;
}

Task<bool> DLCManager::Download(std::string bundle) {
    co_await Seconds(0.5);
    // Offline the bundle stays in the missing set, so a later call can try again.
    if (!Part<Device>().isOnline()) co_return false;
    missing.erase(bundle);
    co_return true;
}

} // namespace Quillmere
