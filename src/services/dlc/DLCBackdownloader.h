#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"
#include "engine/objects/Object.h"
#include "engine/platform/Web.h"

#include <memory>
#include <string>
#include <vector>

namespace Quillmere {

// Downloads bundles one after the other, each until it is there.
class DLCBackdownloader : public Component {
public:
    Event<std::string> onStartLoaded, onDownloaded; // with the bundle's name
    Event<std::string> onError;                     // with the reason; another attempt follows
    Event<> OnAllFinished;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void DownloadBundle(const std::string& bundleName);
    void AddBundleToLoad(const std::string& bundleName);
    void DownloadAllBundles();
    bool IsSomethingToLoad() const { return !bundlesToLoad.empty(); }
    bool IsWaitedFor(const std::string& bundleName) const;
    bool IsFailing() const { return _isFailing; } // the last attempt was in vain, and another one follows
    float CurProgress() const;                    // of all that are in the queue, from 0 to 1

private:
    struct LoadingBundle {
        std::string name;
        std::shared_ptr<Web::Progress> progress = std::make_shared<Web::Progress>();
        bool finished = false;
    };
    Task<> WorkOff();
    Task<> Download(LoadingBundle bundle);

    std::vector<LoadingBundle> bundlesToLoad;
    bool _isFailing = false;
};

} // namespace Quillmere
