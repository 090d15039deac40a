#pragma once

#include "core/data/GameEnums.h"
#include "core/data/RewardItemInfo.h"
#include "daily/GameLevelInformation.h"

namespace Quillmere {

struct GameLevelConfig : Record {
    Shared<GameLevelInformation> gameLevelInfo = MakeShared<GameLevelInformation>();
    static void Describe(TypeBuilder& type) { FIELDS(type, GameLevelConfig, gameLevelInfo); }
};

// The daily puzzles of each language.
struct DailyLevelsConfig : Record {
    struct DailyGameLevels {
        LanguageTypeEnum _languageType{};
        Array<Shared<GameLevelConfig>> _gameLevels; // in the order of play
        static void Describe(TypeBuilder& type) { FIELDS(type, DailyGameLevels, _languageType, _gameLevels); }
    };
    bool _includeDailyLevels = false;
    int _levelOpenCalendar = 0;
    Shared<RewardItemInfo> _costMissedDay = MakeShared<RewardItemInfo>();
    Array<DailyGameLevels> _dailyLevels;

    static void Describe(TypeBuilder& type);
    // A day after the last level falls back by a month, so that the newest ones come again.
    Array<Shared<GameLevelConfig>> GetGameLevels(LanguageTypeEnum language, int& currentDay) const;
};

} // namespace Quillmere
