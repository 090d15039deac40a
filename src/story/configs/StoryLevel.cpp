/*
 * Gives the tasks of a group by index, and the one the player stands at by taking that index from
 * MainStory.
 */
#include "story/configs/StoryLevel.h"

#include "engine/data/Log.h"
#include "story/MainStory.h"
#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

void StoryLevel::Describe(TypeBuilder& type) {
    FIELDS(type, StoryLevel, storyLevel, LocationInfo, IsExceptionLevel, StoryIndexEditor,
           IsNeedGroupLevelsEditor, IsAddExceptionInNextChapter);
}

Shared<StoryLevelInfo> StoryLevel::GetLevel(int index) const {
    if (index < 0 || index >= static_cast<int>(storyLevel.size())) return {};
    return storyLevel[static_cast<std::size_t>(index)];
}

Shared<StoryLevelInfo> StoryLevel::GetCurrentLevel() const {
    // The index is applied to whichever group this is called on, so it means the current task only
    // in the group being played. Out of range, it is logged and an empty pointer returned.
    int index = MainStory::Instance()->currentStoryLevel;
    auto level = GetLevel(index);
    if (!level) Log::Error("Don't found current level: {}", index);
    return level;
}

} // namespace Quillmere
