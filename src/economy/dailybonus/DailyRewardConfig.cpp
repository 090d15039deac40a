/*
 * Picks the reward box for a day and returns a clone, so that callers can't change the config
 * through it.
 */
#include "economy/dailybonus/DailyRewardConfig.h"

namespace Quillmere {

void DailyRewardConfig::ProgressBarBoxData::Describe(TypeBuilder& type) {
    FIELDS(type, ProgressBarBoxData, dayNumber, rewardBox);
}

void DailyRewardConfig::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Record>(), DailyRewardConfig, dailyRewardList, includeFirstDayReward, firstDailyReward,
           firstRewardInGameIcon, rewardIcons, progressbarDatas);
}

Shared<RewardBox> DailyRewardConfig::GetDailyReward(int dayNumber, bool isFirstReward,
                                                    bool isFirstWeek) const {
    // A day outside the list counts as day 0: with 7 rewards, both 7 and -1 give 0. Unless the
    // special first reward applies, the list must not be empty, as at(0) would throw.
    bool isKnown = dayNumber >= 0 && std::cmp_less(dayNumber, dailyRewardList.size());
    auto day = isKnown ? static_cast<std::size_t>(dayNumber) : 0;
    bool isSpecial = (isFirstReward || isFirstWeek) && day == 0 && includeFirstDayReward && firstDailyReward;
    return CloneOf(isSpecial ? firstDailyReward : dailyRewardList.at(day));
}

} // namespace Quillmere
