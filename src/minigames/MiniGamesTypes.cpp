#include "core/GameTypes.h"

#include "minigames/MiniGameCompleteScreen.h"
#include "minigames/MiniGameController.h"
#include "minigames/eraser/DraggerRevealText.h"
#include "minigames/eraser/EraserScreens.h"
#include "minigames/eraser/RevealTextLamp.h"

namespace Quillmere {

void RegisterMiniGamesTypes(TypeRegistry& types) {
    types.Add<CustomEraser>()
        .Add<Dragger>()
        .Add<DraggerRevealText>()
        .Add<GameEraser>()
        .Add<MiniGameCompleteScreen>()
        .Add<MiniGameConfig>()
        .Add<MiniGameController>()
        .Add<MiniGameCustomEraserObjectScreen>()
        .Add<MiniGameEraserBoxScreen>()
        .Add<MiniGameEraserColumnScreen>()
        .Add<MiniGameEraserFloorScreen>()
        .Add<MiniGameEraserFootprintScreen>()
        .Add<MiniGameEraserFrameScreen>()
        .Add<MiniGameEraserIlluminatorScreen>()
        .Add<MiniGameEraserMosaicScreen>()
        .Add<MiniGameEraserNameplateScreen>()
        .Add<MiniGameEraserPhotoScreen>()
        .Add<MiniGameEraserPostamentScreen>()
        .Add<MiniGameEraserPowderScreen>()
        .Add<MiniGameEraserSafeScreen>()
        .Add<MiniGameEraserScreen>()
        .Add<MiniGameEraserShieldScreen>()
        .Add<MiniGameEraserWallScreen>()
        .Add<Paint>()
        .Add<Pointer>()
        .Add<RevealTextLamp>();
}

} // namespace Quillmere
