/*
 * Names the fields of a puzzle asset to the type builder, the private link to another asset
 * included.
 */
#include "daily/GameLevelConfig.h"

namespace Quillmere {

void GameLevelConfig::Describe(TypeBuilder& type) {
    FIELDS(type, GameLevelConfig, gameLevelInfo, LanguageType, CurrentLevelEditor, GameLevelConfigIndex,
           prevActiveObject);
}

} // namespace Quillmere
