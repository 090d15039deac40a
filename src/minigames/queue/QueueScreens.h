/*
 * Makes a second symbols screen out of MiniGameQueueSymbolsScreen through a macro.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/queue/MiniGameQueueSymbolsScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameQueueSymbols2Screen, MiniGameQueueSymbolsScreen)

} // namespace Quillmere
