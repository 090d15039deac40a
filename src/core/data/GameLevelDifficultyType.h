/*
 * Difficulty grades of a level, with None last instead of first.
 */
#pragma once

#include "engine/data/Enum.h"

namespace Quillmere {

ENUM(GameLevelDifficultyType, Easy, Normal, Hard, SuperHard, None)

} // namespace Quillmere
