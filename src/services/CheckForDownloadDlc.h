#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Slider.h"

namespace Quillmere {

// Downloads one bundle and shows how far it is. It shows itself only while that is missing.
class CheckForDownloadDlc : public Component {
public:
    Ref<Slider> slider;

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), CheckForDownloadDlc, slider); }
    void Init(const std::string& bundleName);
    Task<> DownloadDlc(Action loadedComplete, Action failed);

private:
    std::string _bundle;
};

} // namespace Quillmere
