#pragma once

#include "core/data/StoryData.h"
#include "level/ScreensSettingsConfig.h"

namespace Quillmere {

class DataController;

// How often the level-completed screen offered a task in this run: after every level while the player saves
// up, on some more once the price is reached, and then now and again.
class LevelCompletedAdditionalData : public Entity {
public:
    int TaskViewSkipCount = 0, TaskViewShowAfterCompletedBarCount = 0;
    bool TaskViewProgressbarCompleted = false;

    LevelCompletedAdditionalData(const ScreensSettingsConfig& settings, DataController& dataController);

    // Each question counts as a level.
    bool CanShowTaskView() { return CanShow(_levelCompletedSettings->_useTaskView); }
    bool CanShowRenovationTaskView() { return CanShow(_levelCompletedSettings->_useTaskRenovationView); }
    bool UseTaskProgressBar() const { return _levelCompletedSettings->_useTaskProgressBar; }
    void ResetTaskViewShowDelay();

    bool CanShowTaskViewAfterCompletedBar() const {
        return TaskViewShowAfterCompletedBarCount - 1 <
               _levelCompletedSettings->_taskViewShowAfterCompletedBarCount;
    }
    bool CanSkipTaskView() const {
        return TaskViewSkipCount + 1 < _levelCompletedSettings->_taskViewShowStep;
    }

private:
    bool CanShow(bool isUsed);

    Shared<StoryData::StoryCompleted> _storyCompleted;
    Shared<LevelCompletedSettings> _levelCompletedSettings;
};

} // namespace Quillmere
