/*
 * Declares the owner of the two story records, which are filled in different passes.
 */
#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

class GeneralStoryInfo;
class GoalInfo;

// Runtime objects of the story.
class StoryRepository : public IRepository {
public:
    StoryRepository();
    ~StoryRepository() override;

    Owned<Quillmere::GeneralStoryInfo> GeneralStoryInfo;
    // Null until OnDataInitialized, as it is built from saved data.
    Owned<Quillmere::GoalInfo> GoalInfo;

    void Initialize() override;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
