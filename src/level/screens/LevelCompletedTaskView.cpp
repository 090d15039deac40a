/*
 * Offers the next task on the level-completed screen, with a progress bar that turns into a buy
 * button once the tickets suffice. Setup picks a story task for old users and a renovation task
 * for others, then fills in the price and the starting figures. CanShow relies on what Setup
 * found, so it is asked afterwards. Added currency moves the bar from the last shown amount to the
 * new one, and StartTask follows the same choice of story or renovation.
 */
#include "level/screens/LevelCompletedTaskView.h"

#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/repositories/UIRepository.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "level/LevelCompletedAdditionalData.h"
#include "renovation/Renovation.h"
#include "renovation/RoomItemsInfo.h"
#include "story/EventsHolder.h"
#include "story/TaskController.h"
#include "story/configs/TaskConfig.h"
#include "story/journal/GameTaskButtonInfo.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

static bool IsOldUser() { return DataController::Instance()->getUserData()->oldUser; }

void LevelCompletedTaskView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LevelCompletedTaskView, _fastBuyTaskPanelAnim, _taskNameText,
           _taskCostInButtonText, _coinsToBuyInProgressbar, _taskIcon, _fastBuyContainer, _progressbarObject,
           _coinsIconObject, _fastBuyTaskButton, _progressToBuyslider);
}

void LevelCompletedTaskView::Construct() {
    _gameData = DataController::Instance()->GetGameData();
    _currencyService = Service<CurrencyService>();
    _additionalData = RepositoryBase::UIRepository().LevelCompletedAdditionalData.get();
}

void LevelCompletedTaskView::Setup() {
    // Both flags are cleared first, because the renovation path may return early and must not
    // leave the last level's choice standing.
    _isFastTaskPanelShowed = _isFastRenovationTask = false;
    Host().SetActive(false);
    if (IsOldUser())
        StartUpdateFastTaskUI();
    else
        StartFastTaskUIForRenovation();
}

void LevelCompletedTaskView::StartUpdateFastTaskUI() {
    constexpr int priceWithoutTask = 10;
    // With no task the price is 10, but _hasTask is then false and CanShowTaskView refuses the
    // panel.
    _neededCurrency = priceWithoutTask;
    auto tasks = TaskController::Instance()->LoadTasksInformation();
    _hasTask = !tasks.empty();
    if (_hasTask) {
        const auto& task = tasks.front();
        Log::Info("Fast task index = {}", task.indexInGroup);
        _fastTaskIndexInGroup = task.indexInGroup;
        // Compared before the name is overwritten. An empty name means no task was seen yet, so
        // the first one does not reset the delay.
        if (!_taskName.empty() && _taskName != task.titleText) _additionalData->ResetTaskViewShowDelay();
        _taskName = task.titleText;
        _neededCurrency = task.cost;
        _taskIcon->sprite = task.icon;
    }
    ShowPrice();
}

void LevelCompletedTaskView::StartFastTaskUIForRenovation() {
    std::string nameKey;
    Shared<RewardItemInfo> price;
    auto item = Renovation::Instance()->GetLowCostRenovationTask(nameKey, price);
    if (!price) return;
    _isFastRenovationTask = true;
    _neededCurrency = price->rewardValue;
    _taskName = Localization::Translate(nameKey);
    // Without an item the configured clear sprite replaces the icon, so the last task's picture
    // does not stay.
    _taskIcon->sprite = item ? item->ActionIcon() : RepositoryBase::ConfigRepository().Task->_clearSprite;
    ShowPrice();
}

void LevelCompletedTaskView::ShowPrice() {
    _taskNameText->text = _taskName;
    _taskCostInButtonText->text = std::to_string(_neededCurrency);
    // The true makes start and end both the current tickets, so the bar opens at today's state
    // with nothing to animate yet.
    CalculateProgressFastTask(true);
    ShowProgress(_startProgress, _startCurrency);
    ShowBuyButton(_startProgress >= 1);
}

void LevelCompletedTaskView::ShowBuyButton(bool isShown) {
    // Button and progress bar exclude each other: exactly one of the two is on.
    _fastBuyContainer->SetActive(isShown);
    _progressbarObject->SetActive(!isShown);
    _coinsIconObject->SetActive(!isShown);
}

void LevelCompletedTaskView::ShowProgress(float progress, int currency) {
    _progressToBuyslider->SetValue(progress);
    _coinsToBuyInProgressbar->text =
        FillIn("{0}/{1}", {std::to_string(currency), std::to_string(_neededCurrency)});
}

void LevelCompletedTaskView::CalculateProgressFastTask(bool isFirstCalculate) {
    // At least 1, so a free task does not divide by zero.
    int price = std::max(_neededCurrency, 1);
    // Later calls start where the last one ended. At a cost of 10 with 7 tickets, growing to 12,
    // the start is 7 and 0.7 and the end is 10 and 1, because both end figures are capped. The
    // first call leaves its start uncapped: 12 tickets give 1.2, which still counts as enough for
    // the button.
    _startCurrency = isFirstCalculate ? _gameData->CurrentTickets : _finalCurrency;
    _finalCurrency = _gameData->CurrentTickets;
    bool isEnough = _finalCurrency >= _neededCurrency;
    _startProgress = static_cast<float>(_startCurrency) / static_cast<float>(price);
    _finalProgress = std::min(static_cast<float>(_finalCurrency) / static_cast<float>(price), 1.0f);
    _finalCurrency = std::min(_finalCurrency, _neededCurrency);
    if (isEnough)
        _additionalData->TaskViewProgressbarCompleted = true;
    else if (_additionalData->TaskViewProgressbarCompleted)
        _additionalData->ResetTaskViewShowDelay();
}

bool LevelCompletedTaskView::CanShow() {
    bool isDue =
        IsOldUser() ? _additionalData->CanShowTaskView() : _additionalData->CanShowRenovationTaskView();
    // UseTaskProgressBar is asked only when the view is due, and the check of the task itself
    // comes last.
    return isDue && _additionalData->UseTaskProgressBar() &&
           (IsOldUser() ? CanShowTaskView() : CanShowFastRenovationTask());
}

// One ticket must be left.
bool LevelCompletedTaskView::CanShowTaskView() const {
    // At a cost of 10, 10 tickets are refused and 11 are enough.
    return _hasTask && _gameData->CurrentTickets > _neededCurrency;
}

bool LevelCompletedTaskView::CanShowFastRenovationTask() const {
    // Asks about any active renovation task, so the price on display plays no part in the answer.
    return _isFastRenovationTask && Renovation::Instance()->IsEnoughCurrencyToAnyActiveRenovationTasks();
}

Task<> LevelCompletedTaskView::ShowFastTaskPanelAsync() {
    // The flag is set before the first wait, so a second call during the appearance returns at
    // once.
    if (std::exchange(_isFastTaskPanelShowed, true)) co_return;
    Host().SetActive(true);
    co_await Seconds(_fastBuyTaskPanelAnim->ClipLength("Appearance"));
    // HideFastTaskPanel may have cleared the flag during the wait, and then there is no bar left
    // to animate.
    if (_isFastTaskPanelShowed) co_await AnimateTaskBuyProgressAsync();
}

Task<> LevelCompletedTaskView::HideFastTaskPanel() {
    if (!std::exchange(_isFastTaskPanelShowed, false)) co_return;
    _fastBuyTaskPanelAnim->Play("Hide");
    // Gives the closing clip a quarter of a second before the object is switched off.
    co_await Seconds(0.25);
    Host().SetActive(false);
}

Task<> LevelCompletedTaskView::AnimateTaskBuyProgressAsync() {
    // A bar that was full and stays full needs no animation, and ProgressAnimated is not raised
    // either.
    if (_startProgress >= 1 && _finalProgress >= 1) co_return;
    co_await Tween::Value(this, 0, 1, 1.2f, [this](float part) {
        float currency = static_cast<float>(_finalCurrency - _startCurrency) * part;
        // Halfway from 0.7 to 1 the slider stands at 0.85. The ticket text is rounded to whole
        // numbers on the way.
        ShowProgress(_startProgress + (_finalProgress - _startProgress) * part,
                     _startCurrency + RoundToEven(static_cast<double>(currency)));
    });
    ProgressAnimated.Raise();
    // Sets the exact end figures after the rounded steps, then swaps in the button if the price is
    // reached.
    ShowProgress(_finalProgress, _finalCurrency);
    ShowBuyButton(_finalProgress >= 1);
}

void LevelCompletedTaskView::OnCurrencyAdded() {
    // While the panel is hidden the stored figures stay as they are.
    if (!_isFastTaskPanelShowed) return;
    CalculateProgressFastTask(false);
    AnimateTaskBuyProgressAsync();
}

void LevelCompletedTaskView::StartTask() const {
    if (_isFastRenovationTask) {
        auto screens = GUIController::Instance();
        auto renovation = Renovation::Instance();
        // MainScreen is put into the history before the renovation starts.
        screens->AddScreenToHistory(screens->FoundScreen<MainScreen>());
        return renovation->StartRenovationTask(renovation->CurrentHomeIndex());
    }
    auto tasks = TaskController::Instance();
    // The index chosen in Setup has to be set before the story level starts, since
    // PayForCurrentTask is handed over with that start.
    tasks->PlayTaskIndexInGroup = _fastTaskIndexInGroup;
    EventsHolder::OnBlockAutoOpeningJournal(true);
    tasks->StartStoryLevel({tasks.Find(), &TaskController::PayForCurrentTask}, true);
}

} // namespace Quillmere
