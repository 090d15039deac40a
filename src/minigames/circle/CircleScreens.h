/*
 * Names two circle games that behave just like their parents but are types of their own.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/circle/MiniGameBowlScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameArrowScreen, MiniGameSignScreen)
SCREEN_VARIANT(MiniGameCatCardScreen, MiniGameBowlScreen)

} // namespace Quillmere
