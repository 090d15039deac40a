/*
 * Works out from the player's progress alone whether the tutorial comes now; no state is kept
 * between calls.
 */
#include "ui/tutorial/AutoTutorialConfig.h"

namespace Quillmere {

void AutoTutorialConfig::PeriodData::Describe(TypeBuilder& type) {
    FIELDS(type, PeriodData, _startIndex, _durationType, _period);
}

void AutoTutorialConfig::Describe(TypeBuilder& type) {
    FIELDS(type, AutoTutorialConfig, _useInGame, _periods, _isLimited, _duration, _durationType,
           _checkStarsCount, _neededStarsCount);
}

bool AutoTutorialConfig::NeedShow(int gameLevel, int chapterIndex, int episodeIndex, int starsCount) const {
    auto reached = [&](DurationType type) {
        return type == DurationType::GameLevel  ? gameLevel
               : type == DurationType::Chapters ? chapterIndex
                                                : episodeIndex;
    };
    if (!_useInGame || (_checkStarsCount && starsCount < _neededStarsCount)) return false;
    if (_isLimited && reached(_durationType) > _duration) return false;
    int period = 0;
    for (const PeriodData& one : _periods) {
        // The search stops at the first period not yet reached, so a later one in the list can't
        // apply before it.
        if (reached(one._durationType) < one._startIndex) break;
        period = one._period;
    }
    // Levels are counted from the first period's start, also in later periods: with starts 5 and
    // 20 and periods 3 and 5, all in game levels, it comes at 5, 8, 11, 14, 17, 20 and 25. The
    // test for 0 also covers an empty list, before front() is called.
    return period != 0 && (gameLevel - _periods.front()._startIndex) % period == 0;
}

} // namespace Quillmere
