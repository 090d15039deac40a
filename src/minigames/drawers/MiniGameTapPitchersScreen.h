/*
 * Declares a variant of MiniGameTapMasksScreen and adds no logic here.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/drawers/MiniGameTapMasksScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameTapPitchersScreen, MiniGameTapMasksScreen)

} // namespace Quillmere
