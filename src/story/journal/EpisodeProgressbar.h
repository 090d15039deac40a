#pragma once

#include "ui/ProgressbarWithAdditionalRewards.h"

namespace Quillmere {

// The bar of a chapter in the journal. Of one that is done all rewards are paid.
class EpisodeProgressbar : public ProgressbarWithAdditionalRewards {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ProgressbarWithAdditionalRewards>(), EpisodeProgressbar, _completedFinalBox);
    }
    void Init(Ref<IInfoPanelCreator> giftCreator, const Shared<RewardBox>& finalReward) override;
    void SetPreviousProgressbarRewards(int episodeId, int chapterId);

private:
    void ShowFinalBox(bool isPaid);

    Ref<Object> _completedFinalBox;
};

} // namespace Quillmere
