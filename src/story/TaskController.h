#pragma once

#include "core/Singleton.h"
#include "engine/data/DateTime.h"
#include "story/configs/StoryLevel.h"

namespace Quillmere {

class GameTaskButton;
struct GameTaskButtonInfo;
class RewardBox;

// How far the journal has got with showing a finished task.
ENUM(TaskState, Load, WaitLoginTaskScreen, GetRewardInTaskScreen)

// Offers the story's tasks, starts them, and shows what a finished one has brought: one element a call, and
// the screen that shows it calls ShowNextStoryElement(false, false, false) when it closes.
class TaskController : public Singleton<TaskController> {
public:
    int PlayTaskIndexInGroup = 0;              // set before a start
    Ref<GameTaskButton> CurrentGameTaskButton; // in the journal, that started it
    Quillmere::TaskState TaskState{};

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialization() { TaskState = Quillmere::TaskState::Load; }
    void OnMainSceneLoaded();

    const Shared<StoryLevelInfo>& CurrentTaskInfo() const { return _currentTaskInfo; }
    void SetCurrentTaskInfo(Shared<StoryLevelInfo> task);
    bool CanShowTaskComplete() const { return _canShowTaskComplete; } // once all else is shown
    void SetCanShowTaskComplete(bool can) { _canShowTaskComplete = can; }
    bool IsStartingTask() const { return _isStartingTask; }
    void SetIsStartingTask(bool isStarting) { _isStartingTask = isStarting; }

    std::vector<GameTaskButtonInfo> LoadTasksInformation();
    void StartStoryLevel(Action buyAction, bool goFromScreenLevelComplete);
    void PayForCurrentTask();
    void PayProgress(); // what the chapter pays for the task that was just done
    void ShowNextStoryElement(bool skipAdditionalReward, bool isException, bool exitFromAdditionalReward);
    bool GetAdditionalReward(); // of the chapter; true when one is shown
    void SetupStartStoryTaskTime() { _storyTaskStartedTime = DateTime::Now(); }
    void SendStoryTaskDuration();

protected:
    void OnCreate() override { Host().KeepOnSceneChange(); }

private:
    void OnTaskClick(const StoryLevelInfo& task);
    void OpenHintCoins();
    bool TakeFirstTask();
    bool BlockJournal();
    void StartOnHub(const StoryLevel& group, Action buyAction);
    void PlayTask(const StoryLevel& group);
    bool TryShowStartComics();
    bool TryShowStoryItem();
    bool TryShowChapterEventCompletedScreen();
    void OnAdditionalScreenClosed();
    void OnChapterGoalAchieved(std::string guid) { _completedChapterEventGUID = std::move(guid); }

    Shared<StoryLevelInfo> _currentTaskInfo;
    Shared<RewardBox> _additionalReward;                                        // paid, and still to be shown
    std::string _completedChapterEventGUID, _previousCompletedChapterEventGUID; // reached, and told of
    DateTime _storyTaskStartedTime;
    Subscription _additionalScreenClosed;
    bool _canShowTaskComplete = false, _isStartingTask = false;
};

} // namespace Quillmere
