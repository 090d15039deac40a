/*
 * Adds the cheat tool's component types to the type registry it is given, in one chain of calls.
 * Pages and views stand beside the small buttons that they find below themselves, such as
 * GlobalPanel and its SpeedButton.
 */
#include "cheats/CheatLevelPanel.h"
#include "cheats/CheatTool.h"
#include "cheats/panels/GlobalPanel.h"
#include "cheats/panels/HousesPanel.h"
#include "cheats/tabs/CheatAds.h"
#include "cheats/tabs/CheatContents.h"
#include "cheats/tabs/CheatCutscenes.h"
#include "cheats/tabs/CheatGameToLevel.h"
#include "cheats/tabs/CheatMiniGames.h"
#include "cheats/tabs/CheatScreens.h"
#include "cheats/tabs/CheatStats.h"
#include "cheats/tabs/CheatStory.h"
#include "cheats/tabs/CheatTestAnrSupervisor.h"
#include "cheats/views/CalendarCheatsView.h"
#include "cheats/views/ChestsView.h"
#include "cheats/views/GameBoardCheatsView.h"
#include "cheats/views/RenovationCheatsView.h"
#include "core/GameTypes.h"

namespace Quillmere {

void RegisterCheatsTypes(TypeRegistry& types) {
    // Kept in alphabetical order, so that a missing type is easy to spot. Some types arrive
    // through the header of the page that uses them: SpeedButton through GlobalPanel.h, MiniGame
    // through CheatMiniGames.h and CheatCutscene through CheatCutscenes.h.
    types.Add<BaseCheatPanel>()
        .Add<BaseCheatsView>()
        .Add<BoosterSwitch>()
        .Add<CalendarCheatsView>()
        .Add<CheatAds>()
        .Add<CheatContents>()
        .Add<CheatCutscene>()
        .Add<CheatCutscenes>()
        .Add<CheatGameToLevel>()
        .Add<CheatLevelPanel>()
        .Add<CheatMiniGames>()
        .Add<CheatScreens>()
        .Add<CheatStats>()
        .Add<CheatStory>()
        .Add<CheatTestAnrSupervisor>()
        .Add<CheatTool>()
        .Add<ChestsView>()
        .Add<GameBoardCheatsView>()
        .Add<GlobalPanel>()
        .Add<HousesPanel>()
        .Add<MiniGame>()
        .Add<PanelCheatButton>()
        .Add<RenovationCheatsView>()
        .Add<SpeedButton>();
}

} // namespace Quillmere
