/*
 * Describes the daily config to the type system and looks up its puzzles and months. Puzzle lists
 * are read from their text lines on first use and then kept in the config, so GetGameLevels
 * changes the object it is called on.
 */
#include "daily/DailyLevelsConfig.h"

#include "daily/GameLevelConfig.h"
#include "daily/PuzzleList.h"
#include "level/MainConfig.h"

#include <algorithm>

namespace Quillmere {

using MonthInfo = DailyLevelsConfig::CalendarInfo::MonthInfo;

void MonthInfo::MonthProgressReward::Describe(TypeBuilder& type) {
    FIELDS(type, MonthProgressReward, _dayPassed, _rewardBox);
}

void MonthInfo::Describe(TypeBuilder& type) {
    FIELDS(type, MonthInfo, _monthType, _includeMonth, _daysCount, _monthProgressReward);
}

void DailyLevelsConfig::CalendarInfo::Describe(TypeBuilder& type) {
    FIELDS(type, CalendarInfo, _englishMonthsInfoList);
}

void DailyLevelsConfig::DailyGameLevels::Describe(TypeBuilder& type) {
    FIELDS(type, DailyGameLevels, _languageType, _gameLevels, _puzzles);
}

// The lists are long, and a player needs one of them.
const Array<Shared<GameLevelConfig>>& DailyLevelsConfig::DailyGameLevels::GameLevels() {
    // An already filled list is used as it is, and the text lines are then ignored.
    if (_gameLevels.empty()) _gameLevels = PuzzleList::Read(_puzzles, LanguageTag(_languageType));
    return _gameLevels;
}

void DailyLevelsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, DailyLevelsConfig, _includeDailyLevels, _isCurrentDayFree, _levelShowLockButton,
           _levelOpenCalendar, _showPreviousMonths, _previousMonthsCount, _enableExtraWords,
           _enableExtraWordsHint, _costMissedDay, _calendarInfo, _dailyLevels);
}

// Changes the caller's day as well. With 100 levels, day 99 stays and day 100 becomes 69; with 20
// levels, day 20 becomes 1. An unknown language gives an empty list and day 1, so check the list
// before indexing it.
Array<Shared<GameLevelConfig>> DailyLevelsConfig::GetGameLevels(LanguageTypeEnum language, int& currentDay) {
    Array<Shared<GameLevelConfig>> levels;
    for (auto& one : _dailyLevels)
        if (one._languageType == language) levels = one.GameLevels();
    int count = static_cast<int>(levels.size());
    if (currentDay >= count) currentDay = std::max(count - 31, 1);
    return levels;
}

// Points into the config's own list, or is null when the language has no entry.
DailyLevelsConfig::DailyGameLevels* DailyLevelsConfig::GetDailyLevels(LanguageTypeEnum language) {
    auto found = std::ranges::find(_dailyLevels, language, &DailyGameLevels::_languageType);
    return found == _dailyLevels.end() ? nullptr : &*found;
}

Shared<MonthInfo> DailyLevelsConfig::GetMonthInfo(int month) const {
    const auto& months = _calendarInfo._englishMonthsInfoList;
    // Months count from 1, so March reads index 2. A month out of range, an empty slot and an
    // excluded month all give the same empty result.
    if (month < 1 || month > static_cast<int>(months.size())) return {};
    auto found = months[static_cast<std::size_t>(month - 1)];
    return found && found->_includeMonth ? found : Shared<MonthInfo>();
}

} // namespace Quillmere
