/*
 * Runs the hub: OnShow loads the open tasks and wires their buttons, and OnHide puts them away. A
 * task chosen on another screen enters through FastStartStoryLevel, which lets its price fly to
 * the button and then starts the level or asks for a confirmation first. A confirmation ends in
 * AcceptTask or AbortTask, and an abort action gives the price back. _isLockHideScreen spans these
 * steps and picks the animation with which the hub hides.
 */
#include "story/hub/StoryContainer.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "services/analytics/AnalyticsService.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/TaskPrice.h"
#include "story/configs/TaskConfig.h"
#include "story/hub/OpenStoryTasks.h"
#include "story/hub/TaskConfirm.h"
#include "story/locations/LocationSpawner.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

static MainStory& Story() { return *MainStory::Instance(); }

void StoryContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StoryContainer, _tasks, _taskConfirmContainer, _endStoryObject, _animator,
           _tutorialContainer);
}

void StoryContainer::Construct() {
    _taskConfig = RepositoryBase::ConfigRepository().Task;
    _analyticsService = Service<AnalyticsService>();
    // Plain tasks need no reload here, so the hub is built again just for a code.
    Localization::Changed().Add(this, [this] {
        if (_tasks->CodeTask()) OnShow(); // a code has other letters in each language
    });
}

void StoryContainer::OnShow() {
    Host().SetActive(true);
    // The tasks are loaded from the story's current group, so its progress is brought up to date
    // first.
    Story().RecalculateStoryProgress();
    LocationSpawner::Instance()->LocationSpawn();
    _tasks->Load();
    // With no button left to press, the end object takes their place.
    if (_endStoryObject) _endStoryObject->SetActive(_tasks->Buttons().empty());
    for (const auto& button : _tasks->Buttons()) {
        button->Host().SetScale(1);
        // Set at every show, since Load may bring other buttons. The one that was opened becomes
        // the current button.
        button->OnOpenTaskCallback({this, [this](Ref<StoryTaskButton> opened) {
                                        _currentTaskButton = std::move(opened);
                                        Log::Info("OnOpenTask");
                                    }});
    }
    _tasks->Show();
    PlaySoundTrackSoon();
    // A lock left from an earlier visit must not choose the next hide animation.
    _isLockHideScreen = false;
}

Task<> StoryContainer::PlaySoundTrackSoon() {
    co_await Seconds(0.01);
    // The manager may not exist any more, or not yet, after the wait.
    if (SoundManager::Exists()) SoundManager::Instance()->PlaySoundTrack(false, false);
}

void StoryContainer::OnHide() {
    _taskConfirmContainer->FastAbort(); // a task that was not confirmed is not paid
    _tasks->Clear();
    if (_endStoryObject) _endStoryObject->SetActive(false); // the map stays free of it
}

void StoryContainer::HideDialogTaskPanel() { _tasks->HideTalker(); }

Ref<CrackCodePanel> StoryContainer::ActualCrackCodePanel() const {
    auto code = _tasks->CodeTask();
    return code ? code->Panel() : Ref<CrackCodePanel>();
}

void StoryContainer::PlayAnimationState(bool isShow) {
    Log::Info("PlayAnimationState - {}", isShow ? "True" : "False");
    // While a task is being confirmed or started, hiding plays the state for the buttons instead
    // of the one for the whole hub.
    bool staysBehind = _isLockHideScreen || TaskController::Instance()->IsStartingTask();
    _animator->Play(isShow ? _SHOW_BUTTONS : staysBehind ? _HIDE_BUTTONS : _HIDE);
}

void StoryContainer::FastStartStoryLevel(int taskButtonIndex, bool useCrackCode, Action buyTaskAction,
                                         Action flyingCurrencyEnd) {
    Log::Info("Fast start story level: {}", taskButtonIndex);
    auto screen = GUIController::Instance()->CurrentScreen();
    auto code = _tasks->CodeTask();
    // A code is taken directly, since its button is not looked up by index; other tasks are found
    // by theirs.
    _currentTaskButton = useCrackCode ? code : _tasks->Find(taskButtonIndex);
    if (!_currentTaskButton) return flyingCurrencyEnd(); // the hub stays as it is
    _isLockHideScreen = true;
    // Set before the price flies, because the level is started from callbacks that pass no index.
    Story().currentStoryLevel = taskButtonIndex;
    // The price lands on the title of a code's button, and on the star icon of the others.
    auto target = useCrackCode ? code->TitleTransform() : _currentTaskButton->StarIconTran();
    if (_taskConfig->_autoShowConfirmByOpenFromTaskScreen)
        ConfirmFast(screen, target, std::move(flyingCurrencyEnd));
    else
        PlayFast(screen, target, buyTaskAction);
}

void StoryContainer::ConfirmFast(const Ref<GUIScreen>& screen, const Ref<Object>& target,
                                 Action flyingCurrencyEnd) {
    Log::Info("auto show config by open from task");
    auto button = _currentTaskButton;
    // Paid before the flight starts. If that fails nothing has flown, so the lock is undone and
    // the caller is told at once.
    if (!TaskPrice::Pay(*button->FastenedTask(), SpentSource::StoryLevel)) {
        _isLockHideScreen = false;
        return flyingCurrencyEnd();
    }
    // Copied now, because the button may be gone when the price lands and the refund still needs
    // both.
    auto currency = button->Currency();
    int cost = button->Cost();
    button->FlyPrice(*screen, target, 1,
                     {this, [=, this] {
                          // The hub was left during the flight, so nothing can be confirmed and
                          // the price goes back.
                          if (!button || !button->Host().IsActiveInScene())
                              return TaskPrice::GiveBack(currency, cost);
                          // A code starts without a confirmation; other tasks start from the
                          // action handed to it.
                          if (button == _tasks->CodeTask())
                              Story().PlayStoryLevel(false);
                          else
                              ShowTaskConfirm(button->ConfirmData([] { Story().PlayStoryLevel(true); }));
                          flyingCurrencyEnd();
                      }});
    // Blocks the screen's buttons while the price is in the air.
    screen->SetCanUseButton(false);
}

void StoryContainer::PlayFast(const Ref<GUIScreen>& screen, const Ref<Object>& target,
                              const Action& buyTaskAction) {
    // The caller's action comes first; the level starts from the callback of the flight, without a
    // confirmation.
    buyTaskAction();
    _currentTaskButton->FlyPrice(*screen, target, 5, [] { Story().PlayStoryLevel(true); });
    screen->SetCanUseButton(false);
}

static void HideControls() {
    // Screens that cannot hide their controls are left as they are.
    if (auto screen = GUIController::Instance()->CurrentScreen().As<IScreenWithHiddenUI>())
        screen->HideUI(true);
}

void StoryContainer::ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) {
    _isLockHideScreen = true;
    HideControls();
    // The button is hidden while the confirmation is up; Refund shows it again.
    data.targetObject->SetActive(false);
    // The action holds its own copy of the data, so the refund still knows the button and the
    // price after this call has returned.
    data.abortAction = {this, [this, data] { Refund(data); }};
    _taskConfirmContainer->Show(this, data);
    TryShowInteractiveTaskTutorial();
}

void StoryContainer::Refund(const TaskConfirmContainer::TaskConfirmData& data) {
    // The button may have been destroyed meanwhile, but the price is given back in either case.
    if (data.targetObject) data.targetObject->SetActive(true);
    TaskPrice::GiveBack(data.currency, data.cost);
    _analyticsService->CreateEvent(Events::StoryTaskAborted).SetStoryProgress().SendEvent();
}

void StoryContainer::CompleteTutorial() const { TutorialManager::CompleteShownStep(); }

void StoryContainer::AcceptTask() {
    Log::Info("AcceptTask");
    // Unlocked, since the decision has been made; no refund happens on this path.
    _isLockHideScreen = false;
    HideControls();
    CompleteTutorial();
}

void StoryContainer::AbortTask() {
    // Unlocked even if another screen is on top; just the steps for the hub's own controls are
    // skipped then.
    _isLockHideScreen = false;
    CompleteTutorial();
    auto screen = GUIController::Instance()->CurrentScreen();
    if (!screen.As<IStory>()) return; // another one has come over it
    if (auto hub = screen.As<IScreenWithHiddenUI>()) hub->ShowUI(true, {});
    // Undoes the block set when the price began to fly.
    screen->SetCanUseButton(true);
}

// Looks among the steps that are due now, and gives an empty reference if none has this type.
static Ref<GameTutorialStep> DueStep(const TutorialContainer& steps, TutorialType type) {
    auto due = steps.CheckTutorialsForShow();
    auto found = std::ranges::find(due, type, [](auto& step) { return step->stepType; });
    return found == due.end() ? Ref<GameTutorialStep>() : *found;
}

bool StoryContainer::TryShowTapStoryTutorial() {
    // The tutorial points at a button, so the hub must be visible and have at least one.
    if (!Host().IsActiveInScene() || _tasks->Buttons().empty()) return false;
    auto step = DueStep(*_tutorialContainer, TutorialType::Task_Tap);
    if (!step) return false;
    auto button = _tasks->Buttons().front();
    button->SetTutorialArrowState(true);
    // Bound to no object and holding just the button, which it tests because the button may be
    // gone when the tutorial ends.
    auto followUp = Action::Free([button] {
        if (button) button->SetTutorialArrowState(false);
    });
    TutorialManager::Instance()->ShowLiftedTutorial(step, {{}, {button->GetButton()}}, {}, followUp);
    return true;
}

// Tells whether a step was shown. It runs after the confirmation is up, as the first step's cursor
// belongs to its bubble.
bool StoryContainer::TryShowInteractiveTaskTutorial() {
    auto step = DueStep(*_tutorialContainer, TutorialType::InteractiveTask);
    if (!step) return false;
    TutorialManager::Instance()->ShowTutorial(step, {}, {});
    if (step->stepIndex == 0) _taskConfirmContainer->Bubble()->StartTutorialCursor();
    return true;
}

} // namespace Quillmere
