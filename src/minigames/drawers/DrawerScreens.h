/*
 * Names one variant of the drawers game and one of the covers game through SCREEN_VARIANT, with no
 * logic here.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/drawers/MiniGameTableScreen.h"
#include "minigames/drawers/MiniGameTapMasksScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameTable2Screen, MiniGameTableScreen)
SCREEN_VARIANT(MiniGameTapPitchersScreen, MiniGameTapMasksScreen)

} // namespace Quillmere
