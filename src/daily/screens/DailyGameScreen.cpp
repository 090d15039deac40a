/*
 * Runs the screen around the letter board of a daily level, chiefly the order in which its
 * tutorials appear. TryShowTutorials is the hub: opening the screen, delayed retries and several
 * callbacks of finished steps lead back to it, so one lesson follows another without a queue kept
 * here. The screen steers the board through flags and word callbacks that it sets there, and it
 * locks its own buttons while a guided step runs. Coins won on the board are booked first and
 * flown to the top bar afterwards.
 */
#include "daily/screens/DailyGameScreen.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/CalendarRoad.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameBoardLogic.h"
#include "daily/GameHintPanel.h"
#include "daily/grid/GameBoardAnimations.h"
#include "daily/grid/GameBoardTutorial.h"
#include "daily/grid/GridHandler.h"
#include "daily/grid/WordListHandler.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/WordCoins.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/ExtraWordsButton.h"
#include "level/screens/HintButton.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// Clip and method are tied together by plain strings, so renaming either one needs a change here
// that the compiler will not ask for.
void DailyGameScreen::Describe(TypeBuilder& type) {
    type.Base<LevelScreen>().Awaits("GameScreenHide", "EndAnimationHide");
}

void DailyGameScreen::OnScreenCreated() {
    LevelScreen::OnScreenCreated();
    _calendarData = DataController::Instance()->GetCalendarData();
    // The address of the repository's own object is taken, so the counts read later are live and
    // not a copy from this moment.
    _dailyLevelInfo = &RepositoryBase::CoreRepository().DailyLevelInfo();
    _boosterService = Service<BoosterService>();
    _dailyLevelsConfig = RepositoryBase::ConfigRepository().DailyLevels();
    // Decided once at creation: a later change of the config does not reach a screen that already
    // exists.
    _extraWordButton->Host().SetActive(_dailyLevelsConfig->EnableExtraWords());
}

// Looked up at each call instead of being kept in a field, so a callback that runs late reaches
// the board that is current by then.
Ref<GameBoardLogic> DailyGameScreen::Board() const { return GameBoardLogic::Current(); }

void DailyGameScreen::OnShow() {
    LevelScreen::OnShow();
    SetCanUseButton(true);
    _boosterContainer->StopSmartHint();
    Board()->GameBoardTutorial()->CanShowTutorialBonusWord = false; // of a level that was left
    // Must come before the search below, which should start from a save list without this level's
    // own lessons.
    TryClearTutorials();
    TryShowTutorials();
}

void DailyGameScreen::HideUI(bool isHideTopBar) {
    if (isHideTopBar) topBar->HideAnimation();
    _boosterContainer->TryHideInfoPanel();
    anim->Play("GameScreenHideUI");
    ShowBoard(false);
}

void DailyGameScreen::ShowUI(bool isShowTopBar, Action) {
    if (isShowTopBar) topBar->ShowAnimation();
    anim->Play("GameScreenShowUI");
    ShowBoard(true);
    // The task is not awaited: ShowUI returns at once, and tutorials are looked for half a second
    // later.
    DelayShowTutorialForDailyLevel_1(500);
}

// While a tutorial shows, it decides about the cells.
void DailyGameScreen::ShowBoard(bool isShown) {
    // Both containers change even while a tutorial runs; only the cell locks are left alone by the
    // return below.
    Board()->GameBoardAnimations()->ChangeBoardContainerVisual(isShown, true);
    Board()->GameBoardAnimations()->ChangeGridContainerVisual(isShown, true);
    if (TutorialManager::Instance()->IsShowTutorial()) return;
    if (isShown)
        Board()->GridHandler()->UnlockAllCells();
    else
        Board()->GridHandler()->LockAllCells();
}

// The money is on the balance before the first coin flies, so payment does not depend on the
// animation. The muted notification keeps the displayed sum behind: with 100 coins and a reward of
// 5 the balance is 105, while GetShownCount still gives 100 until the arrival is reported.
Task<> DailyGameScreen::OnUiRewardChange(Ref<Object> startPosition, Ref<Object>, int rewardValue) {
    Service<CurrencyService>()->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, rewardValue,
                                                                    EarnedSource::DailyLevel);
    return FlyWordCoins(*topBar, startPosition, _endMoveMoney, rewardValue, 5);
}

// The first two levels teach each time they are opened, until they are won.
static bool IsDailyTutorial(TutorialType type, int step, int dailyLevel) {
    // Other types, such as the extra word and booster lessons, stay in the save list once they are
    // done.
    if (type != TutorialType::DailyLevel) return false;
    // Level 1 owns steps 1 to 4 and level 2 owns steps 7 and 8. Step 5 belongs to neither, so it
    // is not erased and not taught again.
    return dailyLevel == 1 ? step >= 1 && step <= 4 : dailyLevel == 2 && (step == 7 || step == 8);
}

void DailyGameScreen::TryClearTutorials() {
    std::erase_if(DataController::Instance()->GetTutorialData()->TutorialSaveList, [this](const auto& done) {
        return IsDailyTutorial(done->tutorialType, done->step, _calendarData->CurrentDailyLevel);
    });
}

bool DailyGameScreen::TryShowTutorials() {
    auto steps = _tutorialContainer->CheckTutorialsForShow();
    // A won level starts no further lesson, even if steps are still open.
    if (steps.empty() || Board()->IsLevelComplete()) return false;
    if (!Board()->IsCanSelected) { // its letters are about to fall elsewhere
        // Polls every 100 ms until the board accepts a selection. The false below therefore means
        // "not now", and a lesson may still follow.
        DelayShowTutorialForDailyLevel_1(100);
        return false;
    }
    // Step 5 is only announced here. ShowDailyTutorial holds it back until
    // CanShowTutorialBonusWord is set as well.
    if (std::ranges::any_of(steps, [](const auto& step) {
            return step->stepType == TutorialType::DailyLevel && step->stepIndex == 5;
        }))
        Board()->GameBoardTutorial()->IsWaitShowTutorialBonusWord = true;
    // The search stops at the first step that really starts, so one call opens at most one
    // tutorial, and the order of the steps decides which.
    return std::ranges::any_of(steps, [this](const auto& step) { return TryShowTutorial(step); });
}

bool DailyGameScreen::TryShowTutorial(const Ref<GameTutorialStep>& step) {
    switch (step->stepType) {
    case TutorialType::DailyLevel:
        // The type alone is not enough: these lessons point at the daily board, so a daily game
        // must be running.
        return GameManager::Instance()->CurrentGameType == GameTypeEnum::DailyLevel &&
               ShowDailyTutorial(step);
    case TutorialType::ExtraWords: return ShowExtraWordsTutorial(step);
    case TutorialType::DailyLevelBooster: return ShowBoosterTutorial(step);
    // False lets the search go on, so a step this screen does not know cannot block those after
    // it.
    default: return false;
    }
}

bool DailyGameScreen::ShowDailyTutorial(const Ref<GameTutorialStep>& step) {
    auto guide = Board()->GameBoardTutorial();
    switch (step->stepIndex) {
    case 1: return ShowReadingTutorial(step, &Board()->GetGameHintPanel()->Host());
    case 3: return ShowReadingTutorial(step, &Board()->WordListHandler()->Host());
    case 5:
        // One flag without the other is not enough; until both are set the remaining steps get
        // their turn.
        if (!guide->IsWaitShowTutorialBonusWord || !guide->CanShowTutorialBonusWord) return false;
        return ShowGridTutorial(step);
    case 2:
    case 4:
    case 7:
    case 8: return ShowGridTutorial(step);
    // An index without a case of its own is shown without callbacks, so this screen neither locks
    // its buttons for it nor looks for a next step afterwards.
    default: TutorialManager::Instance()->ShowTutorial(step, {}, {}); return true;
    }
}

// Buttons stay off from the start of the step until its follow-up, which turns them on before it
// searches, because the next step may lock them again.
bool DailyGameScreen::ShowReadingTutorial(const Ref<GameTutorialStep>& step, Ref<Object> lifted) {
    Action start(this, [this] { SetCanUseButton(false); });
    Action followUp(this, [this] {
        SetCanUseButton(true);
        TryShowTutorials();
    });
    TutorialManager::Instance()->ShowLiftedTutorial(step, {.lifted = {std::move(lifted)}, .onlyToSee = true},
                                                    start, followUp);
    return true;
}

// Until its word is swiped, nothing else can be done.
bool DailyGameScreen::ShowGridTutorial(const Ref<GameTutorialStep>& step) {
    Action start(this, [this, step] {
        SetCanUseButton(false);
        // Hung on the board only when the step starts, and taken off in OnGridTutorialCompleted.
        // Left in place, it would answer ordinary words by hiding a step that is long over.
        Board()->AdditionActionWordSelected = {this, [this, step] { OnWordOfTutorialSelected(step); }};
        Board()->GameBoardTutorial()->ShowTutorial(step->stepType, step->stepIndex);
    });
    TutorialManager::Instance()->ShowTutorial(
        step, start, {this, [this, index = step->stepIndex] { OnGridTutorialCompleted(index); }},
        {this, [this] { Board()->GameBoardTutorial()->StopTutorial(false); }});
    return true;
}

// Ends the display only. Buttons, cells and the word callback are restored by
// OnGridTutorialCompleted.
void DailyGameScreen::OnWordOfTutorialSelected(const Ref<GameTutorialStep>& step) {
    step->AnimateHide();
    Board()->GameBoardTutorial()->StopTutorial(true);
}

void DailyGameScreen::OnGridTutorialCompleted(int stepIndex) {
    auto guide = Board()->GameBoardTutorial();
    // Both fall together, so the bonus word lesson cannot start again until each has been raised
    // anew.
    if (stepIndex == 5) guide->IsWaitShowTutorialBonusWord = guide->CanShowTutorialBonusWord = false;
    Board()->AdditionActionWordSelected = {};
    // The swiped word may have been the last one; then the buttons stay off for the end of the
    // level.
    SetCanUseButton(!Board()->IsLevelComplete());
    // ShowBoard does not touch the locks during a tutorial, so the cells have to be freed here.
    Board()->GridHandler()->UnlockAllCells();
    // After step 2, for example, the search runs again half a second later and can find step 3.
    // Step 4 closes the lessons of level 1 and schedules nothing.
    if (stepIndex != 4) DelayShowTutorialForDailyLevel_1(500);
}

bool DailyGameScreen::ShowExtraWordsTutorial(const Ref<GameTutorialStep>& step) {
    // There is nothing to explain before the first extra word is found, so the step waits for a
    // later search.
    if (_dailyLevelInfo->FoundsExtraWordCount() == 0) return false;
    TutorialManager::Instance()->ShowLiftedTutorial(
        step, {{}, {_extraWordButton->GetButton()}},
        {this, [this] { Board()->AdditionActionExtraWordSelected = {}; }});
    return true;
}

// Gives the booster that this step teaches in the current level, or nothing when the step is no
// booster tutorial, is already complete, or belongs to another level.
Shared<BoosterInfo> DailyGameScreen::BoosterToTeach(const GameTutorialStep& step) const {
    auto manager = TutorialManager::Instance();
    auto tutorial = manager->GetTutorial(step.stepType, step.stepIndex).As<TutorialBooster>();
    if (!tutorial || manager->IsTutorialComplete(step.stepType, step.stepIndex)) return {};
    for (const auto& info : RepositoryBase::ConfigRepository().Boosters->boosterInfo) {
        if (tutorial->GetBoosterType(info->BoosterType) == BoosterType::None) continue;
        // The first booster the tutorial covers decides. If its level differs from the current one
        // the search ends empty, without trying the later entries.
        return info->TutorialShowLevel == _calendarData->CurrentDailyLevel ? info : Shared<BoosterInfo>();
    }
    return {};
}

// The booster is tried for nothing.
bool DailyGameScreen::ShowBoosterTutorial(const Ref<GameTutorialStep>& step) {
    auto info = BoosterToTeach(*step);
    // A missing record and a missing button both end in an empty button, so one test covers the
    // two cases.
    auto button = info ? _boosterContainer->GetButton(info->BoosterType) : Ref<HintButton>();
    if (!button) return false;
    _boosterContainer->SetTutorialBoosterFree(true);
    // A booster that is free in daily levels keeps its label. OnBoosterTutorialCompleted tests the
    // same flag before it puts the price back, so the two conditions must stay alike.
    if (!info->IsFreeDailyLevel) {
        _boosterService->EarnBooster(info->BoosterType,
                                     _boosterService->GetBoosterCount(info->BoosterType) + 1,
                                     EarnedSource::Tutorial, NameOf(step->stepType));
        button->SetCostText(Localization::Translate("offer.free"), false);
    }
    TutorialManager::Instance()->ShowLiftedTutorial(
        step, {{}, {button->GetButton()}}, {},
        {this, [this, info, button] { OnBoosterTutorialCompleted(*info, *button); }});
    return true;
}

// Takes back what ShowBoosterTutorial changed on the button and container, then looks for the next
// step. The price comes from the first cost entry, so a booster that is not free needs at least
// one.
void DailyGameScreen::OnBoosterTutorialCompleted(const BoosterInfo& info, HintButton& button) {
    const auto& boosters = *RepositoryBase::ConfigRepository().Boosters;
    if (!info.IsFreeDailyLevel)
        button.SetCostText(
            std::to_string(boosters.GetBoosterCostInfo(info.BoosterType)->front().BoosterCost));
    _boosterContainer->SetTutorialBoosterFree(false);
    TryShowTutorials();
}

bool DailyGameScreen::TryShowBoosterTutorials(BoosterType boosterType) {
    const auto& boosters = RepositoryBase::ConfigRepository().Boosters->boosterInfo;
    auto button = _boosterContainer->GetButton(boosterType);
    if (!button) return false;
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        // The step index serves as a position in the booster list: step 2 fits only if the third
        // booster has the wanted type. As an unsigned number a negative index becomes huge, so the
        // single size check rejects it too.
        auto index = static_cast<std::size_t>(step->stepIndex);
        if (step->stepType != TutorialType::DailyLevelBooster || index >= boosters.size() ||
            boosters[index]->BoosterType != boosterType ||
            TutorialManager::Instance()->IsTutorialComplete(step->stepType, step->stepIndex))
            continue;
        TutorialManager::Instance()->ShowLiftedTutorial(step, {{}, {button->GetButton()}});
        return true;
    }
    return false;
}

Task<> DailyGameScreen::DelayShowTutorialForDailyLevel_1(int delay) {
    // Dividing by 1000.0 keeps the fraction: 500 becomes 0.5 seconds, where whole numbers would
    // give 0 and no wait.
    co_await Seconds(delay / 1000.0);
    // Conditions are tested after the wait, so a level won in the meantime shows nothing.
    TryShowTutorials();
}

void DailyGameScreen::TryAnimateHideGameTutorial() {
    auto manager = TutorialManager::Instance();
    // A tutorial can be running without a current step, hence the second test.
    if (manager->IsShowTutorial() && manager->CurrentStep()) manager->CurrentStep()->AnimateHide();
}

void DailyGameScreen::Exit() {
    // The controller hears of the exit before the way back begins. The false marks a day that was
    // left; ScreenDailyLevelComplete passes true for a won one.
    _gameController->OnExitLevel();
    ReturnToCalendar(this, false);
}

} // namespace Quillmere
