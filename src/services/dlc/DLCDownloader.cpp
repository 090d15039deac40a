/*
 * Drives the display of a download. DownloadFile hands the bundle to DLCManager and shows the bar;
 * OnFrame then polls until the bundle is there, which leads to Finish and the callback, or is no
 * longer waited for. One bundle is followed at a time, so a new call replaces the earlier name and
 * callback.
 */
#include "services/dlc/DLCDownloader.h"

#include "engine/data/Log.h"
#include "services/dlc/DLCBackdownloader.h"
#include "services/dlc/DLCManager.h"

namespace Quillmere {

static void Show(const Ref<Object>& object, bool shown) {
    if (object) object->SetActive(shown);
}

void DLCDownloader::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DLCDownloader, bundleName, showBytes, progressBar, progressText, bytesText,
           finishedButton, downloadButton, downloadFrame);
}

void DLCDownloader::OnStart() {
    Log::Info("DLCDownloader start");
    if (!progressBar) return;
    progressBar->max = 100;
    progressBar->SetValue(0);
}

void DLCDownloader::DownloadFile(const std::string& currentBundle, Action onLoadedComplete) {
    bundleName = currentBundle;
    onBundleLoaded = std::move(onLoadedComplete);
    DLCManager::Instance()->DownloadBundle(bundleName);
    Show(downloadButton, false);
    ShowDownload(true);
    downloading = true;
    Log::Info("{}", Host().Name());
}

void DLCDownloader::ShowDownload(bool shown) {
    Show(downloadFrame, shown);
    if (progressBar) progressBar->Host().SetActive(shown);
}

void DLCDownloader::OnFrame() {
    if (!downloading) return;
    auto queue = DLCManager::Instance()->Backdownloader();
    // Asked before the queue, as a bundle that has arrived is no longer waited for either and
    // would pass for one that cannot be had.
    if (DLCManager::Instance()->IsDLCDownloaded(bundleName)) return Finish();
    if (!queue->IsWaitedFor(bundleName)) { // no catalogue names it
        downloading = false;
        return Log::Error("The bundle {} cannot be had", bundleName);
    }
    // This is the share of the whole queue, so other waiting bundles hold it down: one at 0.5
    // beside one at 0 shows 25.0%.
    float percent = queue->CurProgress() * 100;
    if (progressBar) progressBar->SetValue(percent);
    if (progressText) progressText->text = fmt::format("{:.1f}%", percent);
}

void DLCDownloader::Finish() {
    downloading = false;
    if (progressText) progressText->text = "100% ";
    if (showBytes && bytesText) bytesText->text = "Completed!";
    Show(finishedButton, true);
    Show(downloadButton, false);
    ShowDownload(false);
    // Emptied before it runs, so that the callback may start the next download and set its own.
    std::exchange(onBundleLoaded, {})();
}

} // namespace Quillmere
