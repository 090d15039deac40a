/*
 * Declares two variants of the basic rope cutting screen, each under its own name.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/cut/MiniGameCutRopeScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameCutRopeDogScreen, MiniGameCutRopeScreen)
SCREEN_VARIANT(MiniGameCutRopePictureScreen, MiniGameCutRopeScreen)

} // namespace Quillmere
