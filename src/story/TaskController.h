#pragma once

#include "core/Singleton.h"

namespace Quillmere {

// The story tasks on offer, and what follows a finished one.
class TaskController : public Singleton<TaskController> {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialization() { Host().KeepOnSceneChange(); }
    void OnMainSceneLoaded() {}
    bool IsStartingTask() const { return false; }
    bool CanShowTaskComplete() const { return false; }
};

} // namespace Quillmere
