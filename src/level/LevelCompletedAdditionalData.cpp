/*
 * Decides whether the task view is offered, and counts as it answers, so a call to CanShow can
 * change the next result. Both public questions share these counters.
 */
#include "level/LevelCompletedAdditionalData.h"

#include "core/save/DataController.h"

namespace Quillmere {

LevelCompletedAdditionalData::LevelCompletedAdditionalData(const ScreensSettingsConfig& settings,
                                                           DataController& dataController)
    : _storyCompleted(dataController.GetStoryData()->StoryCompletedData),
      _levelCompletedSettings(settings._levelCompletedSettings) {}

bool LevelCompletedAdditionalData::CanShow(bool isUsed) {
    if (!_levelCompletedSettings->IsTaskViewAchievementCondition() || !_storyCompleted->IsUnlockChapter ||
        !isUsed)
        return false;
    if (!TaskViewProgressbarCompleted) return true;
    if (CanShowTaskViewAfterCompletedBar()) {
        ++TaskViewShowAfterCompletedBarCount;
        return true;
    }
    bool skips = CanSkipTaskView();
    // With a _taskViewShowStep of 3 the calls skip, skip and show: the count goes to 1, 2 and back
    // to 0.
    TaskViewSkipCount = skips ? TaskViewSkipCount + 1 : 0;
    return !skips;
}

void LevelCompletedAdditionalData::ResetTaskViewShowDelay() {
    TaskViewProgressbarCompleted = false;
    TaskViewSkipCount = TaskViewShowAfterCompletedBarCount = 0;
}

} // namespace Quillmere
