/*
 * Enters the classes of the mini-games in the type registry, in one chain of Add calls. Next to
 * the screens stand the parts they are built from, such as cells, pointers and puzzle pieces, as
 * well as the configs and the controller. The includes above give the chain its classes, and some
 * headers bring several: MiniGameChessScreen.h also brings ChessCell, ChessFigure and ChessHint.
 * The function keeps no state of its own; whatever it adds stays in the registry it is given.
 */
#include "core/GameTypes.h"

#include "minigames/MiniGameCompleteScreen.h"
#include "minigames/MiniGameController.h"
#include "minigames/chess/MiniGameChessScreen.h"
#include "minigames/circle/CircleScreens.h"
#include "minigames/code/ButtonEnterCodeTap.h"
#include "minigames/code/DisplayCellEnterCodeTap.h"
#include "minigames/code/MiniGameCallTobiasScreen.h"
#include "minigames/code/MiniGameEnterCodeSwipeScreen.h"
#include "minigames/code/MiniGameEnterCodeTap2Screen.h"
#include "minigames/code/MiniGameEnterCodeTapScreen.h"
#include "minigames/cut/CutScreens.h"
#include "minigames/cut/MiniGameCutRopeBoxScreen.h"
#include "minigames/cut/MiniGameCutRopeLetterScreen.h"
#include "minigames/cut/MiniGameCutTapeScreen.h"
#include "minigames/cut/TrailEffect.h"
#include "minigames/documents/DocumentScreens.h"
#include "minigames/documents/MiniGameKeysScreen.h"
#include "minigames/drawers/DrawerScreens.h"
#include "minigames/eraser/DraggerRevealText.h"
#include "minigames/eraser/EraserScreens.h"
#include "minigames/eraser/RevealTextLamp.h"
#include "minigames/findcode/FindCodeLetterPart.h"
#include "minigames/findcode/MiniGameFindCodeFingerScreen.h"
#include "minigames/findcode/MiniGameFindCodeLetterCirclesScreen.h"
#include "minigames/findcode/MiniGameFindCodeLetterInLocationScreen.h"
#include "minigames/findcode/MiniGameFindCodePartsScreen.h"
#include "minigames/hidden/HogScreens.h"
#include "minigames/lamp/MiniGameLampScreen.h"
#include "minigames/lever/MiniGameBushScreen.h"
#include "minigames/puzzle/MiniGamePuzzleScreen.h"
#include "minigames/puzzle/PicturePiece.h"
#include "minigames/puzzle/PuzzleScreens.h"
#include "minigames/queue/MiniGameQueueBrowserScreen.h"
#include "minigames/queue/QueueScreens.h"
#include "minigames/raise/GameRaiseObjectNightmare.h"
#include "minigames/raise/RaiseScreens.h"
#include "minigames/targets/MiniGameBreakMountsScreen.h"
#include "minigames/targets/MiniGameFireworksScreen.h"
#include "minigames/targets/MiniGameHotelBugsScreen.h"
#include "minigames/targets/MiniGameOpenPlateScreen.h"
#include "minigames/trace/CuttingLineLogic.h"
#include "minigames/trace/MiniGameOpenMailScreen.h"
#include "minigames/trace/MiniGameTieRopeScreen.h"
#include "minigames/trace/TraceScreens.h"
#include "minigames/wordconnect/MiniGameWordConnectConfig.h"
#include "minigames/wordconnect/MiniGameWordConnectScreen.h"

namespace Quillmere {

// A new mini-game class needs its header among the includes and an Add of its own here. Adding a
// parent does not add its children: MiniGameSignScreen and MiniGameArrowScreen are both listed,
// although the second is made by SCREEN_VARIANT and has no code beyond its Describe. The same
// holds for parts, so ChessCell is listed beside the screen that uses it.
void RegisterMiniGamesTypes(TypeRegistry& types) {
    // The calls form a single statement, so a new entry goes before the closing semicolon. The
    // names run roughly by the alphabet, which makes a class easy to look up. Some classes that
    // serve as parents, such as NumberedPointer, MiniGameTutorialScreen and MiniGameStrokeScreen,
    // have no entry; their children name them through type.Base in Describe. Pointer and
    // MiniGameScreen are parents too, but do have one.
    types.Add<BreakMountPointer>()
        .Add<BugPointer>()
        .Add<ButtonEnterCodeTap>()
        .Add<ChessCell>()
        .Add<ChessFigure>()
        .Add<ChessHint>()
        .Add<CodeLetterInLocation>()
        .Add<CustomEraser>()
        .Add<CutRope>()
        .Add<CuttingLineBody>()
        .Add<CuttingLineBodyPolice>()
        .Add<CuttingLineLogic>()
        .Add<DisplayCellEnterCodeTap>()
        .Add<Dragger>()
        .Add<DraggerRevealText>()
        .Add<EnterCodeSwipeCell>()
        .Add<FelixsDoc>()
        .Add<FindCodeCircle>()
        .Add<FindCodeLetterPart>()
        .Add<FingerPrintButton>()
        .Add<FireworksPointer>()
        .Add<FlyHiddenItem>()
        .Add<GameEraser>()
        .Add<GameRaiseObject>()
        .Add<GameRaiseObjectNightmare>()
        .Add<HiddenItemInList>()
        .Add<HiddenObjectBooster>()
        .Add<HiddenObjectLogic>()
        .Add<HiddenObjectsPanel>()
        .Add<LetterRopeLine>()
        .Add<LineGlobalProgressStep>()
        .Add<LineLampMiniGame>()
        .Add<MaskPointer>()
        .Add<MiniGameArrowScreen>()
        .Add<MiniGameBoardScreen>()
        .Add<MiniGameBowlScreen>()
        .Add<MiniGameBreakMountsScreen>()
        .Add<MiniGameBushScreen>()
        .Add<MiniGameCallTaxiScreen>()
        .Add<MiniGameCallTobiasScreen>()
        .Add<MiniGameCatCardScreen>()
        .Add<MiniGameChessScreen>()
        .Add<MiniGameCompleteScreen>()
        .Add<MiniGameConfig>()
        .Add<MiniGameController>()
        .Add<MiniGameCustomEraserObjectScreen>()
        .Add<MiniGameCutRopeBoxScreen>()
        .Add<MiniGameCutRopeDogScreen>()
        .Add<MiniGameCutRopeLetterScreen>()
        .Add<MiniGameCutRopePictureScreen>()
        .Add<MiniGameCutRopeScreen>()
        .Add<MiniGameCutTapeScreen>()
        .Add<MiniGameCuttingLinePolice2Screen>()
        .Add<MiniGameCuttingLinePoliceScreen>()
        .Add<MiniGameCuttingLineScreen>()
        .Add<MiniGameEnterCodeSwipeScreen>()
        .Add<MiniGameEnterCodeTap2Screen>()
        .Add<MiniGameEnterCodeTapScreen>()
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
        .Add<MiniGameFatherDoc>()
        .Add<MiniGameFelixsDocsScreen>()
        .Add<MiniGameFindCodeFingerScreen>()
        .Add<MiniGameFindCodeLetterCirclesScreen>()
        .Add<MiniGameFindCodeLetterInLocationScreen>()
        .Add<MiniGameFindCodePartsScreen>()
        .Add<MiniGameFindPassScreen>()
        .Add<MiniGameFireworksScreen>()
        .Add<MiniGameHogBag3Screen>()
        .Add<MiniGameHogBag4Screen>()
        .Add<MiniGameHogBag5Screen>()
        .Add<MiniGameHogBagScreen>()
        .Add<MiniGameHogChestMagnetometerScreen>()
        .Add<MiniGameHogChestScreen>()
        .Add<MiniGameHogFirstAidKitScreen>()
        .Add<MiniGameHogInspectBox3Screen>()
        .Add<MiniGameHogScreen>()
        .Add<MiniGameHogScreenGreenChest>()
        .Add<MiniGameHogShelves2Screen>()
        .Add<MiniGameHogShelvesScreen>()
        .Add<MiniGameHotelBugsScreen>()
        .Add<MiniGameInspectBarrelScreen>()
        .Add<MiniGameInspectBox2Screen>()
        .Add<MiniGameInspectBoxScreen>()
        .Add<MiniGameKey>()
        .Add<MiniGameKeysScreen>()
        .Add<MiniGameLampScreen>()
        .Add<MiniGameOpenMailScreen>()
        .Add<MiniGameOpenPlateScreen>()
        .Add<MiniGamePoliceDocScreen>()
        .Add<MiniGamePuzzleCameraScreen>()
        .Add<MiniGamePuzzleLetterScreen>()
        .Add<MiniGamePuzzleMosaicScreen>()
        .Add<MiniGamePuzzlePlateScreen>()
        .Add<MiniGamePuzzleScreen>()
        .Add<MiniGamePuzzleSpotlightScreen>()
        .Add<MiniGamePuzzleTempleScreen>()
        .Add<MiniGameQueueBrowserScreen>()
        .Add<MiniGameQueueScreen>()
        .Add<MiniGameQueueSymbols2Screen>()
        .Add<MiniGameQueueSymbolsScreen>()
        .Add<MiniGameRaiseBarrelScreen>()
        .Add<MiniGameRaiseBoxPapersScreen>()
        .Add<MiniGameRaiseExamineBagScreen>()
        .Add<MiniGameRaiseFatherPapersScreen>()
        .Add<MiniGameRaiseFileScreen>()
        .Add<MiniGameRaiseFindDossier>()
        .Add<MiniGameRaiseFindMirror>()
        .Add<MiniGameRaiseMailScreen>()
        .Add<MiniGameRaiseNightmare2Screen>()
        .Add<MiniGameRaiseNightmareScreen>()
        .Add<MiniGameRaisePostcardScreen>()
        .Add<MiniGameRaiseRedDocScreen>()
        .Add<MiniGameRaiseSafePapersScreen>()
        .Add<MiniGameRaiseScreen>()
        .Add<MiniGameRaiseSecretScreen>()
        .Add<MiniGameRaiseShipNameScreen>()
        .Add<MiniGameRaiseTheaterItemsScreen>()
        .Add<MiniGameRecoverScreen>()
        .Add<MiniGameRestoreRouteScreen>()
        .Add<MiniGameRoadScreen>()
        .Add<MiniGameScreen>()
        .Add<MiniGameSignScreen>()
        .Add<MiniGameTable2Screen>()
        .Add<MiniGameTableScreen>()
        .Add<MiniGameTapMasksScreen>()
        .Add<MiniGameTapPitchersScreen>()
        .Add<MiniGameTieRopeScreen>()
        .Add<MiniGameTrackDownLucienScreen>()
        .Add<MiniGameWordConnectConfig>()
        .Add<MiniGameWordConnectScreen>()
        .Add<MiniLevelConnectAnimations>()
        .Add<MiniLevelConnectLogic>()
        .Add<Paint>()
        .Add<PlateCrackPointer>()
        .Add<PicturePiece>()
        .Add<Pointer>()
        .Add<ProgressLineWithDots>()
        .Add<PuzzleLogic>()
        .Add<PuzzlePart>()
        .Add<QueuePointer>()
        .Add<RevealTextLamp>()
        .Add<RopeLineTape>()
        .Add<SignMaskPointer>()
        .Add<SwipeZone>()
        .Add<TableDrawer>()
        .Add<TaxiNumButton>()
        .Add<TrailEffect>()
        .Add<VisualHiddenItem>();
}

} // namespace Quillmere
