/*
 * Declares a variant of the dialling screen under its own name.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/code/MiniGameCallTaxiScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameCallTobiasScreen, MiniGameCallTaxiScreen)

} // namespace Quillmere
