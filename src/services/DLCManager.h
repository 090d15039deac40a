#pragma once

#include "core/Singleton.h"

namespace Quillmere {

// Content bundles. All content ships with this build, so none is ever missing.
class DLCManager : public Singleton<DLCManager> {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Init() { Host().KeepOnSceneChange(); }
    std::string IsNeedDownloadContent() const { return {}; } // the bundle that is missing, if any
    bool IsDLCDownloaded(const std::string&) const { return true; }
};

} // namespace Quillmere
