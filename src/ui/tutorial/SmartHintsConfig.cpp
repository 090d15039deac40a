/*
 * Lists the fields of the hint settings for the type builder. SmartHintsHub builds on
 * SmartHintsWithArrow and that on SmartHints, so each names its base and lists just what it adds.
 */
#include "ui/tutorial/SmartHintsConfig.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void SmartHintsConfig::SmartHints::Describe(TypeBuilder& type) {
    FIELDS(type, SmartHints, isLock, startLevel);
}
void SmartHintsConfig::SmartHintsWithArrow::Describe(TypeBuilder& type) {
    FIELDS(type.Base<SmartHints>(), SmartHintsWithArrow, timeWaitForArrow, arrowAppiarancePeriod,
           _waitArrowsTime);
}
void SmartHintsConfig::SmartHintsHub::Describe(TypeBuilder& type) {
    FIELDS(type.Base<SmartHintsWithArrow>(), SmartHintsHub, timeWaitForJumpButtons, _priority);
}
// Builds on SmartHints directly, so it lists arrowAppiarancePeriod and _waitArrowsTime itself and
// has no timeWaitForArrow among its fields.
void SmartHintsConfig::SmartHintsStoryAndRenovation::Describe(TypeBuilder& type) {
    FIELDS(type.Base<SmartHints>(), SmartHintsStoryAndRenovation, timeWaitForJumpButtons,
           arrowAppiarancePeriod, _waitArrowsTime);
}
void SmartHintsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, SmartHintsConfig, hintsHub, hintsLevelComplete, hintsGameScreen, hintsTasks, hintsStory,
           hintsRenovations);
}

} // namespace Quillmere
