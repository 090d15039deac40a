#include "core/GameTypes.h"

#include "daily/DailyLevelsConfig.h"
#include "daily/GameSettings.h"
#include "daily/grid/GridCoinCell.h"
#include "daily/grid/GridLetterTile.h"
#include "daily/grid/SelectedWordHandler.h"
#include "daily/grid/WordListHandler.h"
#include "daily/screens/CalendarScreen.h"
#include "daily/screens/DailyGameScreen.h"
#include "daily/screens/ScreenDailyLevelComplete.h"

namespace Quillmere {

void RegisterDailyTypes(TypeRegistry& types) {
    types.Add<CalendarScreen>()
        .Add<DailyGameScreen>()
        .Add<DailyLevelsConfig>()
        .Add<GameSettings>()
        .Add<GridCoinCell>()
        .Add<GridLetterTile>()
        .Add<ScreenDailyLevelComplete>()
        .Add<SelectedWordHandler>()
        .Add<WordLetterTile>()
        .Add<WordListHandler>()
        .Add<WordReady>();
}

} // namespace Quillmere
