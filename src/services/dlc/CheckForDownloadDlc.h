#pragma once

#include "services/dlc/DLCManager.h"

namespace Quillmere {

// The download control of one bundle. It shows itself only while that is missing.
class CheckForDownloadDlc : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CheckForDownloadDlc, bundleName, downloadButton, initMode, _slider);
    }
    void Init(const std::string& bundle = {});
    void DownloadDlc(Action loadedComplete);
    void Disable();
    Ref<Object> GetSlider() const { return _slider; }
    const std::string& BundleName() const { return bundleName; }

protected:
    void OnEnable() override;
    void OnStart() override;

private:
    std::string bundleName = "testgamescene";
    Ref<Object> downloadButton, _slider;
    InitMode initMode = InitMode::On_Start;
};

} // namespace Quillmere
