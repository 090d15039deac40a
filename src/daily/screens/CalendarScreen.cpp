/*
 * Shows a month of daily puzzles as a grid of day cells and starts the chosen day, free or for a
 * price. The date lives in _dailyLevelInfo: the arrows change its month, and MonthChanged calls
 * SetupCalendarContent to refill the cells, select a day and set the play button. OnShow prepares
 * the view before the show animation; EndAnimateShow then starts the star flight or the progress,
 * and perhaps a lesson. Play checks the day and pays if needed, and StartDailyGame hides the
 * screen before the level starts.
 */
#include "daily/screens/CalendarScreen.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "daily/DailyLevelInfo.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/energy/EnergyManager.h"
#include "engine/platform/Localization.h"
#include "engine/ui/GridLayout.h"
#include "services/ads/AdsEntryPointService.h"
#include "shop/screens/ShopGemsScreen.h"
#include "story/locations/LocationSpawner.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/StartFlyCounter.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <fmt/format.h>

namespace Quillmere {

void CalendarScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), CalendarScreen, _anim, _contentPanel, _closeButton, _playButton,
           _freeButton, _dayText, _monthText, _yearText, _playCostText, _costImage, _confirmPanel,
           _navigationPanel, _calendarDayCellPrefab, calendarCellParent, _cellsCount, _allPlayedMark,
           _rewards, _tutorialContainer)
        .Awaits("Show", "EndAnimateShow")
        .Awaits("Hide", "EndAnimationHide");
}

void CalendarScreen::OnScreenCreated() {
    _calendarData = DataController::Instance()->GetCalendarData();
    _dailyLevelInfo = &RepositoryBase::CoreRepository().DailyLevelInfo();
    _dailyLevelsConfig = RepositoryBase::ConfigRepository().DailyLevels();
    _currencyService = Service<CurrencyService>();
    _rewards->Initialize(this);
    // The cells have to exist before SetupCalendarContent fills them.
    CreateCells();
    Subscribe();
    _navigationPanel->Host().SetActive(_dailyLevelsConfig->ShowPreviousMonths());
    RemoveOldMonths();
    SetupCalendarContent();
}

// Made once and refilled for each month. _cellsCount must cover the empty cells before the first
// day too: a 31-day month that begins on Saturday needs 6 + 31 = 37.
void CalendarScreen::CreateCells() {
    for (int i = 0; i < _cellsCount; ++i) {
        _cells.push_back(Object::Copy(_calendarDayCellPrefab, calendarCellParent));
        _cells.back()->CellClicked.Add(this, &CalendarScreen::OnDayCellClicked);
    }
}

void CalendarScreen::Subscribe() {
    _closeButton->clicked.Add(this, &CalendarScreen::OnCloseClicked);
    _playButton->clicked.Add(this, &CalendarScreen::OnPlayGameClicked);
    _freeButton->clicked.Add(this, &CalendarScreen::OnPlayGameClicked);
    _confirmPanel->clicked.Add(this, [this] { _confirmPanel->Host().SetActive(false); });
    // Any change of month redraws the calendar, so the arrow handlers do not have to.
    _dailyLevelInfo->MonthChanged.Add(this, &CalendarScreen::SetupCalendarContent);
    _navigationPanel->LeftButtonClicked.Add(this, &CalendarScreen::OnLeftNavigationButtonClicked);
    _navigationPanel->RightButtonClicked.Add(this, &CalendarScreen::OnRightNavigationButtonClicked);
}

void CalendarScreen::RemoveOldMonths() {
    // With previous months switched off the bound is the current month. With a count of 2, in
    // March it is January.
    int monthsBack = _dailyLevelsConfig->ShowPreviousMonths() ? _dailyLevelsConfig->PreviousMonthsCount() : 0;
    DateTime first = DateTime::Today().AddMonths(-monthsBack);
    _calendarData->RemoveAllBehindMonth(first.Year(), first.Month());
}

void CalendarScreen::OnShow() {
    SetCanUseButton(false);
    _isBlockSelectDay = _isOpened = false;
    InitTopBar();
    topBar->ShowAnimation();
    LocationSpawner::Instance()->LocationSpawn();
    LocationSpawner::Instance()->Show(true);
    SoundManager::Instance()->musicUiVol = 1;
    SoundManager::Instance()->PlaySoundTrack(false, false);
    _anim->Play("Show");
    // A cell kept from an earlier show would make SetupView hold back a day again.
    _winningCellTransform = {};
    // Later shows go straight to SetupView and do not ask for a missing reward. On the first one,
    // a reward that is set takes its place.
    if (ShownCount > 1 || !_rewards->TrySetMissingReward()) SetupView();
}

// Who comes from a won day finds its month; everyone else finds today's.
void CalendarScreen::SetupView() {
    // The won cell is taken before SetupCalendarContent, which may select another day and refills
    // _daysOfMonth. Days count from 1 and the vector from 0.
    if (_isLevelCompleted)
        _winningCellTransform =
            _daysOfMonth.at(static_cast<std::size_t>(_dailyLevelInfo->Day() - 1))->RectTransform();
    else if (!_dailyLevelInfo->IsTodaysMonth())
        return _dailyLevelInfo->SetTodayDate();
    SetupCalendarContent();
    // After the setup, since that sets the progress bar anew.
    if (_winningCellTransform) _rewards->HoldBackLastDay();
}

// The bar tells what it shows, and with that the buttons can be used or a reward comes.
void CalendarScreen::EndAnimateShow() {
    GUIScreen::EndAnimateShow();
    _isOpened = true;
    // Reads and clears the flag in one step, so the next show counts as an ordinary one unless
    // another win sets it.
    if (std::exchange(_isLevelCompleted, false))
        _rewards->StartAnimateFlyStarToProgressBar(_winningCellTransform);
    else
        _rewards->ShowProgress();
    if (!_rewards->IsHandingOut()) TryShowTutorials(); // a lesson would cover the gift
}

void CalendarScreen::AnimateHide() {
    SetCanUseButton(false);
    topBar->HideAnimation();
    _anim->Play("Hide");
}

void CalendarScreen::HideUI(bool isHideTopBar) {
    if (isHideTopBar) topBar->HideAnimation();
    SetCanUseButton(false);
    _anim->Play("HideUI");
}

void CalendarScreen::ShowUI(bool isShowTopBar, Action) {
    if (isShowTopBar) topBar->ShowAnimation();
    // The buttons work at once, without waiting for the animation.
    SetCanUseButton(true);
    _anim->Play("ShowUI");
}

void CalendarScreen::SetupCalendarContent() {
    // First, because selecting a day looks it up in the _daysOfMonth that this fills.
    CalculateMonthCells();
    AutoSelectDay();
    _rewards->SetProgressbarInfo();
    _navigationPanel->RightButtonEnable(_dailyLevelInfo->CanIncreaseMonth());
    _navigationPanel->LeftButtonEnable(_dailyLevelInfo->CanDecreaseMonth());
}

// Weeks begin on Sunday.
void CalendarScreen::CalculateMonthCells() {
    CalendarMonth month(_dailyLevelInfo->CalendarDate());
    int offset = DateTime::Of(_dailyLevelInfo->Year(), _dailyLevelInfo->Month(), 1).DayOfWeek();
    // Rounds up to whole weeks: 5 empty cells and 31 days give (5 + 31 + 6) / 7 = 6, while 28 days
    // from a Sunday give 4.
    ShareHeight((offset + month.DayCount() + 6) / 7);
    _daysOfMonth.clear();
    // The cells are about to carry other days, so the old selection no longer means anything.
    _previousCell = {};
    for (int i = 0; i < _cellsCount; ++i) {
        auto& cell = _cells[static_cast<std::size_t>(i)];
        // With an offset of 3, cells 0 to 2 get days below 1 and are disabled, and cell 3 is day
        // 1.
        int day = i - offset + 1;
        bool isInMonth = day >= 1 && day <= month.DayCount();
        cell->SetEnable(isInMonth);
        if (!isInMonth) continue;
        cell->Setup(day, month.IsPassed(day));
        // Days after the last open one are not made interactable here.
        if (day <= month.LastOpenDay()) cell->SetInteractable(true);
        if (month.IsTodays() && day == month.LastOpenDay()) cell->SetCurrentDayView(true);
        // Days are added in order, so day d is at index d - 1; SetDay and SetupView count on it.
        _daysOfMonth.push_back(cell);
    }
}

// Among the weeks of the month.
void CalendarScreen::ShareHeight(int weeks) {
    auto grid = calendarCellParent->Get<GridLayout>();
    // One gap is added because n weeks have only n - 1 of them. A height of 590 with gaps of 10
    // gives 6 weeks a step of 100 and cells of 90: 6 * 90 + 5 * 10 = 590.
    float step = (calendarCellParent->Size().y + grid->spacing.y) / static_cast<float>(weeks);
    grid->cell.y = step - grid->spacing.y;
}

void CalendarScreen::AutoSelectDay() {
    int day = CalendarMonth(_dailyLevelInfo->CalendarDate()).DayToPlay();
    // Zero means that the month has no day to play: the day label is emptied, the mark for all
    // played appears and the button is disabled.
    if (day > 0) return SetDay(day);
    SetDateLabels(0);
    ChangePlayButton(false);
}

// Moves the highlight and the shared date together, so the day that is played is the one marked.
// Expects a day of the shown month; at() throws for others.
void CalendarScreen::SetDay(int day) {
    if (_previousCell) _previousCell->SetSelectBackground(false);
    _dailyLevelInfo->SetDay(day);
    _previousCell = _daysOfMonth.at(static_cast<std::size_t>(day - 1));
    _previousCell->SetSelectBackground(true);
    SetDateLabels(day);
    ChangePlayButton(true);
}

void CalendarScreen::SetDateLabels(int day) {
    _dayText->text = day > 0 ? std::to_string(day) : "";
    _allPlayedMark->SetActive(day == 0);
    _monthText->text = Localization::Translate(fmt::format("month.name.{}", _dailyLevelInfo->Month()));
    _yearText->text = std::to_string(_dailyLevelInfo->Year());
}

void CalendarScreen::ChangePlayButton(bool isAvailable) {
    // Kept for PayAndStart, so the price taken is the one last shown here.
    _playCost = _dailyLevelsConfig->GetCostMissedDay();
    _playCostText->text = std::to_string(_playCost->rewardValue);
    _costImage->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(_playCost->rewardType);
    // Today's puzzle can be free by the config, and every day is free while energy is not active.
    // It depends on the selected day, so each selection works it out again.
    _isFreePlay = (_dailyLevelsConfig->IsCurrentDayFree() && _dailyLevelInfo->IsTodaysDay()) ||
                  !EnergyManager::Instance().IsEnergyActive();
    // One of the two buttons shows at a time, and only that one gets the new interactable state.
    _freeButton->Host().SetActive(_isFreePlay);
    _playButton->Host().SetActive(!_isFreePlay);
    (_isFreePlay ? _freeButton : _playButton)->interactable = isAvailable;
}

void CalendarScreen::OnDayCellClicked(Ref<CalendarDayCell> cell) {
    // A day that was passed cannot be selected again.
    if (CanSelectDay() && !cell->Passed()) SetDay(cell->Day());
}

void CalendarScreen::OnCloseClicked() {
    if (CanUseButton()) GUIController::Instance()->ExitToPreviousScreen();
}

void CalendarScreen::OnLeftNavigationButtonClicked() {
    if (!CanSelectDay()) return;
    _dailyLevelInfo->DecreaseMonth();
    _anim->Play("Earlier");
}

void CalendarScreen::OnRightNavigationButtonClicked() {
    if (!CanSelectDay()) return;
    _dailyLevelInfo->IncreaseMonth();
    _anim->Play("Later");
}

void CalendarScreen::OnPlayGameClicked() {
    if (!CanUseButton()) return;
    // A passed day only opens the panel; nothing has been reset or paid by then.
    if (_calendarData->IsDayPassed(_dailyLevelInfo->CalendarDate()))
        return _confirmPanel->Host().SetActive(true);
    _dailyLevelInfo->ResetSessionInfo();
    // Off before paying, so a second press cannot pay twice during the flight.
    SetCanUseButton(false);
    if (_isFreePlay)
        StartDailyGame();
    else
        PayAndStart();
}

void CalendarScreen::PayAndStart() {
    auto type = _playCost->rewardType;
    int price = _playCost->rewardValue;
    // When the currency cannot be spent, the buttons come back and the player is shown where to
    // get more.
    if (!_currencyService->SpentCurrency(type, price, SpentSource::DailyLevel, price)) {
        SetCanUseButton(true);
        return ShowWherePriceComesFrom();
    }
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::StartDailyLevel);
    CounterFlight flight;
    flight.material = QMEnumConvertor::RewardTypeToMaterialReward(type);
    // The counter flies from the top bar to the price on the button.
    flight.endFlyPos = &_costImage->Host();
    flight.value = price;
    flight.flyCount = 5;
    flight.isReward = false;
    flight.fast = flight.useTailParticle = true;
    // With infinite energy no count is shown.
    flight.hideCount = type == RewardTypeEnum::Energy && EnergyManager::Instance().IsEnergyInfinity();
    // The level waits for the flight to end, so StartDailyGame is not called here.
    flight.endFlyAction = {this, &CalendarScreen::StartDailyGame};
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(topBar->GetCurrencyTransform(type),
                                                               std::move(flight));
}

// Energy and diamonds have a place to send the player; other types show nothing.
void CalendarScreen::ShowWherePriceComesFrom() {
    if (_playCost->rewardType == RewardTypeEnum::Energy) Service<EnergyHintService>()->ShowEnergyHint(true);
    if (_playCost->rewardType == RewardTypeEnum::Diamond)
        GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
}

void CalendarScreen::StartDailyGame() {
    GameManager::Instance()->OnStateBlurAction(true); // the lake comes while the veil goes
    // The level starts from the callback of Hide. The lambda captures nothing, so it does not
    // depend on this screen.
    Hide(Action::Free([] { GameManager::Instance()->StartLevel(false, GameTypeEnum::DailyLevel); }));
}

// The day that the step speaks of is the one to be played.
bool CalendarScreen::TryShowTutorials() {
    // Of several waiting steps only the first is shown.
    auto steps = _tutorialContainer->CheckTutorialsForShow();
    if (steps.empty()) return false;
    const auto& step = steps.front();
    TutorialManager::Targets targets;
    if (step->stepType == TutorialType::DailyLevel && step->stepIndex == 0) {
        // Lifts whichever play button is visible, which ChangePlayButton has decided by now.
        targets = {{_contentPanel}, {_isFreePlay ? _freeButton : _playButton}};
        // Holds the selected day while the lesson is up; the callback given to ShowLiftedTutorial
        // releases it.
        _isBlockSelectDay = true;
    }
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets, {},
                                                    {this, [this] { _isBlockSelectDay = false; }});
    return true;
}

} // namespace Quillmere
