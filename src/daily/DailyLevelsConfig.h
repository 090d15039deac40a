#pragma once

#include "core/data/GameEnums.h"
#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"

namespace Quillmere {

class GameLevelConfig;

ENUM(MonthTypeEnum, January = 1, February, March, April, May, June, July, August, September, October,
     November, December)

// The rules of the calendar, what its months pay, and the daily puzzles of each language.
struct DailyLevelsConfig : Record {
    struct CalendarInfo {
        struct MonthInfo : Record {
            // What a month pays once so many of its days were played.
            struct MonthProgressReward {
                int _dayPassed = 0;
                Shared<RewardBox> _rewardBox;
                static void Describe(TypeBuilder& type);
                int DayPassed() const { return _dayPassed; }
                Shared<RewardBox> Reward() const { return CloneOf(_rewardBox); }
            };

            MonthTypeEnum _monthType = MonthTypeEnum::January; // for the reader; the place in the list counts
            bool _includeMonth = true;
            int _daysCount = 0;                              // of the bar on which the boxes stand
            Array<MonthProgressReward> _monthProgressReward; // the last one is the final box

            static void Describe(TypeBuilder& type);
            int GetDaysCount() const { return _daysCount; }
            const Array<MonthProgressReward>& GetProgressReward() const { return _monthProgressReward; }
        };

        Array<Shared<MonthInfo>> _englishMonthsInfoList = Array<Shared<MonthInfo>>(12);
        static void Describe(TypeBuilder& type);
    };

    struct DailyGameLevels {
        LanguageTypeEnum _languageType{};
        Array<Shared<GameLevelConfig>> _gameLevels; // in the order of play
        Array<std::string> _puzzles;                // else as PuzzleList reads them, a line each
        static void Describe(TypeBuilder& type);
        const Array<Shared<GameLevelConfig>>& GameLevels();
    };

    bool _includeDailyLevels = false, _isCurrentDayFree = true;
    int _levelShowLockButton = 20, _levelOpenCalendar = 20;
    bool _showPreviousMonths = false;
    int _previousMonthsCount = 2;
    bool _enableExtraWords = false, _enableExtraWordsHint = false;
    Shared<RewardItemInfo> _costMissedDay = MakeShared<RewardItemInfo>(RewardTypeEnum::Diamond, 50);
    CalendarInfo _calendarInfo;
    Array<DailyGameLevels> _dailyLevels;

    static void Describe(TypeBuilder& type);

    Shared<RewardItemInfo> GetCostMissedDay() const { return _costMissedDay; }
    bool IsCurrentDayFree() const { return _isCurrentDayFree; }
    int LevelOpenCalendar() const { return _levelOpenCalendar; }
    int LevelShowLockButton() const { return _levelShowLockButton; }
    int PreviousMonthsCount() const { return _previousMonthsCount; }
    bool IncludeDailyLevels() const { return _includeDailyLevels; }
    bool ShowPreviousMonths() const { return _showPreviousMonths; }
    bool EnableExtraWords() const { return _enableExtraWords; }
    bool EnableExtraWordsHint() const { return _enableExtraWordsHint; }

    // All of that language. A day at or past the last one becomes the one a month before it.
    Array<Shared<GameLevelConfig>> GetGameLevels(LanguageTypeEnum language, int& currentDay);
    DailyGameLevels* GetDailyLevels(LanguageTypeEnum language);
    Shared<CalendarInfo::MonthInfo> GetMonthInfo(int month) const; // none when it pays nothing
    bool CanShowDailyButton(int level) const { return _includeDailyLevels && level >= _levelShowLockButton; }
    bool CanPlayDaily(int level) const { return _includeDailyLevels && level > _levelOpenCalendar; }
};

} // namespace Quillmere
