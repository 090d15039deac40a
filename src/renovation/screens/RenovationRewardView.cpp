/*
 * Shows one reward as an icon with its count and plays a glow around it. Setup fills the view and
 * leaves the glow off; Show and Hide each drop the sequence in progress before starting their own,
 * as both drive the same animator.
 */
#include "renovation/screens/RenovationRewardView.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Scheduler.h"

#include <fmt/format.h>

namespace Quillmere {

void RenovationRewardView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RenovationRewardView, _imageIcon, _imageRect, _rewardLabel, _glowView,
           _defaultSize, _energySize);
}

void RenovationRewardView::Setup(RewardTypeEnum rewardType, int rewardCount) {
    _imageIcon->sprite = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(rewardType);
    _rewardLabel->text = fmt::format("x{}", rewardCount);
    // Only the width of the reference object counts: one of 120 by 90 gives a square icon of 120
    // by 120.
    float side = (rewardType == RewardTypeEnum::Energy ? _energySize : _defaultSize)->Size().x;
    _imageRect->SetSize({side, side});
    _glowView->Host().SetActive(false);
}

void RenovationRewardView::Show() {
    _running.Drop();
    _running = ShowAsync();
}

void RenovationRewardView::Hide() {
    _running.Drop();
    _running = HideAsync();
}

Task<> RenovationRewardView::ShowAsync() {
    _glowView->Host().SetActive(true);
    // HideAsync leaves the speed at 6, so it is set back for the next glow.
    _glowView->speed = 1;
    _glowView->Play("stars_1_begin");
    co_await Seconds(0.4);
    _glowView->Play("stars_2_loop");
}

Task<> RenovationRewardView::HideAsync() {
    _glowView->speed = 6;
    _glowView->Play("stars_3_end");
    // At six times the speed, 0.4 seconds play 2.4 seconds of the clip before the glow is switched
    // off.
    co_await Seconds(0.4);
    _glowView->Host().SetActive(false);
}

} // namespace Quillmere
