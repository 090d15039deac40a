/*
 * Describes the daily variant of the level screen: it inherits the common parts from LevelScreen
 * and adds the tutorials of the daily board. The public side is driven from outside, by swipes,
 * hiding and showing, and rewards; the private side breaks one tutorial step down by type and
 * index until a method can show it. The data it reads is fetched when the screen is created.
 */
#pragma once

#include "core/data/CalendarData.h"
#include "daily/DailyLevelsConfig.h"
#include "level/screens/LevelScreen.h"

namespace Quillmere {

class BoosterService;
class DailyLevelInfo;
class GameBoardLogic;
class GameController;
class GameTutorialStep;
class TutorialContainer;

// The screen around the letter grid of a daily level.
class DailyGameScreen : public LevelScreen {
public:
    static void Describe(TypeBuilder& type);
    // Inverted on purpose: while cells are being selected the buttons are off, so a swipe cannot
    // end in a press.
    void SetStateSelectingWords(bool isSelectCells) { SetCanUseButton(!isSelectCells); }
    // True only if a step has started now; a retry may be pending after false.
    bool TryShowTutorials();
    Task<> DelayShowTutorialForDailyLevel_1(int delay); // milliseconds; in any level
    void Exit() override;                               // to the calendar

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    Task<> OnUiRewardChange(Ref<Object> startPosition, Ref<Object> endPosition, int rewardValue) override;

    // Nothing in the game calls these yet.
    bool TryShowBoosterTutorials(BoosterType boosterType);
    void TryAnimateHideGameTutorial();
    void StartCheckInactivity() { _boosterContainer->StopSmartHint(); } // it has no idle timer

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    Ref<GameBoardLogic> Board() const;
    void ShowBoard(bool isShown);
    void TryClearTutorials();
    // In this group true means the step was started and ends the search, while false passes on to
    // the next step.
    bool TryShowTutorial(const Ref<GameTutorialStep>& step);
    bool ShowDailyTutorial(const Ref<GameTutorialStep>& step);
    bool ShowReadingTutorial(const Ref<GameTutorialStep>& step, Ref<Object> lifted);
    bool ShowGridTutorial(const Ref<GameTutorialStep>& step);
    void OnWordOfTutorialSelected(const Ref<GameTutorialStep>& step);
    void OnGridTutorialCompleted(int stepIndex);
    bool ShowExtraWordsTutorial(const Ref<GameTutorialStep>& step);
    bool ShowBoosterTutorial(const Ref<GameTutorialStep>& step);
    void OnBoosterTutorialCompleted(const BoosterInfo& info, HintButton& button);
    Shared<BoosterInfo> BoosterToTeach(const GameTutorialStep& step) const;

    // These four are filled by OnScreenCreated and must not be used before it.
    Shared<CalendarData> _calendarData;
    Ref<DailyLevelInfo> _dailyLevelInfo;
    Ref<BoosterService> _boosterService;
    Shared<DailyLevelsConfig> _dailyLevelsConfig;
};

} // namespace Quillmere
