/*
 * Holds the player's place in the story as episode, chapter, group and task, and answers questions
 * about it from the episode config. LoadData sets the place; RecalculateStoryProgress sets it anew
 * from StoryCompletedData, then walks to the next open task and, through EndChapter and
 * EndEpisode, over chapter and episode borders. Episode 0 is the prologue and has a walk of its
 * own. IsLevelCompleted compares with the saved place, while CurrentChapter and its kin use the
 * current fields.
 */
#include "story/MainStory.h"

#include "core/SingletonBody.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/StoryLevel.h"
#include "story/locations/LocationSpawner.h"

#include <algorithm>
#include <tuple>

namespace Quillmere {

template class Singleton<MainStory>;

static DataController& Data() { return *DataController::Instance(); }

void MainStory::Initialize() {
    Host().KeepOnSceneChange();
    _episodesConfig = RepositoryBase::ConfigRepository().Episodes();
}

void MainStory::LoadData(int episodeNumber, int chapterNumber, int groupNumber, int taskNumber,
                         bool isNeedUpdateProgress) {
    // Two zeros stand for a story not yet begun; chapters count from 1, so it starts at chapter 1,
    // group 0, task 0.
    bool isFresh = episodeNumber == 0 && chapterNumber == 0;
    currentEpisode = episodeNumber;
    currentChapter = isFresh ? 1 : chapterNumber;
    currentLevelGroup = isFresh ? 0 : groupNumber;
    currentStoryLevel = isFresh ? 0 : taskNumber;
    if (!isFresh && isNeedUpdateProgress) {
        ++currentStoryLevel;
        // Overwrites episode, chapter and group with the saved ones, so of the arguments only the
        // task number, now one higher, lasts until a walk replaces it.
        RecalculateStoryProgress();
    }
    isFirstTaskAfterApplicationLoaded = true;
    isLoadedProgress = false;
    StoryCompletedData()->IsUnlockChapter = true;
    if (IsPrologueBegun()) {
        Data().getUserData()->oldUser = true;
        Data().Save();
    }
    Log::Info("Load Data. episode: {} chapter: {} group: {} storyLevel: {}", currentEpisode, currentChapter,
              currentLevelGroup, currentStoryLevel);
}

Shared<StoryData::StoryCompleted> MainStory::StoryCompletedData() const {
    return Data().GetStoryData()->StoryCompletedData;
}

Shared<EpisodeInformation> MainStory::CurrentEpisode() const {
    auto episode = _episodesConfig->GetEpisode(currentEpisode);
    if (!episode) Log::Error("Don't found current episode: {}", currentEpisode);
    return episode;
}

Shared<EpisodeInformation> MainStory::PreviousEpisode() const {
    return _episodesConfig->GetEpisode(currentEpisode - 1);
}

Shared<EpisodesContent> MainStory::CurrentEpisodeContent() const {
    return _episodesConfig->GetEpisodeContent(currentEpisode);
}

Shared<ChaptersInformation> MainStory::CurrentChapter() {
    auto episode = CurrentEpisode();
    if (!episode) return {};
    // Zero is written back as 1, which is why this getter is not const.
    if (currentChapter == 0) currentChapter = 1;
    return episode->GetChapter(currentChapter);
}

Shared<StoryLevel> MainStory::CurrentStoryLevel() {
    auto chapter = CurrentChapter();
    if (!chapter || currentLevelGroup >= chapter->StoryObjectsCount()) return {}; // all of it is done
    return chapter->GetCurrentStoryLevel(currentEpisode, currentLevelGroup, CurrentEpisodeContent()->IsDLC);
}

int MainStory::GetStoryGroupLevelCount() {
    auto chapter = CurrentChapter();
    auto group = static_cast<std::size_t>(currentLevelGroup);
    // -1 means no chapter or no entry for the group; a negative group becomes a huge size_t and
    // ends up there too.
    return chapter && group < chapter->progressLevelsList.size() ? chapter->progressLevelsList[group] : -1;
}

Shared<ChaptersInformation> MainStory::GetChapterByIndex(const Shared<EpisodeInformation>& episode,
                                                         int index) {
    if (!episode) {
        Log::Error("Don't found episode");
        return {};
    }
    auto chapter = episode->GetChapter(index);
    if (!chapter) Log::Error("Don't found current chapter: {}", index);
    return chapter;
}

Shared<StoryLevel> MainStory::LastCompletedStoryLevel() const {
    auto last = StoryCompletedData();
    return GetTaskGroup(last->EpisodeNumber, last->ChapterNumber, last->GroupNumber);
}

Shared<StoryLevel> MainStory::GetTaskGroup(int episodeIndex, int chapterIndex, int groupIndex) const {
    auto chapter = GetChapterByIndex(_episodesConfig->GetEpisode(episodeIndex), chapterIndex);
    if (!chapter) return {};
    bool isDlc = _episodesConfig->GetEpisodeContent(episodeIndex)->IsDLC;
    return chapter->GetCurrentStoryLevel(episodeIndex, groupIndex, isDlc);
}

std::string MainStory::GetChapterName(int episodeNumber, int chapterNumber) const {
    auto chapter = GetChapterByIndex(_episodesConfig->GetEpisode(episodeNumber), chapterNumber);
    return chapter ? chapter->ChapterName() : "";
}

Shared<ChaptersInformation> MainStory::GetPreviousChapterData(Shared<EpisodeInformation>& episode) {
    // The out parameter tells the caller whose chapter it got: in episode 2, chapter 1, it becomes
    // episode 1, and the number of chapters there serves as the number of the last one.
    episode = CurrentEpisode();
    if (!episode) return {};
    if (currentChapter == 0) currentChapter = 1;
    if (currentChapter > 1) return episode->GetChapter(currentChapter - 1);
    episode = PreviousEpisode();
    return episode ? episode->GetChapter(static_cast<int>(episode->chaptersInfo.size()))
                   : Shared<ChaptersInformation>();
}

int MainStory::GetPrevChapterNumber(bool& needGoToPreviousEpisode) const {
    needGoToPreviousEpisode = false;
    if (currentChapter > 1) return currentChapter - 1;
    auto previous = currentEpisode > 0 ? PreviousEpisode() : Shared<EpisodeInformation>();
    if (previous && !previous->chaptersInfo.empty()) {
        needGoToPreviousEpisode = true;
        return previous->chaptersInfo.back()->ChapterId;
    }
    Log::Error("Don't found prev chapter");
    return -1;
}

// All before the saved group is done, and nothing after it; within it the listed tasks are.
bool MainStory::IsLevelCompleted(int checkedEpisode, int checkedChapter, int checkedGroup,
                                 int checkedTask) const {
    auto saved = StoryCompletedData();
    // Tuples compare from left to right: with 1, 2, 3 saved, group 9 of chapter 1 is done and
    // group 4 of chapter 2 is not. TaskNumbers counts only when all three are equal.
    auto asked = std::tuple(checkedEpisode, checkedChapter, checkedGroup);
    auto last = std::tuple(saved->EpisodeNumber, saved->ChapterNumber, saved->GroupNumber);
    if (asked != last) return asked < last;
    return std::ranges::find(saved->TaskNumbers, checkedTask) != saved->TaskNumbers.end();
}

bool MainStory::IsProlog() const { return currentEpisode == 0 && Data().getUserData()->oldUser; }

bool MainStory::IsStoryCompleted() const {
    // An episode other than the last is settled by its number alone: below the count gives false,
    // above it true.
    if (currentEpisode != _episodesConfig->EpisodesCount()) return IsLastEpisodeInGame();
    return currentEpisode > 0 && currentChapter > _episodesConfig->episodesContent.back()->chaptersCount;
}

bool MainStory::IsLastStoryChapter() const {
    if (currentEpisode != _episodesConfig->EpisodesCount()) return IsLastEpisodeInGame();
    return currentEpisode > 0 && currentChapter == _episodesConfig->episodesContent.back()->chaptersCount;
}

bool MainStory::IsActualLocationSub() {
    auto group = CurrentStoryLevel();
    if (!group || !group->LocationInfo) return false;
    if (group->LocationInfo->locationType == LocationTypeEnum::SubLocation) return true;
    // A location of another type can still count, by its entry in LocationSpawner's config;
    // without an entry the answer is no.
    auto info = LocationSpawner::Instance()->GetLocationInfo(group->LocationInfo->LocationFileName);
    return info && info->LocationName() == "location.name.4";
}

bool MainStory::IsCanShowArrowToJournalForLevels() const {
    int level = Data().GetGameData()->CurrentLevel;
    return level == 7 || level == 9 || level == 12;
}

void MainStory::RecalculateStoryProgress() {
    auto saved = StoryCompletedData();
    currentEpisode = saved->EpisodeNumber;
    currentChapter = saved->ChapterNumber;
    currentLevelGroup = saved->GroupNumber;
    // Cleared before the walk, in which EndChapter and EndEpisode may set them.
    IsChapterComplete = IsEpisodeComplete = false;
    if (currentEpisode <= 0) return RecalculateProlog();
    RecalculateEpisode();
    // Stored after the walk, so a step into the next episode is recorded; the prologue has
    // returned by then and leaves it alone.
    Data().GetStoryData()->LastEpisodeOpened = currentEpisode;
}

void MainStory::RecalculateProlog() {
    // Fetched before currentEpisode can move on, since EndEpisode needs the content of the episode
    // being left.
    auto content = CurrentEpisodeContent();
    auto chapter = CurrentChapter();
    if (!chapter) return EndEpisode(content);
    if (auto group = CurrentStoryLevel()) {
        // Asks for tasks until GetLevel gives null, and stops on the first undone one: with tasks
        // 0 to 2 in the group and 0 and 1 saved, currentStoryLevel ends at 2.
        for (int i = 0; group->GetLevel(i); ++i) {
            currentStoryLevel = i;
            if (!IsLevelCompleted(currentEpisode, currentChapter, currentLevelGroup, i)) return;
        }
        ++currentLevelGroup;
        currentStoryLevel = 0;
    }
    if (currentLevelGroup >= chapter->StoryObjectsCount()) EndChapter(content);
}

void MainStory::RecalculateEpisode() {
    auto content = CurrentEpisodeContent();
    // A count of -1 alone does not end a chapter, as a group without progress can give it too; the
    // group must also lie past the last story object.
    if (auto chapter = CurrentChapter(); !chapter)
        EndEpisode(content);
    else if (GetStoryGroupLevelCount() == -1 && currentLevelGroup >= chapter->StoryObjectsCount())
        EndChapter(content);
    // Asked again because the place may have moved: in a new chapter the tasks lie after the saved
    // ones, so the walk stops at task 0 if the first group has tasks.
    if (GetStoryGroupLevelCount() != -1) WalkGroups(content);
}

// On to the first task that is not done, at most one group further.
void MainStory::WalkGroups(const Shared<EpisodesContent>& content) {
    for (int i = 0; i < GetStoryGroupLevelCount(); ++i) {
        currentStoryLevel = i;
        if (!IsLevelCompleted(currentEpisode, currentChapter, currentLevelGroup, i)) return;
    }
    currentStoryLevel = 0;
    const auto counts = CurrentChapter()->GetProgressLevelList();
    // With counts 2, -1, 3 and both tasks of group 0 done, the step to 1 skips on to group 2, task
    // 0.
    auto next = static_cast<std::size_t>(++currentLevelGroup);
    while (next < counts.size() && counts[next] < 0) ++next; // groups without progress
    if (next < counts.size()) {
        currentLevelGroup = static_cast<int>(next);
        if (counts[next] == 0) Log::Info("Founded dialog exception");
        return;
    }
    Data().GetProgressData()->Clear();
    EndChapter(content);
}

void MainStory::EndChapter(const Shared<EpisodesContent>& content) {
    // Raised first, because EndEpisode compares the new number with the chapters there are.
    ++currentChapter;
    currentLevelGroup = currentStoryLevel = 0;
    EndEpisode(content);
    IsChapterComplete = true;
}

// When no chapter is left of it, nor planned.
void MainStory::EndEpisode(const Shared<EpisodesContent>& content) {
    if (!content || !content->CurrentEpisodeConfig) return Log::Error("Error: not found story levels");
    int chapters = static_cast<int>(content->CurrentEpisodeConfig->CurrentEpisodeInfo->chaptersInfo.size());
    // Waits while planned chapters are still to come: with 4 present and 5 planned, currentChapter
    // 5 stays in this episode; with 4 planned, the next episode begins at chapter 1, unless this
    // is the last.
    if (chapters >= currentChapter || chapters < content->ChaptersMaxCount) return;
    IsEpisodeComplete = true;
    // In the last episode the chapter stays past the end, say 5 of 4, which is what
    // IsStoryCompleted looks for.
    if (IsLastEpisodeInGame()) return;
    ++currentEpisode;
    currentChapter = 1;
    currentLevelGroup = currentStoryLevel = 0;
}

bool MainStory::IsLastEpisodeInGame() const { return currentEpisode >= _episodesConfig->EpisodesCount(); }

} // namespace Quillmere
