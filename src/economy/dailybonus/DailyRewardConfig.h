#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardBox.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// Rewards of the daily bonus: one for each day of the week, and boxes for those who come often.
class DailyRewardConfig : public Record {
public:
    struct ProgressBarBoxData : Record {
        int dayNumber = 0; // the step of the bar at which it pays
        Shared<Quillmere::RewardBox> rewardBox;
        static void Describe(TypeBuilder& type);
        Shared<Quillmere::RewardBox> RewardBox() const { return CloneOf(rewardBox); }
    };
    std::vector<Shared<ProgressBarBoxData>> progressbarDatas;

    static void Describe(TypeBuilder& type);
    Shared<RewardBox> GetDailyReward(int dayNumber, bool isFirstReward, bool isFirstWeek) const; // from 0

private:
    std::vector<Shared<RewardBox>> dailyRewardList;
    bool includeFirstDayReward = false;
    Shared<RewardBox> firstDailyReward = MakeShared<RewardBox>();
    Shared<Sprite> firstRewardInGameIcon;
    std::vector<Shared<Sprite>> rewardIcons;
};

} // namespace Quillmere
