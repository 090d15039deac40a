#pragma once

#include "core/Singleton.h"

#include <set>

namespace Quillmere {

// Content bundles. All content ships with this build, so none is missing unless a test says so.
class DLCManager : public Singleton<DLCManager> {
public:
    std::set<std::string> missing;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Init() { Host().KeepOnSceneChange(); }
    std::string IsNeedDownloadContent() const; // the bundle of the current episode, when it is missing
    bool IsDLCDownloaded(const std::string& bundle) const { return !missing.contains(bundle); }
    Task<bool> Download(std::string bundle); // whether it is there now
};

} // namespace Quillmere
