/*
 * Answers how far the player has come: which tasks of the current group are still open, how much
 * of the chapter is done, and whether the tickets cover what is left. The answers draw on two
 * sources in the save, the record behind IsLevelCompleted and the per-chapter counters of the
 * progress data, which StoryRewards::PayChapter clears. The methods start from the current
 * episode, chapter and group, so they hold for the position that was last calculated.
 */
#include "story/MainStory.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"

#include <algorithm>

namespace Quillmere {

static DataController& Data() { return *DataController::Instance(); }

std::vector<Shared<StoryLevelInfo>> MainStory::GetActiveStoryTasks() {
    std::vector<Shared<StoryLevelInfo>> active;
    auto group = CurrentStoryLevel();
    // A group without tasks has only a dialog, so it gives an empty list, as a missing group does.
    if (!group || group->IsExceptionLevel) return active;
    // Done tasks are skipped and do not end the loop: with task 1 open between the done tasks 0
    // and 2, the list holds just task 1.
    for (int i = 0; auto task = group->GetLevel(i); ++i)
        if (!IsLevelCompleted(currentEpisode, currentChapter, currentLevelGroup, i)) active.push_back(task);
    return active;
}

// Takes the open story tasks up to taskIndex as done and compares with the chapter's count. With 7
// of 10 done and three open tasks in the group, index 2 reaches 10 and gives true, index 1 reaches
// 9 and gives false. A renovation index gives false.
bool MainStory::IsLastTaskStoryInChapter(int taskIndex) {
    int done = 0, all = 0;
    ProgressStory(done, all);
    auto group = CurrentStoryLevel();
    for (int i = 0; auto task = group ? group->GetLevel(i) : Shared<StoryLevelInfo>(); ++i) {
        if (task->gameTaskType == GameTaskType::Renovation) continue;
        // A task that is done is in the saved counter already and must not count twice.
        if (!IsLevelCompleted(currentEpisode, currentChapter, currentLevelGroup, i)) ++done;
        if (i == taskIndex) return done == all;
    }
    return false;
}

void MainStory::ProgressStory(int& outStoryTasksCompleted, int& outStoryTasksCount) {
    auto chapter = CurrentChapter();
    outStoryTasksCompleted = Data().GetProgressData()->storyTaskCompletedInChapter;
    outStoryTasksCount = chapter ? chapter->StoryTasksCount : 0;
}

// Story 3 of 8 and renovation 1 of 2 give 4 of 10, so 0.4; a chapter without tasks gives 0 instead
// of a division by zero.
float MainStory::GetProgressInChapter(int& currentProgress, int& maxProgress) {
    ProgressStory(currentProgress, maxProgress);
    currentProgress += Data().GetProgressData()->renovationTaskCompletedInChapter;
    if (auto chapter = CurrentChapter()) maxProgress += chapter->RenovationTasksCount;
    return maxProgress > 0 ? static_cast<float>(currentProgress) / static_cast<float>(maxProgress) : 0;
}

int MainStory::GetCompletedChapterProgress(int episodeId, int chapterIndex) const {
    auto episode = _episodesConfig->GetEpisode(episodeId);
    if (!episode || chapterIndex < 0 || chapterIndex >= static_cast<int>(episode->chaptersInfo.size()))
        return 0;
    auto chapter = episode->chaptersInfo[static_cast<std::size_t>(chapterIndex)];
    return chapter->StoryTasksCount + chapter->RenovationTasksCount;
}

int MainStory::StoryLevelCompleteCount() {
    // The first call counts through the record; later ones return the kept number, which
    // AddCompletedLevel raises.
    if (std::exchange(isLoadedProgress, true)) return _storyLevelCompleteCount;
    _storyLevelCompleteCount = 0;
    for (int e = 0; e <= currentEpisode; ++e) {
        auto content = _episodesConfig->GetEpisodeContent(e);
        if (!content || !content->CurrentEpisodeConfig) continue;
        int c = 0;
        for (const auto& chapter : content->CurrentEpisodeConfig->CurrentEpisodeInfo->chaptersInfo) {
            // Raised before use, because IsLevelCompleted numbers chapters from 1.
            ++c;
            // Each entry is the number of tasks in a group: {2, 3} asks about five tasks.
            for (int g = 0; g < static_cast<int>(chapter->progressLevelsList.size()); ++g)
                for (int t = 0; t < chapter->progressLevelsList[static_cast<std::size_t>(g)]; ++t)
                    _storyLevelCompleteCount += IsLevelCompleted(e, c, g, t);
        }
    }
    return _storyLevelCompleteCount;
}

bool MainStory::IsEnoughCurrencyToAnyActiveStoryTasks() {
    int tickets = Data().GetGameData()->CurrentTickets;
    // Each cost is compared by itself, not the sum.
    return std::ranges::any_of(GetActiveStoryTasks(), [=](auto& task) { return task->Cost <= tickets; });
}

bool MainStory::IsEnoughCurrencyToChapterComplete() {
    auto chapter = CurrentChapter();
    if (!chapter) return false;
    std::int64_t cost = 0;
    for (const auto& task : GetActiveStoryTasks()) cost += task->Cost;
    // Groups after the current one are still untouched, so their tasks count in full, whereas the
    // current group adds just its open ones.
    for (int i = currentLevelGroup + 1; i < chapter->StoryObjectsCount(); ++i) {
        auto group = chapter->GetCurrentStoryLevel(currentEpisode, i, CurrentEpisodeContent()->IsDLC);
        if (!group) return false; // nobody knows what it costs
        for (const auto& task : group->storyLevel) cost += task->Cost;
    }
    return Data().GetGameData()->CurrentTickets >= cost;
}

} // namespace Quillmere
