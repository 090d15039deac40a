#pragma once

#include "story/hub/CrackCodePanel.h"
#include "story/hub/TaskConfirmContainer.h"

namespace Quillmere {

class AnalyticsService;
class OpenStoryTasks;
class TaskConfig;
class TutorialContainer;

// The open story tasks on the hub, over the picture of the place where they are done.
class StoryContainer : public Component, public IScreenWithTaskConfirm {
public:
    static void Describe(TypeBuilder& type);
    void Construct(); // once, by the screen it stands on
    void OnShow();
    void OnHide();
    void PlayAnimationState(bool isShow);
    void HideDialogTaskPanel();
    // Starts a task that the journal hands over; the last action runs once its price has arrived.
    void FastStartStoryLevel(int taskButtonIndex, bool useCrackCode, Action buyTaskAction,
                             Action flyingCurrencyEnd);
    bool TryShowTapStoryTutorial();

    void ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) override;
    void AcceptTask() override;
    void AbortTask() override;

    Ref<CrackCodePanel> ActualCrackCodePanel() const;

private:
    static constexpr const char *_SHOW_BUTTONS = "Show", *_HIDE = "Hide", *_HIDE_BUTTONS = "HideButtons";

    Task<> PlaySoundTrackSoon();
    void ConfirmFast(const Ref<GUIScreen>& screen, const Ref<Object>& target, Action flyingCurrencyEnd);
    void PlayFast(const Ref<GUIScreen>& screen, const Ref<Object>& target, const Action& buyTaskAction);
    void Refund(const TaskConfirmContainer::TaskConfirmData& data);
    void CompleteTutorial() const;
    bool TryShowInteractiveTaskTutorial();

    Ref<OpenStoryTasks> _tasks;
    Ref<TaskConfirmContainer> _taskConfirmContainer;
    Ref<Object> _endStoryObject; // in place of tasks when there are none
    Ref<Animator> _animator;
    Ref<TutorialContainer> _tutorialContainer;

    Shared<TaskConfig> _taskConfig;
    Ref<AnalyticsService> _analyticsService;
    Ref<StoryTaskButton> _currentTaskButton; // whose task starts
    bool _isLockHideScreen = false;          // a task is being started or confirmed
};

} // namespace Quillmere
