#pragma once

#include "core/Singleton.h"
#include "core/data/StoryData.h"
#include "story/configs/EpisodeInformation.h"
#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

struct DialogGraph;
struct EpisodesConfig;
struct EpisodesContent;
struct StoryLevel;

// The player's place in the story, and what a finished task leaves to be shown.
// Episode 0 is the prologue; chapters are numbered from 1, groups and tasks from 0.
class MainStory : public Singleton<MainStory> {
public:
    static constexpr const char* EpisodeTitleKeyLocalize = "episode.title";
    static constexpr const char* ChapterTitleKeyLocalize = "chapter.title";

    int currentEpisode = 0, currentChapter = 0, currentLevelGroup = 0;
    int currentStoryLevel = 0;                     // the first task to do, or the one that is played
    bool isFirstTaskAfterApplicationLoaded = true; // none was done in this run yet

    Event<bool> StoryLevelCompleted; // with whether it was a dialog without a task
    Action OnUpdateNewTaskAction, CleaningNewTaskListAction;
    Callback<Action, Action> ShowNewTaskInfoAction;

    // What the last task left to be shown; each screen clears what it has shown.
    Shared<DialogGraph> currentDialogGraph;
    bool IsException = false; // that dialog has no task
    Shared<StoryLevelInfo::LevelReward> ItemReward;
    bool NeedGiveNextLetter = false;
    std::string CurrentMessageKeyLocalization;
    int CurrentMessageIndex = 0;
    bool IsFoundedCodeSymbol = false;
    char16_t FoundedCodeSymbol = 0;
    bool IsUseItem = false;
    int UsedItemId = -1;
    bool IsNeedTicketGiveOut = false;
    Shared<StoryLevel> prevStoryLevel; // the group of the task done last
    bool IsChapterComplete = false, IsEpisodeComplete = false;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize();
    void LoadData(int episodeNumber, int chapterNumber, int groupNumber, int taskNumber,
                  bool isNeedUpdateProgress);
    void RecalculateStoryProgress();

    Shared<EpisodeInformation> CurrentEpisode() const;
    Shared<EpisodeInformation> PreviousEpisode() const;
    Shared<EpisodesContent> CurrentEpisodeContent() const;
    Shared<ChaptersInformation> CurrentChapter();
    Shared<StoryLevel> CurrentStoryLevel();
    Shared<StoryLevel> LastCompletedStoryLevel() const;
    int GetStoryGroupLevelCount(); // of the current group; -1 when there is none
    static Shared<ChaptersInformation> GetChapterByIndex(const Shared<EpisodeInformation>& episode,
                                                         int index);
    Shared<StoryLevel> GetTaskGroup(int episodeIndex, int chapterIndex, int groupIndex) const;
    std::string GetChapterName(int episodeNumber, int chapterNumber) const;
    Shared<ChaptersInformation> GetPreviousChapterData(Shared<EpisodeInformation>& episode);
    int GetPrevChapterNumber(bool& needGoToPreviousEpisode) const;
    Shared<StoryData::StoryCompleted> StoryCompletedData() const;

    bool IsLevelCompleted(int checkedEpisode, int checkedChapter, int checkedGroup, int checkedTask) const;
    bool IsGroupCompleted(int groupIndex) const { return groupIndex < currentLevelGroup; }
    std::vector<Shared<StoryLevelInfo>> GetActiveStoryTasks();
    bool IsLastTaskStoryInChapter(int taskIndex); // it completes the chapter's story tasks
    void ProgressStory(int& outStoryTasksCompleted, int& outStoryTasksCount);
    // Tasks done and tasks in all, of the story and of renovation; gives the part that is done.
    float GetProgressInChapter(int& currentProgress, int& maxProgress);
    int GetCompletedChapterProgress(int episodeId, int chapterIndex) const; // chapters from 0 on
    int StoryLevelCompleteCount();
    bool IsEnoughCurrencyToAnyActiveStoryTasks();
    bool IsEnoughCurrencyToChapterComplete();
    bool IsProlog() const; // for players of the old balance
    bool IsLastEpisodeInGame() const;
    bool IsStoryCompleted() const;
    bool IsLastStoryChapter() const;
    bool IsShowDialogScreen() const { return !!currentDialogGraph; }
    bool IsShowNewItem() const { return ItemReward && ItemReward->IsThere(); }
    bool IsActualLocationSub(); // a place inside another one
    bool IsCanShowArrowToJournalForLevels() const;

    void PlayStoryLevel(bool lockSetStartStoryType);
    // What the task leaves to be shown once it is done.
    void SetPendingElements(const StoryLevelInfo& task);
    void StoryLevelComplete(bool isException);
    bool IsPrologueBegun() { return IsLevelCompleted(0, 1, 0, 1); }
    void AddCompletedLevel(int episodeIndex, int chapterIndex, int groupIndex, int taskIndex,
                           bool isException);
    bool CheckStoryException(); // takes up the dialog of a group that has no tasks
    void SetActiveDialogInfo(const Shared<DialogGraph>& dialogGraph, bool isException);
    void ClearDialogGraph() { currentDialogGraph = {}; }
    void SetIsCodeLetterFound(bool value, char16_t letter);
    void RenovationLevelComplete();
    bool TryOpenNextLocation(); // true when it is shown

private:
    void RecalculateProlog();
    void RecalculateEpisode();
    void WalkGroups(const Shared<EpisodesContent>& content);
    void EndChapter(const Shared<EpisodesContent>& content);
    void EndEpisode(const Shared<EpisodesContent>& content);
    void SetPendingReward(const Shared<StoryLevelInfo::LevelReward>& reward);
    bool CheckOpenNextLocation();

    Shared<EpisodesConfig> _episodesConfig;
    int _storyLevelCompleteCount = 0;
    bool isLoadedProgress = false; // that count holds
};

} // namespace Quillmere
