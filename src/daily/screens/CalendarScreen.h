#pragma once

#include "daily/calendar/CalendarDayCell.h"
#include "daily/calendar/CalendarRewards.h"
#include "daily/calendar/NavigationPanel.h"
#include "economy/rewards/IRewardScreen.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class CurrencyService;
class DailyLevelInfo;
class TutorialContainer;

// One month of daily puzzles: the player picks a day that is not played yet, and plays it.
class CalendarScreen : public GUIScreen, public IRewardScreen, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type);
    void Init(bool isComplete) { _isLevelCompleted = isComplete; } // it returns from a day that was won
    bool IsOpened() const { return _isOpened; }                    // its show animation has ended
    bool CanSelectDay() const { return CanUseButton() && !_isBlockSelectDay; }
    const std::vector<Ref<CalendarDayCell>>& Cells() const { return _cells; }
    Ref<CalendarProgressbarRewards> Progressbar() const { return _rewards->Progressbar(); }
    bool TryShowTutorials();

    void EndAnimateShow() override;
    void OnExitFromRewardContainer() override { ShowUI(true, {}); }
    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override {}
    void PlayShowUISound() override {}
    void PlayHideUISound() override {}

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override { SetCanUseButton(false); }
    void AnimateHide() override;

private:
    void CreateCells();
    void Subscribe();
    void RemoveOldMonths();
    void SetupView();
    void SetupCalendarContent();
    void CalculateMonthCells();
    void ShareHeight(int weeks);
    void AutoSelectDay();
    void SetDay(int day);
    void SetDateLabels(int day);
    void ChangePlayButton(bool isAvailable);
    void OnDayCellClicked(Ref<CalendarDayCell> cell);
    void OnCloseClicked();
    void OnLeftNavigationButtonClicked();
    void OnRightNavigationButtonClicked();
    void OnPlayGameClicked();
    void ShowWherePriceComesFrom();
    void PayAndStart();
    void StartDailyGame();

    Ref<Animator> _anim;
    Ref<Object> _contentPanel, calendarCellParent;
    Ref<Object> _allPlayedMark; // in place of the day, when none is left
    Ref<Button> _closeButton, _playButton, _freeButton;
    Ref<Button> _confirmPanel; // tells that a day is played; a tap takes it away
    Ref<Text> _dayText, _monthText, _yearText, _playCostText;
    Ref<Image> _costImage;
    Ref<NavigationPanel> _navigationPanel;
    Ref<CalendarDayCell> _calendarDayCellPrefab;
    int _cellsCount = 37; // the longest month, when it begins on a Saturday
    Ref<CalendarRewards> _rewards;
    Ref<TutorialContainer> _tutorialContainer;

    std::vector<Ref<CalendarDayCell>> _cells, _daysOfMonth;
    Ref<CalendarDayCell> _previousCell;
    Ref<Object> _winningCellTransform;
    Shared<RewardItemInfo> _playCost;
    Shared<CalendarData> _calendarData;
    Ref<DailyLevelInfo> _dailyLevelInfo;
    Shared<DailyLevelsConfig> _dailyLevelsConfig;
    Ref<CurrencyService> _currencyService;
    bool _isFreePlay = false, _isLevelCompleted = false, _isBlockSelectDay = false, _isOpened = false;
};

} // namespace Quillmere
