#pragma once

#include "core/repositories/IRepository.h"
#include "story/GoalInfo.h"

namespace Quillmere {

// Runtime objects of the story.
class StoryRepository : public IRepository {
public:
    Owned<Quillmere::GoalInfo> GoalInfo;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
