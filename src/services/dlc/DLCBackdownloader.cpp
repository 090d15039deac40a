/*
 * Works through a queue of bundles, one download at a time, and repeats each until DLCManager has
 * taken it in. The first bundle added to an empty queue starts WorkOff; later ones are picked up
 * by the loop already running. Finished entries stay in the queue until all are done, so that
 * CurProgress still counts them.
 */
#include "services/dlc/DLCBackdownloader.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "services/RetryPause.h"
#include "services/dlc/DLCManager.h"

#include <algorithm>
#include <numeric>

namespace Quillmere {

void DLCBackdownloader::DownloadBundle(const std::string& bundleName) {
    Log::Info("Start dlc download");
    AddBundleToLoad(bundleName);
}

void DLCBackdownloader::AddBundleToLoad(const std::string& bundleName) {
    auto* content = DLCManager::Instance()->FoundDLC(bundleName);
    // Unknown bundles, those already there and those still waiting are passed over, so a bundle is
    // not queued twice at once.
    if (!content || content->IsDownloaded || IsWaitedFor(bundleName)) return;
    bundlesToLoad.push_back({bundleName});
    if (bundlesToLoad.size() == 1) WorkOff();
}

void DLCBackdownloader::DownloadAllBundles() {
    for (const auto& name : DLCManager::Instance()->GetAllBundles()) AddBundleToLoad(name);
}

bool DLCBackdownloader::IsWaitedFor(const std::string& bundleName) const {
    return std::ranges::any_of(bundlesToLoad,
                               [&](auto& one) { return one.name == bundleName && !one.finished; });
}

float DLCBackdownloader::CurProgress() const {
    if (bundlesToLoad.empty()) return 0;
    auto add = [](float sum, const LoadingBundle& one) { return sum + one.progress->part; };
    // With three bundles at 1, 0.5 and 0 the result is 1.5 / 3 = 0.5. A bundle added later lowers
    // it.
    return std::accumulate(bundlesToLoad.begin(), bundlesToLoad.end(), 0.f, add) /
           static_cast<float>(bundlesToLoad.size());
}

// The queue may grow meanwhile; it empties when all of it is there.
Task<> DLCBackdownloader::WorkOff() {
    // Goes by index, since additions during a wait may move the vector's elements. Download gets a
    // copy for the same reason, which shares its progress through the pointer.
    for (std::size_t i = 0; i < bundlesToLoad.size(); ++i) {
        co_await Download(bundlesToLoad[i]);
        bundlesToLoad[i].finished = true;
        bundlesToLoad[i].progress->part = 1;
        onDownloaded.Raise(bundlesToLoad[i].name);
    }
    bundlesToLoad.clear();
    OnAllFinished.Raise();
    Log::Info("All bundles are loaded");
}

// Until it is there. What the network answers need not be the bundle.
Task<> DLCBackdownloader::Download(LoadingBundle bundle) {
    auto manager = DLCManager::Instance();
    for (RetryPause pause;;) {
        std::string address = manager->GetDLCUrl(bundle.name);
        Log::Info("start download bundle: {} from {}", bundle.name, address);
        onStartLoaded.Raise(bundle.name);
        co_await Until([] { return Device::IsOnline(); });
        WebAnswer answer = co_await manager->Fetch(bundle.name, bundle.progress);
        // The transfer must go well and the file must open as a bundle; after a failed transfer
        // TakeIn is not tried.
        _isFailing = !answer.Ok() || !manager->TakeIn(bundle.name);
        if (!_isFailing) co_return;
        std::string reason = fmt::format("{} {}", answer.status, answer.error);
        Log::Warning("Loading error. Restart upload dlc ({})", reason);
        onError.Raise(reason);
        co_await RealSeconds(pause.Next());
    }
}

} // namespace Quillmere
