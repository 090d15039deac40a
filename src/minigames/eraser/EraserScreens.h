/*
 * Stamps out eraser screens that have no logic of their own. ERASER_SCREEN makes each name a
 * separate class whose Describe only names its parent, so behaviour comes wholly from that parent.
 * The macro is undefined at the end, so that it does not reach the files that include this header.
 */
#pragma once

#include "minigames/eraser/MiniGameCustomEraserObjectScreen.h"

namespace Quillmere {

// Mini-games that differ only in what is authored: picture, cover and brush.
#define ERASER_SCREEN(Name, Parent)                                                                          \
    class Name : public Parent {                                                                             \
    public:                                                                                                  \
        static void Describe(TypeBuilder& type) { type.Base<Parent>(); }                                     \
    };

// Here the macro yields a class MiniGameEraserBoxScreen derived from MiniGameEraserScreen. The
// second argument picks the behaviour: the last two entries take MiniGameCustomEraserObjectScreen
// instead.
ERASER_SCREEN(MiniGameEraserBoxScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserFloorScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserFootprintScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserFrameScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserIlluminatorScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserMosaicScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserNameplateScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserPhotoScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserPowderScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserSafeScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserShieldScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserWallScreen, MiniGameEraserScreen)
ERASER_SCREEN(MiniGameEraserPostamentScreen, MiniGameCustomEraserObjectScreen)
ERASER_SCREEN(MiniGameEraserColumnScreen, MiniGameCustomEraserObjectScreen)

#undef ERASER_SCREEN

} // namespace Quillmere
