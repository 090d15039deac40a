#pragma once

#include "story/configs/LocationInformation.h"

namespace Quillmere {

struct StoryLevelInfo;

// A group of story tasks that are open together.
struct StoryLevel : Record {
    std::vector<Shared<StoryLevelInfo>> storyLevel;
    Shared<LocationInformation> LocationInfo = MakeShared<LocationInformation>();
    bool IsExceptionLevel = false; // has no tasks to buy: the dialog of its first one plays by itself
    int StoryIndexEditor = 0;
    bool IsNeedGroupLevelsEditor = false, IsAddExceptionInNextChapter = false;

    static void Describe(TypeBuilder& type);
    Shared<StoryLevelInfo> GetLevel(int index) const;
    Shared<StoryLevelInfo> GetCurrentLevel() const; // at which the player stands
    void Save() {}                                  // for editors
};

} // namespace Quillmere
