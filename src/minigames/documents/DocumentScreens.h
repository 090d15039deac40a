/*
 * Names two variants of MiniGameFelixsDocsScreen through SCREEN_VARIANT and adds no logic here.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/documents/MiniGameFelixsDocsScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameFatherDoc, MiniGameFelixsDocsScreen)
SCREEN_VARIANT(MiniGamePoliceDocScreen, MiniGameFelixsDocsScreen)

} // namespace Quillmere
