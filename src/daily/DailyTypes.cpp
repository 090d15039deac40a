#include "core/GameTypes.h"

#include "daily/DailyLevelsConfig.h"
#include "daily/GameSettings.h"

namespace Quillmere {

void RegisterDailyTypes(TypeRegistry& types) { types.Add<DailyLevelsConfig>().Add<GameSettings>(); }

} // namespace Quillmere
