/*
 * Pairs five screen names with the screen each one varies: three with the cutting line screen, one
 * with the board and one with the police screen.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/trace/MiniGameBoardScreen.h"
#include "minigames/trace/MiniGameCuttingLinePoliceScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameRecoverScreen, MiniGameCuttingLineScreen)
SCREEN_VARIANT(MiniGameRestoreRouteScreen, MiniGameCuttingLineScreen)
SCREEN_VARIANT(MiniGameTrackDownLucienScreen, MiniGameCuttingLineScreen)
SCREEN_VARIANT(MiniGameRoadScreen, MiniGameBoardScreen)
SCREEN_VARIANT(MiniGameCuttingLinePolice2Screen, MiniGameCuttingLinePoliceScreen)

} // namespace Quillmere
