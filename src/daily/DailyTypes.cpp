#include "core/GameTypes.h"

#include "daily/DailyLevelsConfig.h"
#include "daily/GameSettings.h"
#include "daily/screens/CalendarScreen.h"
#include "daily/screens/DailyGameScreen.h"
#include "daily/screens/ScreenDailyLevelComplete.h"

namespace Quillmere {

void RegisterDailyTypes(TypeRegistry& types) {
    types.Add<CalendarScreen>()
        .Add<DailyGameScreen>()
        .Add<DailyLevelsConfig>()
        .Add<GameSettings>()
        .Add<ScreenDailyLevelComplete>();
}

} // namespace Quillmere
