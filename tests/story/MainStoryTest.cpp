/*
 * Checks how the story's current place is worked out from the saved numbers, and which tasks count
 * as done. Both tests write progress straight into the live story data and compare tables of cases
 * with the answers.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "story/MainStory.h"

#include <fmt/format.h>

using namespace Quillmere;

// Changes the saved numbers and nothing else. Whoever needs the current place has to call
// RecalculateStoryProgress afterwards.
static void SaveProgress(int episode, int chapter, int group, std::vector<int> tasks) {
    auto saved = MainStory::Instance()->StoryCompletedData();
    saved->EpisodeNumber = episode;
    saved->ChapterNumber = chapter;
    saved->GroupNumber = group;
    saved->TaskNumbers = std::move(tasks);
}

TEST(MainStory, FindsThePlaceFromWhatIsDone) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterHub();
    auto story = MainStory::Instance();
    struct {
        int episode, chapter, group;
        std::vector<int> done;
        std::string place;
    } cases[] = {
        {0, 1, 0, {1}, "0.1.0.0"},
        {0, 1, 0, {1, 0}, "0.1.1.0"},
        {0, 1, 2, {0}, "1.1.0.0 chapter episode"},
        {1, 1, 0, {}, "1.1.0.0"},
        {1, 1, 1, {0}, "1.1.2.0"}, // where people only talk
        {1, 1, 2, {0}, "1.1.3.0"},
        {1, 1, 3, {0}, "1.1.3.1"},
        {1, 1, 4, {0}, "1.2.0.0 chapter"},
        {1, 5, 5, {0}, "2.1.0.0 chapter episode"},
        {2, 3, 4, {0}, "2.4.0.0 chapter episode"}, // nothing is written beyond
    };
    for (const auto& one : cases) {
        SaveProgress(one.episode, one.chapter, one.group, one.done);
        story->RecalculateStoryProgress();
        EXPECT_EQ(fmt::format("{}.{}.{}.{}{}{}", story->currentEpisode, story->currentChapter,
                              story->currentLevelGroup, story->currentStoryLevel,
                              story->IsChapterComplete ? " chapter" : "",
                              story->IsEpisodeComplete ? " episode" : ""),
                  one.place);
    }
    // Holds for the last row, whose progress is still in place after the loop.
    EXPECT_TRUE(story->IsStoryCompleted());
}

TEST(MainStory, KnowsWhatIsDone) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterHub();
    // Tasks 0 and 2 are done, so task 1 of the same group is not. Earlier groups and chapters
    // count as done whatever task is asked for, even 1.1.9.9.
    SaveProgress(1, 2, 3, {0, 2});
    struct {
        int episode, chapter, group, task;
        bool isDone;
    } cases[] = {{1, 2, 3, 1, false}, {1, 2, 3, 2, true}, {1, 2, 2, 5, true},
                 {1, 2, 4, 0, false}, {1, 1, 9, 9, true}, {2, 1, 0, 0, false}};
    for (const auto& one : cases)
        EXPECT_EQ(MainStory::Instance()->IsLevelCompleted(one.episode, one.chapter, one.group, one.task),
                  one.isDone)
            << one.episode << one.chapter << one.group << one.task;
}
