/*
 * Keeps a list of the open story tasks of the current group and announces those not yet told of on
 * a row of cards. MainStory drives it through three actions set in OnStart: update the list, show,
 * and clean. The update has to come before the show, which takes from the list without refreshing
 * it. The cards come in one after another, and the last one's arrival sends them out in reverse.
 */
#include "story/hub/NewTasksViewer.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"
#include "story/MainStory.h"
#include "story/configs/StoryLevel.h"

#include <algorithm>

namespace Quillmere {

void NewTasksViewer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), NewTasksViewer, _newTasks, _timeAwaitShow, _timeAwaitHide);
}

void NewTasksViewer::OnStart() {
    auto story = MainStory::Instance();
    story->OnUpdateNewTaskAction = {this, &NewTasksViewer::UpdateNewTasks};
    story->ShowNewTaskInfoAction = {this, &NewTasksViewer::ShowNewTasks};
    story->CleaningNewTaskListAction = {this, &NewTasksViewer::CleanTasks};
    StartLoadTasks();
}

// Tasks that are open at the start count as told, so they are not announced as new.
void NewTasksViewer::StartLoadTasks() {
    UpdateNewTasks();
    for (auto& one : _newStoryTasks) one.isShowed = true;
}

// The tasks that can be told of: not the last one of a chapter, which has its own moment.
static std::vector<Shared<StoryLevelInfo>> Candidates(MainStory& story) {
    std::vector<Shared<StoryLevelInfo>> tasks;
    auto group = story.CurrentStoryLevel();
    if (!group || group->IsExceptionLevel) return tasks;
    // The first index without a task ends the loop.
    for (int i = 0; auto task = group->GetLevel(i); ++i)
        if (task->gameTaskType == GameTaskType::Story &&
            !story.IsLevelCompleted(story.currentEpisode, story.currentChapter, story.currentLevelGroup, i) &&
            !story.IsLastTaskStoryInChapter(i))
            tasks.push_back(task);
    return tasks;
}

void NewTasksViewer::UpdateNewTasks() {
    auto story = MainStory::Instance();
    // Here the list is left as it was, not emptied.
    if (story->isFirstTaskAfterApplicationLoaded || !story->CurrentStoryLevel()) return;
    auto tasks = Candidates(*story);
    // Drops tasks that are completed or belong to a former group. Those that stay keep their
    // isShowed, so the step below adds just the missing ones and none is told of twice.
    std::erase_if(_newStoryTasks,
                  [&](auto& one) { return std::ranges::find(tasks, one.storyLevel) == tasks.end(); });
    for (const auto& task : tasks)
        if (std::ranges::find(_newStoryTasks, task, &NewStoryTask::storyLevel) == _newStoryTasks.end())
            _newStoryTasks.push_back({task});
}

// As many as there are cards; the rest waits for the next time.
std::vector<Shared<StoryLevelInfo>> NewTasksViewer::TakeNewTasks() {
    // With two cards and five untold tasks, two are marked and returned, and three stay unmarked
    // for the next call.
    std::vector<Shared<StoryLevelInfo>> tasks;
    for (auto& one : _newStoryTasks)
        if (!one.isShowed && tasks.size() < _newTasks.size()) {
            one.isShowed = true;
            tasks.push_back(one.storyLevel);
        }
    return tasks;
}

void NewTasksViewer::ShowNewTasks(Action nextAction, Action jumpJournalAction) {
    // New players have no tasks on their hub: a won level leads to the next one.
    bool isNewPlayer = !DataController::Instance()->getUserData()->oldUser;
    // Returns before anything is taken, so the tasks stay untold.
    if (isNewPlayer || MainStory::Instance()->isFirstTaskAfterApplicationLoaded) return nextAction();
    auto tasks = TakeNewTasks();
    // The way out needs this count: with three cards and two tasks, the third card must not play.
    _animElementsCount = tasks.size();
    if (tasks.empty()) return nextAction();
    for (std::size_t i = 0; i < tasks.size(); ++i) {
        bool isLast = i + 1 == tasks.size();
        // With a step of 0.4, three cards start after 0, 0.4 and 0.8 seconds. The last one carries
        // both actions: its arrival starts the way out, and the jump comes at the end of its own
        // leaving, when others may still be on their way.
        _newTasks[i]->Init(tasks[i], isLast ? jumpJournalAction : Action(),
                           isLast ? Action(this, &NewTasksViewer::StartAnimationHideTasksToLeft) : Action(),
                           _timeAwaitShow * static_cast<float>(i));
    }
}

// The last one leaves first.
void NewTasksViewer::StartAnimationHideTasksToLeft() {
    // With three cards and a step of 0.1, the indices 2, 1 and 0 leave after 0, 0.1 and 0.2
    // seconds.
    for (std::size_t i = 0; i < _animElementsCount; ++i)
        _newTasks[_animElementsCount - 1 - i]->PlayAnimationHideToLeft(_timeAwaitHide *
                                                                       static_cast<float>(i));
}

void NewTasksViewer::TestAnimationTasks() {
    for (std::size_t i = 0; i < _newTasks.size(); ++i)
        _newTasks[i]->TestAnimation(_timeAwaitShow * static_cast<float>(i));
}

void NewTasksViewer::TestAnimationShowTasksFromLeft() {
    // The way out reads this count, so it is set here as in a real show.
    _animElementsCount = _newTasks.size();
    for (std::size_t i = 0; i < _newTasks.size(); ++i) {
        bool isLast = i + 1 == _newTasks.size();
        _newTasks[i]->TestAnimationShowFromLeft(
            _timeAwaitShow * static_cast<float>(i),
            isLast ? Action(this, &NewTasksViewer::StartAnimationHideTasksToLeft) : Action());
    }
}

void NewTasksViewer::SetStoryShowed(const Shared<StoryLevelInfo>& storyLevel) {
    // A task that is not in the list is passed over.
    auto found = std::ranges::find(_newStoryTasks, storyLevel, &NewStoryTask::storyLevel);
    if (found != _newStoryTasks.end()) found->isShowed = true;
}

} // namespace Quillmere
