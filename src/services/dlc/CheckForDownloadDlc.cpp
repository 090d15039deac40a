/*
 * Shows or hides the download control of a bundle by asking DLCManager whether the bundle is
 * there, and passes the download itself to a DLCDownloader.
 */
#include "services/dlc/CheckForDownloadDlc.h"

#include "services/dlc/DLCDownloader.h"

namespace Quillmere {

void CheckForDownloadDlc::OnEnable() {
    if (initMode == InitMode::ON_Enable) Init();
}

void CheckForDownloadDlc::OnStart() {
    if (initMode == InitMode::On_Start) Init();
}

// An empty name keeps the bundle set before, so Init can be called again just to refresh the
// display.
void CheckForDownloadDlc::Init(const std::string& bundle) {
    if (!bundle.empty()) bundleName = bundle;
    bool isMissing = !DLCManager::Instance()->IsDLCDownloaded(bundleName);
    if (downloadButton) downloadButton->SetActive(isMissing);
    if (_slider) _slider->SetActive(isMissing);
    Host().SetActive(isMissing);
}

void CheckForDownloadDlc::DownloadDlc(Action loadedComplete) {
    if (!bundleName.empty()) Get<DLCDownloader>()->DownloadFile(bundleName, std::move(loadedComplete));
}

void CheckForDownloadDlc::Disable() {
    if (downloadButton) downloadButton->SetActive(false);
    Host().SetActive(false);
}

} // namespace Quillmere
