/*
 * Keeps the player's position in the story, the things found on the way and the progress of
 * chapter goals. The position sits in a record of its own, which moves on through
 * AddCompletedLevel; the other fields are plain values for callers to set. Goal progress is a
 * separate pair of records that StoryData does not refer to.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// How far the story has come, and what the journal holds.
class StoryData : public Record {
public:
    struct StoryCompleted : Record {
        int StoryLevel = 0, EpisodeNumber = 0, ChapterNumber = 0, GroupNumber = 0;
        // AddCompletedLevel overwrites IsException with that of the latest level and leaves
        // IsUnlockChapter as it is.
        bool IsException = false, IsUnlockChapter = true;
        std::vector<int> TaskNumbers; // done in the current group

        StoryCompleted() = default;
        StoryCompleted(int episode, int chapter, int group, int task, bool isException);
        static void Describe(TypeBuilder& type);
        // Call it once for each finished level, since every call raises StoryLevel and adds a
        // task.
        void AddCompletedLevel(int episode, int chapter, int group, int task, bool isException);
    };
    struct TornLetterSaveData : Record {
        int LetterIndex = 0;
        std::vector<int> StickersFoundedIndexes;

        TornLetterSaveData() = default;
        // Starts with no stickers found.
        explicit TornLetterSaveData(int letterIndex) : LetterIndex(letterIndex) {}
        static void Describe(TypeBuilder& type);
    };

    // Made along with the object, so new data can take a completed level at once.
    Shared<StoryCompleted> StoryCompletedData = MakeShared<StoryCompleted>();
    int LastEpisodeOpened = 0;
    std::vector<Shared<TornLetterSaveData>> FoundedTornLetters;
    std::vector<std::string> ArtifactsFounded, LocationFoundedArray;
    int CurrentLocationIndex = 0, CountNewElementsForLetters = 0, CountNewElementsForBackpack = 0;
    // Two of these flags start true, so setting all of them to false does not bring back the state
    // of new data.
    bool IsNeedShowStartComics = true, IsFirstOpenFirstLocation = true,
         StoryCleanFirstRoomWasCompleted = false;

    static void Describe(TypeBuilder& type);
};

// Progress of the goals of a chapter.
struct GoalProgress : Record {
    std::string GUID;
    int DescriptionUpdated = 0;
    static void Describe(TypeBuilder& type);
};

struct SerializableGoalData : Record {
    Array<Shared<GoalProgress>> ActiveChapterGoalProgress;
    std::string LastAchievedChapterGoalGUID;
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
