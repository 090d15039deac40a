/*
 * Enters the component and config types of the daily puzzles in the type registry, in one
 * alphabetical chain. Some of the names, such as CalendarDayCell, WordLetterTile and WordReady,
 * have no header of their own among the includes and come in with the others.
 */
#include "core/GameTypes.h"

#include "daily/DailyGameBoardLogic.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameBoardBoosters.h"
#include "daily/GameHintPanel.h"
#include "daily/GameSettings.h"
#include "daily/authoring/ConstructorLevel.h"
#include "daily/calendar/CalendarPanel.h"
#include "daily/calendar/CalendarRewards.h"
#include "daily/grid/DailyGameBoardAnimations.h"
#include "daily/grid/DailyGameGridHandler.h"
#include "daily/grid/GameBoardTutorial.h"
#include "daily/grid/GridCoinCell.h"
#include "daily/grid/GridLetterTile.h"
#include "daily/grid/SelectedWordHandler.h"
#include "daily/grid/WordListHandler.h"
#include "daily/screens/CalendarScreen.h"
#include "daily/screens/DailyGameScreen.h"
#include "daily/screens/ScreenDailyLevelComplete.h"

namespace Quillmere {

// DailyGameBoardLogic is listed but its base GameBoardLogic is not, because the derived Describe
// brings in the base's fields through its Base call. In the same way the nested records of
// DailyLevelsConfig are described through the fields that hold them.
void RegisterDailyTypes(TypeRegistry& types) {
    types.Add<CalendarDayCell>()
        .Add<CalendarPanel>()
        .Add<CalendarProgressbarRewards>()
        .Add<CalendarRewards>()
        .Add<CalendarScreen>()
        .Add<ConstructorLevel>()
        .Add<DailyGameBoardAnimations>()
        .Add<DailyGameBoardLogic>()
        .Add<DailyGameGridHandler>()
        .Add<DailyGameScreen>()
        .Add<DailyLevelsConfig>()
        .Add<GameBoardBoosters>()
        .Add<GameBoardTutorial>()
        .Add<GameHintPanel>()
        .Add<GameSettings>()
        .Add<GridCoinCell>()
        .Add<GridHandler>()
        .Add<GridLetterTile>()
        .Add<NavigationPanel>()
        .Add<ScreenDailyLevelComplete>()
        .Add<SelectedWordHandler>()
        .Add<WordLetterTile>()
        .Add<WordListHandler>()
        .Add<WordReady>();
}

} // namespace Quillmere
