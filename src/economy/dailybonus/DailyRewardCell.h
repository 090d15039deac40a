/*
 * Declares a cell that keeps a reward box together with the views that show it. Init binds the box
 * and the owning screen before anything else is called, and the later steps work on that same box.
 */
#pragma once

#include "core/data/RewardBox.h"
#include "ui/RewardItemView.h"

namespace Quillmere {

class DailyBonusScreen;

// One day of the daily bonus: under its cover until it is that day's turn.
class DailyRewardCell : public Component {
public:
    struct DailyBonusCellData {
        int index = 0; // from 1
        bool isCurrent = false, isGived = false;
        Shared<RewardBox> reward;
    };

    static void Describe(TypeBuilder& type);
    void Init(const DailyBonusCellData& data, Ref<DailyBonusScreen> screen);
    void StartWaitForOpen();
    Task<> Open();
    void MultiReward(int value);
    void SetRewardCollected();
    // Another name for the same step; both leave the cell in its collected look.
    void SetIsOpen() { SetRewardCollected(); }
    void SetRewardActive(bool isEnable, bool isSetScale);
    void SetScaleFrontBackground(bool isZero);
    void SetRewards();
    void DisappearanceForFly();
    // Hands out a clone, so a caller may change it without touching the cell's own box.
    Shared<RewardBox> GetCurrentReward() const { return CloneOf(_currentReward); }

private:
    static constexpr const char* DAY_LOCALIZATION_KEY = "dailybonus.day";

    Ref<Object> _outlineIcon, _completeIcon, effectObject, _openEffectObject;
    Ref<Text> _titleText;
    Ref<Animator> _rewardAnimator, _frontBackgroundAnimator;
    std::vector<Ref<RewardItemView>> _rewardItems;
    Shared<RewardBox> _currentReward;
    Ref<DailyBonusScreen> screen;
    int dayIndex = 0;
};

} // namespace Quillmere
