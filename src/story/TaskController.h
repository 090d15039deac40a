#pragma once

#include "core/Singleton.h"
#include "story/GameTaskButtonInfo.h"

#include <vector>

namespace Quillmere {

// The story tasks on offer, and what follows a finished one.
class TaskController : public Singleton<TaskController> {
public:
    int PlayTaskIndexInGroup = 0;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialization() { Host().KeepOnSceneChange(); }
    void OnMainSceneLoaded() {}
    std::vector<GameTaskButtonInfo> LoadTasksInformation() const { return {}; }
    void StartStoryLevel(Action /*buyAction*/, bool /*goFromScreenLevelComplete*/) {}
    void SendStoryTaskDuration() {}
    bool HasCurrentTask() const { return false; }
    bool IsStartingTask() const { return false; }
    bool CanShowTaskComplete() const { return false; }
};

} // namespace Quillmere
