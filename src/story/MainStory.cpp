#include "story/MainStory.h"

#include "core/GameManager.h"
#include "core/Numbers.h"
#include "core/SingletonBody.h"
#include "core/data/Data.h"
#include "core/data/ShopEnums.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Log.h"
#include "level/GameController.h"
#include "minigames/MiniGameController.h"
#include "services/ads/InterstitialInfo.h"
#include "services/analytics/AnalyticsService.h"
#include "story/IStory.h"
#include "story/StoryRewards.h"
#include "story/TaskController.h"
#include "story/configs/EpisodeInformation.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/MessagesConfig.h"
#include "story/hub/StoryContainer.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/ScreenNewLocation.h"
#include "ui/GUIController.h"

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
    bool isFresh = episodeNumber == 0 && chapterNumber == 0;
    currentEpisode = episodeNumber;
    currentChapter = isFresh ? 1 : chapterNumber;
    currentLevelGroup = isFresh ? 0 : groupNumber;
    currentStoryLevel = isFresh ? 0 : taskNumber;
    if (!isFresh && isNeedUpdateProgress) {
        ++currentStoryLevel;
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
    auto asked = std::tuple(checkedEpisode, checkedChapter, checkedGroup);
    auto last = std::tuple(saved->EpisodeNumber, saved->ChapterNumber, saved->GroupNumber);
    if (asked != last) return asked < last;
    return std::ranges::find(saved->TaskNumbers, checkedTask) != saved->TaskNumbers.end();
}

std::vector<Shared<StoryLevelInfo>> MainStory::GetActiveStoryTasks() {
    std::vector<Shared<StoryLevelInfo>> active;
    auto group = CurrentStoryLevel();
    if (!group || group->IsExceptionLevel) return active;
    for (int i = 0; auto task = group->GetLevel(i); ++i)
        if (!IsLevelCompleted(currentEpisode, currentChapter, currentLevelGroup, i)) active.push_back(task);
    return active;
}

bool MainStory::IsLastTaskStoryInChapter(int taskIndex) {
    int done = 0, all = 0;
    ProgressStory(done, all);
    auto group = CurrentStoryLevel();
    for (int i = 0; auto task = group ? group->GetLevel(i) : Shared<StoryLevelInfo>(); ++i) {
        if (task->gameTaskType == GameTaskType::Renovation) continue;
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
    if (std::exchange(isLoadedProgress, true)) return _storyLevelCompleteCount;
    _storyLevelCompleteCount = 0;
    for (int e = 0; e <= currentEpisode; ++e) {
        auto content = _episodesConfig->GetEpisodeContent(e);
        if (!content || !content->CurrentEpisodeConfig) continue;
        int c = 0;
        for (const auto& chapter : content->CurrentEpisodeConfig->CurrentEpisodeInfo->chaptersInfo) {
            ++c;
            for (int g = 0; g < static_cast<int>(chapter->progressLevelsList.size()); ++g)
                for (int t = 0; t < chapter->progressLevelsList[static_cast<std::size_t>(g)]; ++t)
                    _storyLevelCompleteCount += IsLevelCompleted(e, c, g, t);
        }
    }
    return _storyLevelCompleteCount;
}

bool MainStory::IsEnoughCurrencyToAnyActiveStoryTasks() {
    int tickets = Data().GetGameData()->CurrentTickets;
    return std::ranges::any_of(GetActiveStoryTasks(), [=](auto& task) { return task->Cost <= tickets; });
}

bool MainStory::IsEnoughCurrencyToChapterComplete() {
    auto chapter = CurrentChapter();
    if (!chapter) return false;
    std::int64_t cost = 0;
    for (const auto& task : GetActiveStoryTasks()) cost += task->Cost;
    for (int i = currentLevelGroup + 1; i < chapter->StoryObjectsCount(); ++i) {
        auto group = chapter->GetCurrentStoryLevel(currentEpisode, i, CurrentEpisodeContent()->IsDLC);
        if (!group) return false; // nobody knows what it costs
        for (const auto& task : group->storyLevel) cost += task->Cost;
    }
    return Data().GetGameData()->CurrentTickets >= cost;
}

bool MainStory::IsProlog() const { return currentEpisode == 0 && Data().getUserData()->oldUser; }

bool MainStory::IsStoryCompleted() const {
    if (currentEpisode != _episodesConfig->EpisodesCount()) return IsLastEpisodeInGame();
    return currentEpisode > 0 && currentChapter > _episodesConfig->episodesContent.back()->chaptersCount;
}

bool MainStory::IsLastStoryChapter() const {
    if (currentEpisode != _episodesConfig->EpisodesCount()) return IsLastEpisodeInGame();
    return currentEpisode > 0 && currentChapter == _episodesConfig->episodesContent.back()->chaptersCount;
}

static Shared<LocationInfo> InfoOf(const LocationInformation& location) {
    return LocationSpawner::Instance()->GetLocationInfo(location.LocationFileName);
}

bool MainStory::IsActualLocationSub() {
    auto group = CurrentStoryLevel();
    if (!group || !group->LocationInfo) return false;
    if (group->LocationInfo->locationType == LocationTypeEnum::SubLocation) return true;
    auto info = InfoOf(*group->LocationInfo);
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
    IsChapterComplete = IsEpisodeComplete = false;
    if (currentEpisode <= 0) return RecalculateProlog();
    RecalculateEpisode();
    Data().GetStoryData()->LastEpisodeOpened = currentEpisode;
}

void MainStory::RecalculateProlog() {
    auto content = CurrentEpisodeContent();
    auto chapter = CurrentChapter();
    if (!chapter) return EndEpisode(content);
    if (auto group = CurrentStoryLevel()) {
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
    if (auto chapter = CurrentChapter(); !chapter)
        EndEpisode(content);
    else if (GetStoryGroupLevelCount() == -1 && currentLevelGroup >= chapter->StoryObjectsCount())
        EndChapter(content);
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
    ++currentChapter;
    currentLevelGroup = currentStoryLevel = 0;
    EndEpisode(content);
    IsChapterComplete = true;
}

// When no chapter is left of it, nor planned.
void MainStory::EndEpisode(const Shared<EpisodesContent>& content) {
    if (!content || !content->CurrentEpisodeConfig) return Log::Error("Error: not found story levels");
    int chapters = static_cast<int>(content->CurrentEpisodeConfig->CurrentEpisodeInfo->chaptersInfo.size());
    if (chapters >= currentChapter || chapters < content->ChaptersMaxCount) return;
    IsEpisodeComplete = true;
    if (IsLastEpisodeInGame()) return;
    ++currentEpisode;
    currentChapter = 1;
    currentLevelGroup = currentStoryLevel = 0;
}

void MainStory::PlayStoryLevel(bool lockSetStartStoryType) {
    auto group = CurrentStoryLevel();
    auto task = group ? group->GetCurrentLevel() : Shared<StoryLevelInfo>();
    if (!task) return;
    auto screen = GUIController::Instance()->CurrentScreen().As<IStory>();
    if (auto area = screen ? screen->StoryContainer() : Ref<StoryContainer>()) area->HideDialogTaskPanel();
    if (!lockSetStartStoryType) GameManager::Instance()->startStoryType = StartStoryType::Story;
    SetPendingElements(*task);
    StoryLevelComplete(false);
    RepositoryBase::AdsRepository().InterstitialInfo->IncreaseStoryInRow();
}

void MainStory::SetPendingElements(const StoryLevelInfo& task) {
    if (task.LevelType == LevelTypeEnum::CrackCode && task.levelCrackCodeInfo)
        SetIsCodeLetterFound(true, task.levelCrackCodeInfo->GetCrackCode());
    bool isItem = task.LevelType == LevelTypeEnum::UseItem || task.LevelType == LevelTypeEnum::GiveItem;
    if (isItem && task.levelItemInfo) {
        IsUseItem = true;
        UsedItemId = task.levelItemInfo->ItemIndex;
    }
    if (task.dialogGraph) SetActiveDialogInfo(task.dialogGraph, false);
    if (task.CurrentLevelReward) SetPendingReward(task.CurrentLevelReward);
    if (task.miniGameConfig) GameManager::Instance()->GetMiniGameController()->Init(task.miniGameConfig);
}

void MainStory::SetPendingReward(const Shared<StoryLevelInfo::LevelReward>& reward) {
    ItemReward = reward;
    if (reward->LevelRewardType != LevelRewardEnum::Message || !reward->messageReward) return;
    CurrentMessageIndex = reward->messageReward->MessageIndex;
    auto letter = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(CurrentMessageIndex);
    if (!letter) return Log::Error("There is no letter {}", CurrentMessageIndex);
    CurrentMessageKeyLocalization = letter->MessageKeyLocalization;
    NeedGiveNextLetter = true;
}

void MainStory::StoryLevelComplete(bool isException) {
    Log::Info("STORY LEVEL COMPLETE. exception - {}", isException ? "True" : "False");
    IsChapterComplete = IsEpisodeComplete = false;
    prevStoryLevel = CurrentStoryLevel();
    auto task = prevStoryLevel ? prevStoryLevel->GetCurrentLevel() : Shared<StoryLevelInfo>();
    AddCompletedLevel(currentEpisode, currentChapter, currentLevelGroup, currentStoryLevel, isException);
    ++currentStoryLevel;
    RecalculateStoryProgress();
    if (task && !isException) StoryRewards::Keep(*task);
    auto tasks = TaskController::Instance();
    tasks->PayProgress();
    if (!isException) isFirstTaskAfterApplicationLoaded = false;
    OnUpdateNewTaskAction();
    tasks->SetupStartStoryTaskTime(); // the chain may run to its end at once
    if (Data().GetGameData()->CurrentLevel >= 2) tasks->ShowNextStoryElement(false, isException, false);
}

void MainStory::AddCompletedLevel(int episodeIndex, int chapterIndex, int groupIndex, int taskIndex,
                                  bool isException) {
    if (!isException)
        Service<AnalyticsService>()->CreateEvent(Events::StoryTaskCompleted).SetStoryProgress().SendEvent();
    StoryLevelCompleted.Raise(isException);
    StoryCompletedData()->AddCompletedLevel(episodeIndex, chapterIndex, groupIndex, taskIndex, isException);
    if (isException) return;
    if (IsPrologueBegun()) Data().getUserData()->oldUser = true; // the hub shows the story from now on
    Increase(_storyLevelCompleteCount);
    auto progress = Data().GetProgressData();
    Increase(progress->storyTaskCompletedInChapter);
    Increase(progress->actionStep);
    Increase(progress->storyCompletedCount);
    auto offers = Data().GetOffersData();
    if (offers->typeWaitForOffer == ShowInfinityOfferCondition::StoryLevel)
        offers->countCompleteStoryLevelsToUnlockOffer =
            std::max(offers->countCompleteStoryLevelsToUnlockOffer - 1, 0);
}

bool MainStory::CheckStoryException() {
    auto group = CurrentStoryLevel();
    if (!group || !group->IsExceptionLevel) return false;
    auto first = group->GetLevel(0);
    if (!first || !first->dialogGraph ||
        IsLevelCompleted(currentEpisode, currentChapter, currentLevelGroup, 0))
        return false;
    SetActiveDialogInfo(first->dialogGraph, true);
    return true;
}

void MainStory::SetActiveDialogInfo(const Shared<DialogGraph>& dialogGraph, bool isException) {
    currentDialogGraph = dialogGraph;
    IsException = isException;
}

void MainStory::SetIsCodeLetterFound(bool value, char16_t letter) {
    FoundedCodeSymbol = letter;
    IsFoundedCodeSymbol = value;
}

void MainStory::RenovationLevelComplete() {
    auto progress = Data().GetProgressData();
    Increase(progress->actionStep);
    Increase(progress->renovationCompletedCount);
}

bool MainStory::TryOpenNextLocation() { return currentEpisode > 0 && CheckOpenNextLocation(); }

bool MainStory::CheckOpenNextLocation() {
    auto group = CurrentStoryLevel();
    if (!group) group = prevStoryLevel;
    auto location = group ? group->LocationInfo : Shared<LocationInformation>();
    if (!location || location->locationType == LocationTypeEnum::SubLocation) return false;
    auto info = InfoOf(*location);
    bool isNew = info && !info->IsShowingLocationNewScreen();
    LocationSpawner::Instance()->LocationSpawn();
    if (isNew) GUIController::Instance()->ShowScreen<ScreenNewLocation>(true);
    return isNew;
}

bool MainStory::IsLastEpisodeInGame() const { return currentEpisode >= _episodesConfig->EpisodesCount(); }

} // namespace Quillmere
