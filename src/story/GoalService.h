#pragma once

#include "core/services/BaseService.h"
#include "story/GoalInfo.h"

namespace Quillmere {

// Keeps the goals in step with the chapter, and carries them on with each task.
class GoalService : public BaseService {
public:
    void Initialize() override;
    void OnSceneLoading() override;
    void Dispose() override;
    void CheckForGoalUpdate();

private:
    void OnStoryLevelCompleted(bool isException);

    Ref<GoalInfo> _goalInfo;
};

} // namespace Quillmere
