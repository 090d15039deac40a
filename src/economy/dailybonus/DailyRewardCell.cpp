/*
 * Shows one day's reward and takes it from covered to collected. Init must come first: it stores
 * the reward box and the screen that the other methods read, then puts the cell either straight
 * into its collected look or under the cover. For a covered cell, StartWaitForOpen starts Open,
 * which reveals the rewards, waits a second and ends by telling the screen to fill its progress
 * bar. SetRewards fills the views, while SetRewardActive decides which of them are on.
 */
#include "economy/dailybonus/DailyRewardCell.h"

#include "core/sound/SoundManager.h"
#include "economy/dailybonus/DailyBonusScreen.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void DailyRewardCell::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DailyRewardCell, _outlineIcon, _completeIcon, effectObject,
           _openEffectObject, _titleText, _rewardAnimator, _frontBackgroundAnimator, _rewardItems);
}

void DailyRewardCell::Init(const DailyBonusCellData& data, Ref<DailyBonusScreen> owner) {
    screen = std::move(owner);
    dayIndex = data.index;
    _currentReward = data.reward;
    _outlineIcon->SetActive(data.isCurrent);
    _titleText->text = fmt::format("{} {}", Localization::Translate(DAY_LOCALIZATION_KEY), dayIndex);
    SetRewards();
    // A day already collected takes its final look here and skips the cover that the lines below
    // put on.
    if (data.isGived) return SetRewardCollected();
    SetScaleFrontBackground(false);
    SetRewardActive(false, true);
    _completeIcon->SetActive(false);
}

void DailyRewardCell::SetRewards() {
    bool isChest = _currentReward->IsUseChestReward();
    // Set in both cases, so a view that was enlarged for a chest goes back to 1 for plain rewards.
    _rewardItems.front()->IconTransform()->SetScale(isChest ? 1.7f : 1); // it has the tile to itself
    if (isChest) return _rewardItems.front()->Init(_currentReward->GetChestType());
    auto rewards = _currentReward->GetRewardList();
    // The shorter list sets the limit: 2 rewards on 4 views leave the last two as they were, for
    // SetRewardActive to switch off.
    for (std::size_t i = 0; i < std::min(rewards.size(), _rewardItems.size()); ++i)
        _rewardItems[i]->Init(rewards[i]->rewardType, rewards[i]->rewardValue, false);
}

// Only the views that show something take part.
void DailyRewardCell::SetRewardActive(bool isEnable, bool isSetScale) {
    auto used = _currentReward->IsUseChestReward() ? 1 : _currentReward->GetRewardList().size();
    for (std::size_t i = 0; i < _rewardItems.size(); ++i) {
        Object& view = _rewardItems[i]->Host();
        view.SetActive(isEnable && i < used);
        if (isSetScale) view.SetScale(isEnable ? 1 : 0);
    }
}

void DailyRewardCell::SetScaleFrontBackground(bool isZero) {
    _frontBackgroundAnimator->Host().SetScale(isZero ? 0 : 1);
    _frontBackgroundAnimator->Host().SetActive(!isZero);
}

void DailyRewardCell::StartWaitForOpen() {
    _rewardAnimator->Play("Invisible");
    _frontBackgroundAnimator->Play("WaitForOpen");
    SoundManager::PlayEffect(ClipType::Prize);
    Open();
}

Task<> DailyRewardCell::Open() {
    // Switched on at scale 0, the icon stays unseen until something scales it up;
    // SetRewardCollected sets 1 itself.
    _completeIcon->SetScale(0);
    _completeIcon->SetActive(true);
    SetRewardActive(true, true);
    _frontBackgroundAnimator->Play("Open");
    co_await Seconds(1);
    _rewardAnimator->Play("Open");
    for (const auto& effect : {effectObject, _openEffectObject})
        if (effect) effect->SetActive(true);
    screen->AnimateFillProgressbar(this);
}

void DailyRewardCell::MultiReward(int value) {
    for (const auto& view : _rewardItems)
        if (view->Host().IsSwitchedOn()) view->SetMultiReward(value, true);
    // The box is multiplied along with the views, so that GetCurrentReward hands out the raised
    // amounts.
    _currentReward->MultiplyReward(value);
}

void DailyRewardCell::SetRewardCollected() {
    SetRewardActive(true, true);
    SetScaleFrontBackground(true);
    _completeIcon->SetActive(true);
    _completeIcon->SetScale(1);
    _rewardAnimator->Play("Opened");
}

void DailyRewardCell::DisappearanceForFly() { _rewardAnimator->Play("FlyDisapprarance"); }

} // namespace Quillmere
