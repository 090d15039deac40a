/*
 * Turns the current story group into journal buttons, starts a task, and then walks through what a
 * finished task has to show. A start goes through StartStoryLevel, which either pays at once and
 * leads to PlayTask, or hands the payment on to the hub. ShowNextStoryElement drives the second
 * half: a call shows one thing and returns, and the closing of that thing calls it again until
 * nothing is due and the level is left. _currentTaskInfo, PlayTaskIndexInGroup and _isStartingTask
 * carry the state between those callbacks, so the first two must be set before the code that reads
 * them runs.
 */
#include "story/TaskController.h"

#include "core/GameManager.h"
#include "core/SingletonBody.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/repositories/StoryRepository.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/hints/TicketsHintScreen.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "engine/data/Log.h"
#include "minigames/MiniGameController.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "services/ads/RewardVideoSettings.h"
#include "services/analytics/AnalyticsService.h"
#include "story/EventsHolder.h"
#include "story/GoalInfo.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "story/TaskIcon.h"
#include "story/TaskPrice.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/TaskConfig.h"
#include "story/hub/StoryContainer.h"
#include "story/journal/JournalScreen.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/ComicsScreen.h"
#include "story/screens/DialogScreen.h"
#include "story/screens/NewDiaryNoteScreen.h"
#include "story/screens/ScreenCodeLetter.h"
#include "story/screens/ScreenGiveOrUseItem.h"
#include "story/screens/ScreenNewArtifact.h"
#include "story/screens/ScreenNewLetter.h"
#include "story/screens/TaskCompleteScreen.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

template class Singleton<TaskController>;

static MainStory& Story() { return *MainStory::Instance(); }
static ConfigRepository& Configs() { return RepositoryBase::ConfigRepository(); }

void TaskController::OnMainSceneLoaded() {
    auto& achieved = RepositoryBase::StoryRepository().GoalInfo->ChapterGoalAchieved;
    achieved.Remove(this, &TaskController::OnChapterGoalAchieved); // the scene may come again
    achieved.Add(this, &TaskController::OnChapterGoalAchieved);
}

// Choosing a task also raises _canShowTaskComplete, so a caller that wants it down must lower it
// after this call.
void TaskController::SetCurrentTaskInfo(Shared<StoryLevelInfo> task) {
    _currentTaskInfo = std::move(task);
    _canShowTaskComplete = true;
}

// Before the first episode no chapter must be unlocked.
std::vector<GameTaskButtonInfo> TaskController::LoadTasksInformation() {
    std::vector<GameTaskButtonInfo> buttons;
    auto& story = Story();
    bool isProlog = story.currentEpisode <= 0;
    auto group = story.CurrentStoryLevel();
    // An exception group gives no buttons either, but only from episode 1 on. At currentEpisode 0
    // both tests are skipped, and just a missing group ends here.
    if (!group || (!isProlog && (group->IsExceptionLevel || !story.StoryCompletedData()->IsUnlockChapter)))
        return buttons;
    // The loop relies on GetLevel giving null past the last task. i also counts the completed
    // tasks, so a button carries the index within the group and not its place in the list: with
    // task 0 done, the first button has index 1.
    for (int i = 0; auto task = group->GetLevel(i); ++i) {
        if (story.IsLevelCompleted(story.currentEpisode, story.currentChapter, story.currentLevelGroup, i))
            continue;
        // task is captured by copy, because the loop variable is gone when the tap comes.
        Action click(this, [this, task] { OnTaskClick(*task); });
        buttons.push_back({task, i, task->Title(), task->currencyType,
                           Configs().Task->GetSpriteByRewardType(task->currencyType), task->Cost,
                           IconOf(*task), click});
    }
    return buttons;
}

// The price comes from _currentTaskInfo and not from the task that OnTaskClick was given, so
// SetCurrentTaskInfo must have been called before.
void TaskController::PayForCurrentTask() { TaskPrice::Pay(*_currentTaskInfo, SpentSource::StoryLevel); }

// A tap only checks the price. The payment travels along as buyAction and runs after the guards of
// StartStoryLevel, so a start that is refused there costs nothing.
void TaskController::OnTaskClick(const StoryLevelInfo& task) {
    if (auto creator = GUIController::Instance()->CurrentScreen().As<IInfoPanelCreator>())
        creator->HideGiftInfoPanel(false);
    if (!TaskPrice::CanPay(task)) return OpenHintCoins();
    EventsHolder::OnBlockAutoOpeningJournal(false);
    StartStoryLevel({this, &TaskController::PayForCurrentTask}, false);
}

void TaskController::OpenHintCoins() {
    SoundManager::PlayEffect(ClipType::CloseJournal);
    GUIController::Instance()->FoundScreen<JournalScreen>()->Hide([] {
        EventsHolder::OnSetFastShowJournalScreen(true);
        GUIController::Instance()->ShowScreen<TicketsHintScreen>(false);
    });
}

void TaskController::StartStoryLevel(Action buyAction, bool goFromScreenLevelComplete) {
    Log::Info("PlayStoryLevel");
    if (GameManager::Instance()->IsStartingGame) return;
    // After a finished level there is no tapped button, so the first open task is taken; from the
    // journal, the buttons are locked instead. A false from either ends the start before the state
    // or the price is touched.
    if (goFromScreenLevelComplete ? !TakeFirstTask() : !BlockJournal()) return;
    _isStartingTask = true;
    TaskState = Quillmere::TaskState::WaitLoginTaskScreen;
    auto group = Story().CurrentStoryLevel();
    // By default the price is paid here and PlayTask follows. On the hub way buyAction is passed
    // on to FastStartStoryLevel instead, so it must not be called here as well.
    Action play(this, [this, group] { PlayTask(*group); });
    // New players have no tasks on their hub yet.
    if (Configs().Balance->useInteractiveStory && DataController::Instance()->getUserData()->oldUser)
        play = Action(this, [this, group, buyAction] { StartOnHub(*group, buyAction); });
    else
        buyAction();
    if (goFromScreenLevelComplete)
        play();
    else
        GUIController::Instance()->FoundScreen<JournalScreen>()->Hide(play);
}

// The list leaves out completed tasks, so its front is the first open one. It is empty, and the
// start fails, when the group is done or the chapter is still locked.
bool TaskController::TakeFirstTask() {
    auto tasks = LoadTasksInformation();
    if (tasks.empty()) return false;
    SetCurrentTaskInfo(tasks.front()._taskStoryInfo);
    return true;
}

// So that no second task can be started; false when it is closed to taps already.
bool TaskController::BlockJournal() {
    // The journal and its task page have a flag each, and both must be up. A second tap while the
    // journal is hiding finds them down and gets false.
    auto journal = GUIController::Instance()->FoundScreen<JournalScreen>();
    if (!journal || !journal->CanUseButton() || !journal->TaskPage()->IsCanUseButton) return false;
    journal->SetCanUseButton(false);
    journal->TaskPage()->IsCanUseButton = false;
    return true;
}

// The player sees the price fly to the task, and the hub starts it.
void TaskController::StartOnHub(const StoryLevel& group, Action buyAction) {
    GameManager::Instance()->startStoryType = Configs().Balance->screenAfterInteractiveStory;
    if (group.LocationInfo && group.LocationInfo->IsNeedBlackout)
        LocationSpawner::Instance()->SetLocationBlackout(true);
    GUIController::Instance()->ShowScreen<MainScreen>(
        true,
        {this, [this, buyAction] {
             // Without a current task this counts as no code task.
             bool isCode = _currentTaskInfo && _currentTaskInfo->LevelType == LevelTypeEnum::CrackCode;
             // PlayTaskIndexInGroup is read when the main screen calls back, not when the start
             // was asked for, so it must not change in between. The last callback lowers
             // _isStartingTask, which ShowNextStoryElement does on the direct way.
             GUIController::Instance()->FoundScreen<MainScreen>()->StoryContainer()->FastStartStoryLevel(
                 PlayTaskIndexInGroup, isCode, buyAction, {this, [this] { _isStartingTask = false; }});
         }});
}

void TaskController::PlayTask(const StoryLevel& group) {
    GameManager::Instance()->startStoryType = StartStoryType::Tasks;
    auto task = group.GetLevel(PlayTaskIndexInGroup);
    // The flag must be lowered here, because ShowNextStoryElement, which lowers it otherwise,
    // isn't reached.
    if (!task) return SetIsStartingTask(false);
    Story().currentStoryLevel = PlayTaskIndexInGroup;
    // MainStory gets the task's elements before anything is shown, since TryShowStoryItem asks
    // MainStory what is due.
    Story().SetPendingElements(*task);
    Story().StoryLevelComplete(false);
    if (group.LocationInfo && group.LocationInfo->IsNeedBlackout)
        LocationSpawner::Instance()->SetLocationBlackout(true);
    // From level 2 on the finished task has started it already.
    if (!task->dialogGraph && DataController::Instance()->GetGameData()->CurrentLevel < 2)
        ShowNextStoryElement(false, false, false);
}

// The order of the tests is the order in which the player sees things: comics, mini-game, story
// item, diary note, reward, then the chapter's end or the next location. A branch that shows
// something must return, or a second screen would open on top of it.
void TaskController::ShowNextStoryElement(bool skipAdditionalReward, bool isException,
                                          bool exitFromAdditionalReward) {
    _isStartingTask = false;
    if (TryShowStartComics()) return;
    auto miniGames = GameManager::Instance()->GetMiniGameController();
    Action next(this, [=, this] {
        ShowNextStoryElement(skipAdditionalReward, isException, exitFromAdditionalReward);
    });
    // The config must be gone by the time next runs, or the same game would start again. next
    // repeats the three arguments, so the chain goes on as it was called.
    if (miniGames->CurrentMiniGameConfig()) return miniGames->StartMiniGame(next);
    if (TryShowStoryItem() || TryShowChapterEventCompletedScreen()) return;
    DataController::Instance()->Save(); // all of the task was seen, and what follows only shows what it paid
    // OnAdditionalScreenClosed passes skipAdditionalReward as true, so the chain moves past the
    // reward just shown instead of asking PayProgress once more.
    if (!skipAdditionalReward && !isException && GetAdditionalReward()) return;
    if (Story().IsChapterComplete) return GameManager::Instance()->ShowCompleteTaskPopup();
    // Asked before TryOpenNextLocation and kept. Folded into the last line, the call would be left
    // out whenever a location opens or the reward screen wasn't the way here.
    bool isDialogDue = Story().CheckStoryException();
    if (Story().TryOpenNextLocation()) return;
    GameManager::Instance()->TryExitFromStoryLevel(exitFromAdditionalReward && !isDialogDue);
}

// How it all began, before the first task is told.
bool TaskController::TryShowStartComics() {
    auto data = DataController::Instance();
    // The exchange stands last so that the flag is used up only when the comics really follow. As
    // it is cleared while being read, the call from the end action gets false here and goes on to
    // the next element.
    if (!Story().prevStoryLevel || Story().currentEpisode > 0 ||
        !std::exchange(data->GetStoryData()->IsNeedShowStartComics, false))
        return false;
    data->GetGameData()->ComicsWasShowed = true;
    GUIController::Instance()->FoundScreen<ComicsScreen>()->SetEndAction(
        {this, [this] { ShowNextStoryElement(false, false, false); }});
    GUIController::Instance()->ShowScreen<ComicsScreen>(true);
    return true;
}

// Returns true so that a caller can show a screen and report it in one statement.
template <class Screen> static bool Show() {
    GUIController::Instance()->ShowScreen<Screen>(true);
    return true;
}

bool TaskController::TryShowStoryItem() {
    bool isCleaned = DataController::Instance()->GetStoryData()->StoryCleanFirstRoomWasCompleted;
    // Cleaning goes ahead of the other elements. Its callback comes through here again, so
    // StoryCleanFirstRoomWasCompleted must be set by then, or the cleaning would start over.
    if (_currentTaskInfo && _currentTaskInfo->_isStoryClean && !isCleaned) {
        // A won level may still stand before the room.
        auto screen = GUIController::Instance()->CurrentScreen();
        if (screen && !screen.As<MainScreen>()) screen->Hide();
        LocationSpawner::Instance()->BackgroundHomeSpawner()->Clean(
            {this, [this] { ShowNextStoryElement(false, false, false); }});
        return true;
    }
    auto& story = Story();
    // One screen a call, in this order. A condition that still holds at the next call brings the
    // same screen again, so it must be settled by the time the screen closes.
    if (story.NeedGiveNextLetter) return Show<ScreenNewLetter>();
    if (story.IsShowDialogScreen()) return Show<DialogScreen>();
    if (story.IsShowNewItem()) return Show<ScreenNewArtifact>();
    if (story.IsFoundedCodeSymbol) return Show<ScreenCodeLetter>();
    if (story.IsUseItem) return Show<ScreenGiveOrUseItem>();
    return false;
}

bool TaskController::TryShowChapterEventCompletedScreen() {
    if (RepositoryBase::StoryRepository().GoalInfo->IsLastChapterGoalAchievedByMigration ||
        _completedChapterEventGUID.empty() ||
        _completedChapterEventGUID == _previousCompletedChapterEventGUID)
        return false;
    // Stored before the note opens, so that a goal is told once: with "a" reached and "" stored
    // the note shows, and the next call finds "a" twice and returns false.
    _previousCompletedChapterEventGUID = _completedChapterEventGUID;
    GUIController::Instance()->ShowScreen<NewDiaryNoteScreen>(true);
    return true;
}

// The chapter branch serves callers from outside: GetAdditionalReward returns before this call
// when the chapter is complete.
void TaskController::PayProgress() {
    if (Story().IsChapterComplete)
        StoryRewards::PayChapter();
    else if (auto box = StoryRewards::PayStep())
        _additionalReward = box;
}

bool TaskController::GetAdditionalReward() {
    Log::Info("GetAdditionReward");
    if (Story().IsChapterComplete) return false;
    PayProgress();
    // PayProgress replaces _additionalReward only when there is a new box. One that was paid
    // before the task screen opened is therefore still here when that screen asks again.
    if (!_additionalReward) return false;
    TaskState = Quillmere::TaskState::GetRewardInTaskScreen;
    auto gui = GUIController::Instance();
    auto screen = gui->CurrentScreen().As<TaskCompleteScreen>();
    if (!screen) {
        gui->ShowScreen<TaskCompleteScreen>(false); // which asks again once its bar is full
        return true;
    }
    // An earlier subscription goes first, since two of them would move the story on twice for one
    // closing.
    _additionalScreenClosed.Dispose();
    _additionalScreenClosed = gui->FoundScreen<ScreenAdditionalReward>()->Closed.Add(
        this, &TaskController::OnAdditionalScreenClosed);
    // The exchange empties the field as it hands the box over, so the same box isn't shown again.
    screen->GetAdditionalReward(std::exchange(_additionalReward, {}));
    return true;
}

void TaskController::OnAdditionalScreenClosed() {
    Log::Info("OnAdditionalScreenClosed");
    // Listens for one closing only; otherwise a later use of that screen would also drive the
    // story on.
    _additionalScreenClosed.Dispose();
    ShowNextStoryElement(true, false, true);
}

// Counts from the last SetupStartStoryTaskTime, which must come first for the duration to mean
// anything.
void TaskController::SendStoryTaskDuration() {
    Service<AnalyticsService>()
        ->CreateEvent(Events::TimeTrack)
        .AddParameter(Parameters::Name, "story")
        .AddParameter(Parameters::Duration, SecondsBetween(_storyTaskStartedTime, DateTime::Now()))
        .SendEvent();
}

} // namespace Quillmere
