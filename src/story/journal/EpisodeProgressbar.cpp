/*
 * Switches a chapter's bar between under way and done. Init starts with the final box unpaid,
 * while SetPreviousProgressbarRewards fills the bar and marks the final box and the mini boxes as
 * paid.
 */
#include "story/journal/EpisodeProgressbar.h"

#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/MiniBoxInfo.h"
#include "story/MainStory.h"

namespace Quillmere {

void EpisodeProgressbar::ShowFinalBox(bool isPaid) {
    _completedFinalBox->SetActive(isPaid);
    finalBoxButton->Host().SetActive(!isPaid);
}

void EpisodeProgressbar::Init(Ref<IInfoPanelCreator> newGiftCreator, const Shared<RewardBox>& finalReward) {
    ShowFinalBox(false);
    ProgressbarWithAdditionalRewards::Init(std::move(newGiftCreator), finalReward);
}

void EpisodeProgressbar::SetPreviousProgressbarRewards(int episodeId, int chapterId) {
    ShowFinalBox(true);
    SetValue(1);
    auto episode = RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(episodeId);
    auto chapter = episode ? episode->GetChapterReward(chapterId) : Shared<ChapterBalance>();
    // At least 1, since the count is a divisor below. With 12 tasks, a reward at task 3 stands at
    // 3 / 12 = 0.25; without the casts integer division would give 0.
    int tasks = std::max(MainStory::Instance()->GetCompletedChapterProgress(episodeId, chapterId - 1), 1);
    std::vector<Shared<MiniBoxInfo>> paid;
    // Without balance data for the chapter the list stays empty.
    if (chapter)
        for (const auto& reward : chapter->additionalRewards)
            paid.push_back(MakeShared<MiniBoxInfo>(
                reward->taskIndex, static_cast<float>(reward->taskIndex) / static_cast<float>(tasks),
                reward->GetRewardBox(), true));
    UpdateUIforMiniBoxes(paid);
}

} // namespace Quillmere
