#pragma once

#include "core/data/RewardItemInfo.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// The daily puzzles of each language.
struct DailyLevelsConfig : Record {
    bool _includeDailyLevels = false;
    int _levelOpenCalendar = 0;
    Shared<RewardItemInfo> _costMissedDay = MakeShared<RewardItemInfo>();
    static void Describe(TypeBuilder& type) {
        FIELDS(type, DailyLevelsConfig, _includeDailyLevels, _levelOpenCalendar, _costMissedDay);
    }
};

} // namespace Quillmere
