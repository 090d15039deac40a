#pragma once

#include "story/hub/NewTaskInfoView.h"

namespace Quillmere {

// Tells on the hub which tasks a finished one has opened, each once.
class NewTasksViewer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateNewTasks();
    // The first action goes on at once when there is nothing to tell, the second when the last card is gone.
    void ShowNewTasks(Action nextAction, Action jumpJournalAction);
    void SetStoryShowed(const Shared<StoryLevelInfo>& storyLevel);
    void StartAnimationHideTasksToLeft();
    // For editors: every card, without a task.
    void TestAnimationTasks();
    void TestAnimationShowTasksFromLeft();

protected:
    void OnStart() override;

private:
    struct NewStoryTask {
        Shared<StoryLevelInfo> storyLevel;
        bool isShowed = false;
    };
    void StartLoadTasks();
    void CleanTasks() { _newStoryTasks.clear(); }
    std::vector<Shared<StoryLevelInfo>> TakeNewTasks();

    std::vector<Ref<NewTaskInfoView>> _newTasks;
    float _timeAwaitShow = 0.4f, _timeAwaitHide = 0.1f;
    std::vector<NewStoryTask> _newStoryTasks;
    std::size_t _animElementsCount = 0; // cards of the last announcement
};

} // namespace Quillmere
