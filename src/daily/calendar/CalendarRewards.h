#pragma once

#include "daily/calendar/CalendarProgressbarRewards.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "ui/InfoPanelCreator.h"

namespace Quillmere {

class CalendarScreen;
class DailyLevelInfo;

// Hands out what a month pays: a star flies from the day that was won to the bar, and a box that is due
// opens. One at a time; the next one waits until the bar moves again.
class CalendarRewards : public Component, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<CalendarScreen> screen);
    bool TrySetMissingReward(); // selects the nearest month of the window in which one waits
    void SetProgressbarInfo();  // for the selected month
    void HoldBackLastDay() { _progressbar->HoldBackLastDay(); }
    void ShowProgress() { _progressbar->UpdateProgress(false); }
    void StartAnimateFlyStarToProgressBar(const Ref<Object>& winningCell); // absent when no day was won
    bool IsHandingOut() const { return _claimed >= 0; }
    Ref<CalendarProgressbarRewards> Progressbar() const { return _progressbar; }

    void CreateGiftInfoPanel(const Ref<Object>& target, int value) override;

protected:
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    static constexpr const char* _DESCRIPTION_KEY = "daily.level.reward.progress.description";

    CalendarMonth SelectedMonth() const;
    void OnStarToProgressBarAnimationCompleted();
    void OnProgressBarFilled();
    void ShowMiniBox(int index);
    void ShowBox(RewardBoxType boxType, const Ref<Object>& startFlyBoxPos, Vector2 startFlyBoxScale);
    void OnRewardBoxClosed();

    Ref<CalendarProgressbarRewards> _progressbar;
    Ref<RewardBoxContainer> _rewardBoxContainer;
    Ref<InfoPanel> _giftInfoPanelPrefab;
    Ref<Object> _starFlyObject;
    Vector2 _boxScale{0.3f, 0.3f}, _finalBoxScale{0.4f, 0.4f};
    float _offsetRightPanelPosition = -200, _offsetLeftPanelPosition = 200; // for each reward in a bubble

    Ref<CalendarScreen> _screen;
    Ref<DailyLevelInfo> _dailyLevelInfo;
    int _claimed = -1; // the reward that is being handed out
};

} // namespace Quillmere
