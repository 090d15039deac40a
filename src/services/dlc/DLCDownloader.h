#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Shows how far the download of a bundle is, and calls when it is there.
class DLCDownloader : public Component {
public:
    static void Describe(TypeBuilder& type);
    void DownloadFile(const std::string& currentBundle, Action onLoadedComplete);

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    void Finish();
    void ShowDownload(bool shown);

    std::string bundleName;
    bool showBytes = true, downloading = false;
    Ref<Slider> progressBar;
    Ref<Text> progressText, bytesText;
    Ref<Object> finishedButton, downloadButton, downloadFrame;
    Action onBundleLoaded;
};

} // namespace Quillmere
