/*
 * Shows the download object and its slider only while the bundle is missing, and reports the end
 * of a download through one of two callbacks.
 */
#include "services/CheckForDownloadDlc.h"

#include "engine/objects/Object.h"
#include "services/DLCManager.h"

namespace Quillmere {

void CheckForDownloadDlc::Init(const std::string& bundleName) {
    // An empty name keeps the bundle of an earlier call.
    if (!bundleName.empty()) _bundle = bundleName;
    bool isMissing = !DLCManager::Instance()->IsDLCDownloaded(_bundle);
    if (slider) slider->Host().SetActive(isMissing);
    Host().SetActive(isMissing);
}

Task<> CheckForDownloadDlc::DownloadDlc(Action loadedComplete, Action failed) {
    if (_bundle.empty()) co_return;
    bool isThere = co_await DLCManager::Instance()->Download(_bundle);
    (isThere ? loadedComplete : failed)();
}

} // namespace Quillmere
