#include "daily/DailyLevelsConfig.h"

#include <algorithm>

namespace Quillmere {

void DailyLevelsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, DailyLevelsConfig, _includeDailyLevels, _levelOpenCalendar, _costMissedDay, _dailyLevels);
}

Array<Shared<GameLevelConfig>> DailyLevelsConfig::GetGameLevels(LanguageTypeEnum language,
                                                                int& currentDay) const {
    Array<Shared<GameLevelConfig>> levels;
    for (const auto& one : _dailyLevels)
        if (one._languageType == language) levels = one._gameLevels;
    int count = static_cast<int>(levels.size());
    if (currentDay >= count) currentDay = std::max(count - 31, 1);
    return levels;
}

} // namespace Quillmere
