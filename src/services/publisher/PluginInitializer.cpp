/*
 * Starts attribution and makes the object that listens for links.
 */
#include "services/publisher/PluginInitializer.h"

#include "engine/data/Log.h"
#include "services/outside/Attribution.h"
#include "services/publisher/ProcessDeepLink.h"

namespace Quillmere {

void PluginInitializer::Initialize() {
    Log::Info("PluginInitializer");
    Part<Attribution>().Start();
    // That object survives scene changes, so a later call finds it and adds no second.
    if (ProcessDeepLink::Instance()) return;
    auto links = Object::New("ProcessDeepLink");
    links->KeepOnSceneChange();
    links->GetOrAdd<ProcessDeepLink>()->Initialize();
}

} // namespace Quillmere
