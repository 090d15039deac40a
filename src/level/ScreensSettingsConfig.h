#pragma once

#include "shop/OfferActivateCondition.h"

namespace Quillmere {

// When the level-completed screen offers the next task.
struct LevelCompletedSettings : Record {
    bool _useTaskView = false, _useTaskRenovationView = false, _useTaskProgressBar = false;
    Array<OfferActivateCondition> _taskViewActivateConditions;
    int _taskViewShowAfterCompletedBarCount = 0; // further levels, once the price is reached
    int _taskViewShowStep = 0;                   // after those, on every level of so many

    static void Describe(TypeBuilder& type);
    bool IsTaskViewAchievementCondition() const {
        return OfferActivateCondition::AllHold(_taskViewActivateConditions);
    }
};

struct ScreensSettingsConfig : Record {
    Shared<LevelCompletedSettings> _levelCompletedSettings = MakeShared<LevelCompletedSettings>();
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
