/*
 * Listens for finished story tasks and passes their effect on to GoalInfo. Initialize must come
 * first, as it fetches _goalInfo; OnSceneLoading then subscribes and checks the chapter at once,
 * and each completion checks it again before marking goals.
 */
#include "story/GoalService.h"

#include "core/repositories/RepositoryBase.h"
#include "core/repositories/StoryRepository.h"
#include "story/MainStory.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

void GoalService::Initialize() { _goalInfo = RepositoryBase::StoryRepository().GoalInfo.get(); }

void GoalService::OnSceneLoading() {
    Dispose(); // the scene may come again
    MainStory::Instance()->StoryLevelCompleted.Add(this, &GoalService::OnStoryLevelCompleted);
    CheckForGoalUpdate();
}

void GoalService::Dispose() {
    if (MainStory::IsAwake())
        MainStory::Instance()->StoryLevelCompleted.Remove(this, &GoalService::OnStoryLevelCompleted);
}

// A chapter whose first goal is unknown is a new one, and begins with all its goals.
void GoalService::CheckForGoalUpdate() {
    auto chapter = MainStory::Instance()->CurrentChapter();
    auto goals = chapter ? chapter->ChapterEvents() : std::nullopt;
    // The empty test guards front(); a chapter with an empty goal list clears the old entries.
    if (goals && (goals->empty() || !_goalInfo->IsCurrentChapterGoalContainGoalGuid(goals->front()->_guid)))
        _goalInfo->SetChapterGoal(*goals);
}

void GoalService::OnStoryLevelCompleted(bool) {
    auto group = MainStory::Instance()->CurrentStoryLevel();
    auto task = group ? group->GetCurrentLevel() : Shared<StoryLevelInfo>();
    // Runs before the updates below, since UpdateDescription skips a guid that has no entry yet.
    CheckForGoalUpdate();
    if (!task) return;
    // A task implies a chapter, as CurrentStoryLevel is null without one, so the chapter is used
    // here without a test.
    if (task->IsStoryActionHasGoal())
        if (auto goal = MainStory::Instance()->CurrentChapter()->GetChapterEvent(task->ChapterEventGUID()))
            _goalInfo->SetAchievedGoal(*goal);
    for (const auto& guid : task->UpdatedDescriptionChapterGoalGUID()) _goalInfo->UpdateDescription(guid);
}

} // namespace Quillmere
