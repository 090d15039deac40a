/*
 * Lists for the type builder the fields of the level-completed settings and of the record that
 * holds them; a new field needs an entry here to be described.
 */
#include "level/ScreensSettingsConfig.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void LevelCompletedSettings::Describe(TypeBuilder& type) {
    FIELDS(type, LevelCompletedSettings, _useTaskView, _useTaskRenovationView, _useTaskProgressBar,
           _taskViewActivateConditions, _taskViewShowAfterCompletedBarCount, _taskViewShowStep);
}
void ScreensSettingsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, ScreensSettingsConfig, _levelCompletedSettings);
}

} // namespace Quillmere
