#pragma once

#include "core/repositories/IRepository.h"
#include "story/GeneralStoryInfo.h"
#include "story/configs/GoalInfo.h"

namespace Quillmere {

// Runtime objects of the story.
class StoryRepository : public IRepository {
public:
    Owned<Quillmere::GeneralStoryInfo> GeneralStoryInfo;
    Owned<Quillmere::GoalInfo> GoalInfo;

    void Initialize() override { GeneralStoryInfo = MakeOwned<Quillmere::GeneralStoryInfo>(); }
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
