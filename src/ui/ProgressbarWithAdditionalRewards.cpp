/*
 * Turns the additional rewards of a chapter into box infos, each with a place on the bar and a
 * complete flag, and hands them to the base class to be shown. When a finished chapter is
 * celebrated, it goes by that chapter and not by the one the story stands in.
 */
#include "ui/ProgressbarWithAdditionalRewards.h"

#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/MiniBoxInfo.h"
#include "story/MainStory.h"

namespace Quillmere {

void ProgressbarWithAdditionalRewards::UpdateMiniBoxes(bool isShowForCompleteTask) {
    auto story = MainStory::Instance();
    int episode = story->currentEpisode, chapter = story->currentChapter, current = 0, max = 0;
    story->GetProgressInChapter(current, max);
    if (isShowForCompleteTask && story->IsChapterComplete) { // the story stands in the next one already
        bool isOfPreviousEpisode = false;
        chapter = story->GetPrevChapterNumber(isOfPreviousEpisode);
        // The bool counts as 0 or 1, so the episode steps back only when the previous chapter lies
        // in the one before.
        episode -= isOfPreviousEpisode;
        max = story->GetCompletedChapterProgress(episode, chapter - 1);
    }
    auto balance = RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(episode);
    auto rewards = balance ? balance->GetChapterReward(chapter) : Shared<ChapterBalance>();
    // An empty list switches all the boxes off.
    if (!rewards) return UpdateUIforMiniBoxes({});
    std::vector<Shared<MiniBoxInfo>> infos;
    // With current at 3, a reward at task 3 is complete in the plain view but still closed while
    // the task is celebrated.
    for (const auto& reward : rewards->additionalRewards) {
        // The box that a task has just reached is opened by the screen that celebrates the task.
        bool isComplete = isShowForCompleteTask ? story->IsChapterComplete || current > reward->taskIndex
                                                : current >= reward->taskIndex;
        // Task 3 of 12 stands at 0.25; a max of 0 is divided by as 1.
        float position = static_cast<float>(reward->taskIndex) / static_cast<float>(std::max(max, 1));
        infos.push_back(
            MakeShared<MiniBoxInfo>(reward->taskIndex, position, reward->GetRewardBox(), isComplete));
    }
    UpdateUIforMiniBoxes(infos);
}

Ref<ProgressbarMiniBox> ProgressbarWithAdditionalRewards::CurrentBoxInProgressBar() const {
    for (const auto& box : miniBoxes)
        if (!box->IsComplete()) return box;
    return {};
}

} // namespace Quillmere
