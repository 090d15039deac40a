/*
 * Declares five puzzle screens that take the link between PuzzleLogic and the screen's animations
 * from MiniGamePuzzleLetterScreen and add no code here.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/puzzle/MiniGamePuzzleLetterScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGamePuzzleCameraScreen, MiniGamePuzzleLetterScreen)
SCREEN_VARIANT(MiniGamePuzzleMosaicScreen, MiniGamePuzzleLetterScreen)
SCREEN_VARIANT(MiniGamePuzzlePlateScreen, MiniGamePuzzleLetterScreen)
SCREEN_VARIANT(MiniGamePuzzleSpotlightScreen, MiniGamePuzzleLetterScreen)
SCREEN_VARIANT(MiniGamePuzzleTempleScreen, MiniGamePuzzleLetterScreen)

} // namespace Quillmere
