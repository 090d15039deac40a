/*
 * Declares the hidden object screens as variants that take their behaviour from MiniGameHogScreen
 * and add no code of their own here. The last two build on MiniGameHogChestScreen instead, itself
 * one of these variants, so its line has to stay above theirs.
 */
#pragma once

#include "minigames/ScreenVariant.h"
#include "minigames/hidden/MiniGameHogScreen.h"

namespace Quillmere {

SCREEN_VARIANT(MiniGameFindPassScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogBagScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogBag3Screen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogBag5Screen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogChestScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogChestMagnetometerScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogFirstAidKitScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogScreenGreenChest, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogShelvesScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogShelves2Screen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameInspectBoxScreen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameInspectBox2Screen, MiniGameHogScreen)
SCREEN_VARIANT(MiniGameHogBag4Screen, MiniGameHogChestScreen)
SCREEN_VARIANT(MiniGameHogInspectBox3Screen, MiniGameHogChestScreen)

} // namespace Quillmere
