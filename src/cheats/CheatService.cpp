/*
 * Moves the story on without playing it, by entering tasks as completed and keeping their rewards.
 * The chapter and episode cheats are loops around the one for a single task, which leaves the
 * bookkeeping to one routine. They read their place anew from the shared story object each time,
 * since a completed task may move it. If the place reached needs content that is still to be
 * downloaded, the download starts in place of loading the location.
 */
#include "cheats/CheatService.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/Log.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "services/dlc/DLCManager.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/locations/LocationSpawner.h"
#include "ui/GUIController.h"
#include "ui/screens/LoadingScreen.h"
#include "ui/screens/MainScreen.h"

#include <tuple>

namespace Quillmere {

bool CheatService::CompleteCurrentStoryTask() {
    auto story = MainStory::Instance();
    auto group = story->CurrentStoryLevel();
    int groupIndex = story->currentLevelGroup, task = story->currentStoryLevel;
    // This false is what ends the loops of the chapter and episode cheats; without it they would
    // go on at the end of the story.
    if (!group || story->IsLevelCompleted(story->currentEpisode, story->currentChapter, groupIndex, task))
        return false;
    CompleteStoryTask(group, groupIndex, task);
    return true;
}

bool CheatService::CompleteChapter() {
    auto story = MainStory::Instance();
    // Reads the place anew at each call. The episode belongs to it, as going from chapter 1 of one
    // episode to chapter 1 of the next is a change too.
    auto place = [&] { return std::tuple(story->currentEpisode, story->currentChapter); };
    auto chapter = place();
    bool isCompleted = false;
    while (place() == chapter && CompleteCurrentStoryTask()) isCompleted = true;
    return isCompleted;
}

void CheatService::CompleteEpisode() {
    auto story = MainStory::Instance();
    int next = story->currentEpisode + 1;
    // Episodes count from 1 here: of 5, the fourth may still move to 5, while in the fifth next is
    // 6 and nothing happens.
    if (next > RepositoryBase::ConfigRepository().Episodes()->EpisodesCount()) return;
    // Checked before any task is touched, so a call that starts a download completes nothing.
    if (!IsDLCDownloaded(next)) return DownloadDLC(next);
    // The condition does the work. It ends when the next episode is reached or a chapter had
    // nothing left to complete.
    while (story->currentEpisode < next && CompleteChapter()) {
    }
}

void CheatService::CompleteStoryTask(Shared<StoryLevel> tasksGroup, int groupIndex, int taskIndex) {
    auto story = MainStory::Instance();
    int episode = 0;
    // The flag is set from the group in hand, so the loop passes through exception levels and ends
    // after the first ordinary one: two exceptions and a task make three rounds.
    for (bool isException = true; isException && tasksGroup;) {
        isException = tasksGroup->IsExceptionLevel;
        // Noted before the progress is recalculated, which may move the story on; after the loop
        // it tells whether the episode has changed.
        episode = story->currentEpisode;
        story->AddCompletedLevel(episode, story->currentChapter, groupIndex, taskIndex, isException);
        // A level without a task at this index is still entered as completed, but has no rewards
        // to keep.
        if (auto task = tasksGroup->GetLevel(taskIndex)) StoryRewards::Keep(*task);
        story->currentLevelGroup = groupIndex;
        story->prevStoryLevel = tasksGroup;
        ++story->currentStoryLevel;
        // Works on the index just raised, so the group and task for the next round are read back
        // only after it.
        story->RecalculateStoryProgress();
        groupIndex = story->currentLevelGroup;
        taskIndex = story->currentStoryLevel;
        tasksGroup = story->CurrentStoryLevel();
    }
    story->isFirstTaskAfterApplicationLoaded = false;
    story->StoryCompletedData()->IsUnlockChapter = !story->IsChapterComplete;
    if (story->currentEpisode == episode || IsDLCDownloaded(story->currentEpisode))
        LocationSpawner::Instance()->BackgroundHomeSpawner()->Load();
    else
        DownloadDLC(story->currentEpisode);
}

// An unknown episode counts as not downloaded. One that is no DLC counts as downloaded without the
// DLC manager being asked.
bool CheatService::IsDLCDownloaded(int episodeId) const {
    auto content = RepositoryBase::ConfigRepository().Episodes()->GetEpisodeContent(episodeId);
    return content && (!content->IsDLC || !DLCManager::Instance()->IsNeedDownloadStory(episodeId));
}

void CheatService::DownloadDLC(int episodeId) {
    Log::Info("Cheat download DLC: episode {}", episodeId);
    // Raised before the loading screen is shown, so that listeners can clear the way; the cheat
    // tool closes itself on it.
    DLCLoading.Raise();
    auto content = RepositoryBase::ConfigRepository().Episodes()->GetEpisodeContent(episodeId);
    auto loading = GUIController::Instance()->FoundScreen<LoadingScreen>();
    loading->Init(content->DlcBundleName, [] { GUIController::Instance()->ShowScreen<MainScreen>(true); });
    GUIController::Instance()->ShowScreen(loading, true);
}

} // namespace Quillmere
