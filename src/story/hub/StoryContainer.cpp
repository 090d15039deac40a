#include "story/hub/StoryContainer.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "services/analytics/AnalyticsService.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/configs/EpisodesContent.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/configs/TaskConfig.h"
#include "story/hub/CrackCodeHelper.h"
#include "story/hub/CrackTaskButton.h"
#include "story/hub/DialogTaskPanel.h"
#include "story/hub/SmartStoryTaskContainer.h"
#include "story/hub/TaskConfirm.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/DialogScreen.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

static MainStory& Story() { return *MainStory::Instance(); }

void StoryContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StoryContainer, _smartTaskContainer, dialogTaskPanel,
           _taskConfirmContainer, _crackCodeHelper, _endStoryObject, _animator, _tutorialContainer);
}

void StoryContainer::Construct() {
    auto& configs = RepositoryBase::ConfigRepository();
    _taskConfig = configs.Task;
    _talkerConfig = configs.Talker;
    _analyticsService = Service<AnalyticsService>();
}

void StoryContainer::OnShow() {
    _showing.Stop();
    Host().SetActive(true);
    Story().RecalculateStoryProgress();
    LocationSpawner::Instance()->LocationSpawn();
    LoadTasks();
    if (_endStoryObject) _endStoryObject->SetActive(_currentTaskButtons.empty());
    for (const auto& button : _currentTaskButtons) {
        button->Host().SetScale(1);
        button->OnOpenTaskCallback({this, [this](Ref<StoryTaskButton> opened) {
                                        _currentTaskButton = std::move(opened);
                                        Log::Info("OnOpenTask");
                                    }});
    }
    _showing = ShowButtons();
    PlaySoundTrackSoon();
    _isLockHideScreen = false;
}

Task<> StoryContainer::PlaySoundTrackSoon() {
    co_await Seconds(0.01);
    if (SoundManager::Exists()) SoundManager::Instance()->PlaySoundTrack(false, false);
}

void StoryContainer::OnHide() {
    _taskConfirmContainer->FastAbort(); // a task that was not confirmed is not paid
    ClearTaskButtons();
}

void StoryContainer::HideDialogTaskPanel() { dialogTaskPanel->Deactiave(); }

void StoryContainer::ClearTaskButtons() {
    HideDialogTaskPanel();
    _currentTaskButtons.clear();
    _smartTaskContainer->ClearTaskButtons();
}

// Someone who stands there with a task, and a code's next letter, are alone on the hub.
void StoryContainer::LoadTasks() {
    ClearTaskButtons();
    auto group = Story().CurrentStoryLevel();
    if (!group) return;
    if (group->IsExceptionLevel) {
        if (Story().CheckStoryException()) GUIController::Instance()->ShowScreen<DialogScreen>(true);
        return;
    }
    for (int i = 0; auto task = group->GetLevel(i); ++i) {
        if (task->gameTaskType == GameTaskType::Renovation ||
            Story().IsLevelCompleted(Story().currentEpisode, Story().currentChapter,
                                     Story().currentLevelGroup, i))
            continue;
        if (TryLoadTalkerTask(task, i)) return;
        bool isCode = task->LevelType == LevelTypeEnum::CrackCode;
        auto button = isCode ? LoadCrackCode(task) : TryLoadTask(task, i, true);
        if (button) _currentTaskButtons.push_back(button);
        if (button && isCode) return;
    }
}

Ref<StoryTaskButton> StoryContainer::TryLoadTask(const Shared<StoryLevelInfo>& storyLevelInfo, int taskIndex,
                                                 bool) {
    return _smartTaskContainer->CreateTask(storyLevelInfo, taskIndex, false);
}

bool StoryContainer::TryLoadTalkerTask(const Shared<StoryLevelInfo>& task, int index) {
    if (!task->IsShowTalkerBeforeLevel || !task->TalkerBeforeSprite) return false;
    _smartTaskContainer->ClearTaskButtons(); // of earlier tasks
    bool isLow = _talkerConfig->GetIsTalkerIsSmall(task->TalkerBeforeLevelType);
    _currentTaskButtons = {dialogTaskPanel->Activate(task->TalkerBeforeSprite, task, index, isLow)};
    return true;
}

// The first task of a group when that finds a letter of a code.
static Shared<StoryLevelInfo> CodeTaskOf(int group) {
    auto chapter = Story().CurrentChapter();
    if (!chapter || group < 0 || group >= chapter->StoryObjectsCount()) return {};
    auto level =
        chapter->GetCurrentStoryLevel(Story().currentEpisode, group, Story().CurrentEpisodeContent()->IsDLC);
    auto first = level && !level->IsExceptionLevel ? level->GetLevel(0) : Shared<StoryLevelInfo>();
    bool isCode = first && first->LevelType == LevelTypeEnum::CrackCode && first->levelCrackCodeInfo;
    return isCode ? first : Shared<StoryLevelInfo>();
}

// A code runs over neighbouring groups, a letter in each.
Ref<StoryTaskButton> StoryContainer::LoadCrackCode(const Shared<StoryLevelInfo>& task) {
    int first = Story().currentLevelGroup, last = first;
    while (CodeTaskOf(first - 1)) --first;
    while (CodeTaskOf(last + 1)) ++last;
    std::u16string found;
    for (int i = first; i <= last && Story().IsGroupCompleted(i); ++i)
        found += CodeTaskOf(i)->levelCrackCodeInfo->GetCrackCode();
    auto button = _smartTaskContainer->CreateCrackCodePanel(task, 0, found, last - first + 1);
    currentCrackTask = button.As<CrackTaskButton>();
    if (currentCrackTask) {
        _actualCrackCodePanel = currentCrackTask->Panel();
        currentCrackTask->SetStandardStroke();
        KeepClearOfEdge();
    }
    return button;
}

Task<> StoryContainer::KeepClearOfEdge() {
    co_await Seconds(0.1);
    if (!currentCrackTask) co_return;
    auto stroke = currentCrackTask->StrokeTran();
    stroke->SetWorldPosition(stroke->WorldPosition() - Vector2{_crackCodeHelper->CheckDistance(stroke), 0});
}

// From the bottom up.
Routine StoryContainer::ShowButtons() {
    co_await NextFrame(); // the hub may only just be coming up
    std::vector<Ref<StoryTaskButton>> waiting;
    std::ranges::copy_if(_currentTaskButtons, std::back_inserter(waiting),
                         [](auto& button) { return button->Host().IsActiveInScene(); });
    while (!waiting.empty()) {
        auto lowest =
            std::ranges::min_element(waiting, {}, [](auto& one) { return one->Host().LocalPosition().y; });
        (*lowest)->Show();
        waiting.erase(lowest);
        co_await Seconds(_ANIM_SHOW_BUTTONS_DELAY);
        std::erase_if(waiting, [](auto& button) { return !button; });
    }
}

void StoryContainer::PlayAnimationState(bool isShow) {
    Log::Info("PlayAnimationState - {}", isShow ? "True" : "False");
    bool staysBehind = _isLockHideScreen || TaskController::Instance()->IsStartingTask();
    _animator->Play(isShow ? _SHOW_BUTTONS : staysBehind ? _HIDE_BUTTONS : _HIDE);
}

Ref<StoryTaskButton> StoryContainer::FindButton(int taskIndex, bool useCrackCode) const {
    if (useCrackCode) return currentCrackTask;
    Log::Info("Find current task button");
    auto found = std::ranges::find(_currentTaskButtons, taskIndex, [](auto& one) { return one->Index(); });
    return found == _currentTaskButtons.end() ? Ref<StoryTaskButton>() : *found;
}

void StoryContainer::FastStartStoryLevel(int taskButtonIndex, bool useCrackCode, Action buyTaskAction,
                                         Action flyingCurrencyEnd) {
    Log::Info("Fast start story level: {}", taskButtonIndex);
    auto screen = GUIController::Instance()->CurrentScreen();
    _currentTaskButton = FindButton(taskButtonIndex, useCrackCode);
    if (!_currentTaskButton) return flyingCurrencyEnd(); // the hub stays as it is
    _isLockHideScreen = true;
    Story().currentStoryLevel = taskButtonIndex;
    auto target = useCrackCode ? currentCrackTask->TitleTransform() : _currentTaskButton->StarIconTran();
    if (_taskConfig->_autoShowConfirmByOpenFromTaskScreen)
        ConfirmFast(screen, target, std::move(flyingCurrencyEnd));
    else
        PlayFast(screen, target, buyTaskAction);
}

void StoryContainer::ConfirmFast(const Ref<GUIScreen>& screen, const Ref<Object>& target,
                                 Action flyingCurrencyEnd) {
    Log::Info("auto show config by open from task");
    auto button = _currentTaskButton;
    if (!TaskController::PayFor(*button->FastenedTask(), SpentSource::StoryLevel)) {
        _isLockHideScreen = false;
        return flyingCurrencyEnd();
    }
    auto currency = button->Currency();
    int cost = button->Cost();
    button->FlyPrice(*screen, target, 1,
                     {this, [=, this] {
                          if (!button || !button->Host().IsActiveInScene())
                              return TaskController::Instance()->GiveBack(currency, cost);
                          if (button == currentCrackTask)
                              Story().PlayStoryLevel(false);
                          else
                              ShowTaskConfirm(button->ConfirmData([] { Story().PlayStoryLevel(true); }));
                          flyingCurrencyEnd();
                      }});
    screen->SetCanUseButton(false);
}

void StoryContainer::PlayFast(const Ref<GUIScreen>& screen, const Ref<Object>& target,
                              const Action& buyTaskAction) {
    buyTaskAction();
    _currentTaskButton->FlyPrice(*screen, target, 5, [] { Story().PlayStoryLevel(true); });
    screen->SetCanUseButton(false);
}

static void HideControls() {
    if (auto screen = GUIController::Instance()->CurrentScreen().As<IScreenWithHiddenUI>())
        screen->HideUI(true);
}

void StoryContainer::ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) {
    _isLockHideScreen = true;
    HideControls();
    data.targetObject->SetActive(false);
    data.abortAction = {this, [this, data] { Refund(data); }};
    _taskConfirmContainer->Show(this, data);
    TryShowInteractiveTaskTutorial();
}

void StoryContainer::Refund(const TaskConfirmContainer::TaskConfirmData& data) {
    if (data.targetObject) data.targetObject->SetActive(true);
    TaskController::Instance()->GiveBack(data.currency, data.cost);
    _analyticsService->CreateEvent(Events::StoryTaskAborted).SetStoryProgress().SendEvent();
}

void StoryContainer::CompleteTutorial() const {
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->CompleteCurrentStep();
}

void StoryContainer::AcceptTask() {
    Log::Info("AcceptTask");
    _isLockHideScreen = false;
    HideControls();
    CompleteTutorial();
}

void StoryContainer::AbortTask() {
    _isLockHideScreen = false;
    CompleteTutorial();
    auto screen = GUIController::Instance()->CurrentScreen();
    if (!screen.As<IStory>()) return; // another one has come over it
    if (auto hub = screen.As<IScreenWithHiddenUI>()) hub->ShowUI(true, {});
    screen->SetCanUseButton(true);
}

static Ref<GameTutorialStep> DueStep(const TutorialContainer& steps, TutorialType type) {
    auto due = steps.CheckTutorialsForShow();
    auto found = std::ranges::find(due, type, [](auto& step) { return step->stepType; });
    return found == due.end() ? Ref<GameTutorialStep>() : *found;
}

bool StoryContainer::TryShowTapStoryTutorial() {
    if (!Host().IsActiveInScene() || _currentTaskButtons.empty()) return false;
    auto step = DueStep(*_tutorialContainer, TutorialType::Task_Tap);
    if (!step) return false;
    auto button = _currentTaskButtons.front();
    button->SetTutorialArrowState(true);
    TutorialManager::Instance()->ShowLiftedTutorial(step, {.lifted = {}, .buttons = {button->GetButton()}},
                                                    {}, Action::Free([button] {
                                                        if (button) button->SetTutorialArrowState(false);
                                                    }));
    return true;
}

bool StoryContainer::TryShowInteractiveTaskTutorial() {
    auto step = DueStep(*_tutorialContainer, TutorialType::InteractiveTask);
    if (!step) return false;
    TutorialManager::Instance()->ShowTutorial(step, {}, {});
    if (step->stepIndex == 0) _taskConfirmContainer->Bubble()->StartTutorialCursor();
    return true;
}

} // namespace Quillmere
