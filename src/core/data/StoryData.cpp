/*
 * Records each finished story level and describes the story records by name and field. The
 * position in the story is episode, chapter and group together, and the list of tasks belongs to
 * that position alone. StoryLevel runs on across all positions.
 */
#include "core/data/StoryData.h"

#include "core/Numbers.h"
#include "engine/data/Fields.h"

#include <tuple>

namespace Quillmere {

void StoryData::StoryCompleted::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.StoryData+StoryCompleted"), StoryCompleted, StoryLevel, EpisodeNumber,
           ChapterNumber, GroupNumber, IsException, IsUnlockChapter, TaskNumbers);
}

void StoryData::TornLetterSaveData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.StoryData+TornLetterSaveData"), TornLetterSaveData, LetterIndex,
           StickersFoundedIndexes);
}

void StoryData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.StoryData"), StoryData, StoryCompletedData, LastEpisodeOpened,
           FoundedTornLetters, ArtifactsFounded, LocationFoundedArray, CurrentLocationIndex,
           CountNewElementsForLetters, CountNewElementsForBackpack, IsNeedShowStartComics,
           IsFirstOpenFirstLocation, StoryCleanFirstRoomWasCompleted);
}

// The first task is listed, but StoryLevel stays 0: it rises in AddCompletedLevel alone.
StoryData::StoryCompleted::StoryCompleted(int episode, int chapter, int group, int task, bool isException)
    : EpisodeNumber(episode),
      ChapterNumber(chapter),
      GroupNumber(group),
      IsException(isException),
      TaskNumbers{task} {}

// From episode 1, chapter 2, group 1 with tasks 1 and 2, finishing task 3 there gives 1, 2, 3.
// Finishing task 1 of chapter 3 next empties the list and leaves just 1, while StoryLevel has gone
// up by two in all.
void StoryData::StoryCompleted::AddCompletedLevel(int episode, int chapter, int group, int task,
                                                  bool isException) {
    // A chapter may have no other group than its first.
    if (std::tuple(episode, chapter, group) != std::tuple(EpisodeNumber, ChapterNumber, GroupNumber))
        TaskNumbers.clear();
    // The position may be stored only after the comparison above; stored earlier, it would always
    // match and the tasks of the old group would stay.
    EpisodeNumber = episode;
    ChapterNumber = chapter;
    IsException = isException;
    GroupNumber = group;
    // Tasks are kept in the order they were finished, and a number passed twice is listed twice.
    TaskNumbers.push_back(task);
    Increase(StoryLevel);
}

// The name given here is text of its own and does not follow the C++ namespace.
void GoalProgress::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Managers.DataManager.Story.GoalProgress"), GoalProgress, GUID,
           DescriptionUpdated);
}

void SerializableGoalData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Managers.DataManager.Story.SerializableGoalData"), SerializableGoalData,
           ActiveChapterGoalProgress, LastAchievedChapterGoalGUID);
}

} // namespace Quillmere
