/*
 * Takes a story task from its start to its result. PlayStoryLevel fills the pending fields that
 * the screens read, then StoryLevelComplete records the task, moves the position on, keeps the
 * rewards and lets TaskController go on with the next element. A group that has only a dialog
 * takes the same way with isException set, but raises no counters and gives no rewards. The
 * methods share the position and the pending fields of MainStory, so the order of steps in them
 * matters.
 */
#include "story/MainStory.h"

#include "core/GameManager.h"
#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/data/ShopEnums.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/save/HeldPrice.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Log.h"
#include "minigames/MiniGameController.h"
#include "services/ads/InterstitialInfo.h"
#include "services/analytics/AnalyticsService.h"
#include "story/StoryRewards.h"
#include "story/TaskController.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/hub/StoryContainer.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/ScreenNewLocation.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"

#include <algorithm>

namespace Quillmere {

static DataController& Data() { return *DataController::Instance(); }

void MainStory::PlayStoryLevel(bool lockSetStartStoryType) {
    auto group = CurrentStoryLevel();
    auto task = group ? group->GetCurrentLevel() : Shared<StoryLevelInfo>();
    if (!task) return;
    auto screen = GUIController::Instance()->CurrentScreen().As<IStory>();
    // The current screen need not be a story screen; then there is no panel to hide and the task
    // goes on.
    if (auto area = screen ? screen->StoryContainer() : Ref<StoryContainer>()) area->HideDialogTaskPanel();
    if (!lockSetStartStoryType) GameManager::Instance()->startStoryType = StartStoryType::Story;
    // Must come before the completion, which may already start showing the next element and needs
    // these fields filled.
    SetPendingElements(*task);
    StoryLevelComplete(false);
    RepositoryBase::AdsRepository().InterstitialInfo->IncreaseStoryInRow();
}

// Sets only what this task has. A task with an item but without a dialog leaves currentDialogGraph
// as it was, so clearing stays with those who show it.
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
    // Set for each kind of reward; the lines below add what only a letter needs.
    ItemReward = reward;
    if (reward->LevelRewardType != LevelRewardEnum::Message || !reward->messageReward) return;
    CurrentMessageIndex = reward->messageReward->MessageIndex;
    auto letter = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(CurrentMessageIndex);
    // The reward stays pending, but NeedGiveNextLetter is not set, so no letter without a text is
    // announced.
    if (!letter) return Log::Error("There is no letter {}", CurrentMessageIndex);
    CurrentMessageKeyLocalization = letter->MessageKeyLocalization;
    NeedGiveNextLetter = true;
}

void MainStory::StoryLevelComplete(bool isException) {
    Log::Info("STORY LEVEL COMPLETE. exception - {}", isException ? "True" : "False");
    Part<HeldPrice>().Release();
    // Reset before the recalculation, so that the end of an earlier chapter is not taken for one
    // that this task brought about.
    IsChapterComplete = IsEpisodeComplete = false;
    // Group and task are taken now, because the position moves below. CheckOpenNextLocation falls
    // back on this group later.
    prevStoryLevel = CurrentStoryLevel();
    auto task = prevStoryLevel ? prevStoryLevel->GetCurrentLevel() : Shared<StoryLevelInfo>();
    // Records the task under the old position, so it has to run before the increment and the
    // recalculation.
    AddCompletedLevel(currentEpisode, currentChapter, currentLevelGroup, currentStoryLevel, isException);
    ++currentStoryLevel;
    RecalculateStoryProgress();
    // Uses the task taken above, since the current one may be another by now.
    if (task && !isException) StoryRewards::Keep(*task);
    auto tasks = TaskController::Instance();
    tasks->PayProgress();
    if (!isException) isFirstTaskAfterApplicationLoaded = false;
    OnUpdateNewTaskAction();
    tasks->SetupStartStoryTaskTime(); // the chain may run to its end at once
    // Below level 2 the task is completed all the same, but no next element is started from here.
    if (Data().GetGameData()->CurrentLevel >= 2) tasks->ShowNextStoryElement(false, isException, false);
}

// Both kinds of task go into the record and raise the event; the analytics event and the counters
// are for real tasks only.
void MainStory::AddCompletedLevel(int episodeIndex, int chapterIndex, int groupIndex, int taskIndex,
                                  bool isException) {
    if (!isException)
        Service<AnalyticsService>()->CreateEvent(Events::StoryTaskCompleted).SetStoryProgress().SendEvent();
    // Listeners run before the task is in the record and before the counters have grown.
    StoryLevelCompleted.Raise(isException);
    StoryCompletedData()->AddCompletedLevel(episodeIndex, chapterIndex, groupIndex, taskIndex, isException);
    if (isException) return;
    if (IsPrologueBegun()) Data().getUserData()->oldUser = true; // the hub shows the story from now on
    // Keeps the cached count in step without a new count. If none was made yet, the first
    // StoryLevelCompleteCount starts from 0 again, so the task is not counted twice.
    Increase(_storyLevelCompleteCount);
    auto progress = Data().GetProgressData();
    Increase(progress->storyTaskCompletedInChapter);
    Increase(progress->actionStep);
    Increase(progress->storyCompletedCount);
    auto offers = Data().GetOffersData();
    // The countdown to the offer stops at 0: 3 becomes 2, and 0 stays 0.
    if (offers->typeWaitForOffer == ShowInfinityOfferCondition::StoryLevel)
        offers->countCompleteStoryLevelsToUnlockOffer =
            std::max(offers->countCompleteStoryLevelsToUnlockOffer - 1, 0);
}

// Task 0 stands for the whole group here. Once it is recorded as done the method gives false, so
// the same dialog is not taken up again.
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

// Both are set together, so that the flag of an earlier dialog does not stick to this one.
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
    // Story tasks raise actionStep too, so it counts steps of both kinds.
    Increase(progress->actionStep);
    Increase(progress->renovationCompletedCount);
}

// In the prologue the second call is not made, so nothing is spawned there either.
bool MainStory::TryOpenNextLocation() { return currentEpisode > 0 && CheckOpenNextLocation(); }

bool MainStory::CheckOpenNextLocation() {
    auto group = CurrentStoryLevel();
    // Without a current group, the one done last tells the place.
    if (!group) group = prevStoryLevel;
    auto location = group ? group->LocationInfo : Shared<LocationInformation>();
    if (!location || location->locationType == LocationTypeEnum::SubLocation) return false;
    auto info = LocationSpawner::Instance()->GetLocationInfo(location->LocationFileName);
    // Asked before the spawn, so the answer describes the location as it was until now.
    bool isNew = info && !info->IsShowingLocationNewScreen();
    // Runs for known locations too; a false result means only that no new-location screen was
    // shown.
    LocationSpawner::Instance()->LocationSpawn();
    if (isNew) GUIController::Instance()->ShowScreen<ScreenNewLocation>(true);
    return isNew;
}

} // namespace Quillmere
