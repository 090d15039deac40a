/*
 * Declares a variant of MiniGameTableScreen and adds no logic here.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/drawers/MiniGameTableScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameTable2Screen, MiniGameTableScreen)

} // namespace Quillmere
