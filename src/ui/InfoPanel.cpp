/*
 * Runs the life of a gift bubble from its filling to its destruction. The timer, a press and the
 * button all call Hide, which either ends the bubble at once or plays the animation and waits in
 * Disappear. These ways meet in EndAnimationHide. _isHiding and _isGone let the calls overlap
 * without repeating the work.
 */
#include "ui/InfoPanel.h"

#include "core/VectorExtension.h"
#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"
#include "engine/async/Scheduler.h"
#include "engine/ui/Pointer.h"
#include "ui/ScreenInterfaces.h"

#include <algorithm>

namespace Quillmere {

void InfoPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), InfoPanel, hideButton, anim, _rewardFieldTran, _waitDestroyTime,
           _rewardGroup, _rewardItems, timeWaitForHide);
}

void InfoPanel::OnCreate() {
    if (hideButton) hideButton->clicked.Add(this, [this] { Hide(false); });
}

void InfoPanel::OnEnable() { WaitForHide(); }

void InfoPanel::OnFrame() {
    // Presses during the animation come here too; _isHiding stops them in Hide.
    if (Pointer::AnyPress()) Hide(false);
}

// A bubble that is switched off along with its page ends for good instead of returning with it.
void InfoPanel::OnDisable() { EndAnimationHide(); }

void InfoPanel::Init(Ref<IInfoPanelCreator> newCreator, const Shared<RewardBox>& rewardBox) {
    creator = std::move(newCreator);
    // InitRewards only switches views on, so all of them must be off first.
    RewardsActive(false);
    InitRewards(rewardBox);
}

void InfoPanel::InitRewards(const Shared<RewardBox>& rewardBox) {
    _rewardGroup->SetActive(rewardBox.GetRecord());
    if (!rewardBox) return;
    // A chest takes the first view alone, so _rewardItems must not be empty here.
    if (rewardBox->IsUseChestReward()) {
        _rewardItems.front()->Init(rewardBox->GetChestType());
        return _rewardItems.front()->Host().SetActive(true);
    }
    auto rewards = rewardBox->GetRewardList();
    // The shorter list sets the limit: of five rewards with three views the first three are shown.
    for (std::size_t i = 0; i < std::min(rewards.size(), _rewardItems.size()); ++i) {
        _rewardItems[i]->Init(rewards[i]->rewardType, rewards[i]->rewardValue, false);
        _rewardItems[i]->Host().SetActive(true);
    }
}

void InfoPanel::RewardsActive(bool isActive) {
    for (const auto& item : _rewardItems) item->Host().SetActive(isActive);
}

void InfoPanel::SetFieldOffset(float offset) {
    _rewardFieldTran->SetLocalPosition(VectorExtension::SetX(_rewardFieldTran->LocalPosition(), offset));
}

Routine InfoPanel::WaitForHide() {
    co_await Seconds(timeWaitForHide);
    Hide(false);
}

void InfoPanel::Hide(bool isFast) {
    // A slow call stops here once hiding has begun, but a fast one goes on and cuts the animation
    // short.
    if (std::exchange(_isHiding, true) && !isFast) return;
    if (isFast || !Host().IsActiveInScene()) return EndAnimationHide();
    anim->Play("Disappearance");
    Disappear();
}

// Not before the finger is up: a tap on the gift that it belongs to would open it anew.
Routine InfoPanel::Disappear() {
    co_await Seconds(_waitDestroyTime);
    co_await Until([] { return Pointer::Touches().empty(); });
    EndAnimationHide();
}

void InfoPanel::EndAnimationHide() {
    // SetActive(false) below leads to OnDisable, which calls this method again; the flag ends that
    // second call.
    if (std::exchange(_isGone, true)) return;
    // The creator lets go of its reference here, so that the next request makes a new bubble.
    if (creator) creator->OnDestoryGiftInfoPanel();
    Host().SetActive(false); // a page that turns now must not take it along
    Host().Destroy();
}

} // namespace Quillmere
