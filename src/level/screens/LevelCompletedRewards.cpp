/*
 * Stages the rewards of a won level: a star that flies to the ticket counter and, with a completed
 * combo, a panel with the combo reward. Construct comes first, then Show for each appearance, then
 * StartFlyRewards, which returns when the flights and the closing clip are over. The reward object
 * is shared with the info panel, so a changed value reaches its text.
 */
#include "level/screens/LevelCompletedRewards.h"

#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/TopBar.h"

namespace Quillmere {

void LevelCompletedRewards::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LevelCompletedRewards, _rewardAnimation, startFlyPosStar, StarIcon,
           _rewardInfoPanel);
}

void LevelCompletedRewards::Construct(Ref<TopBar> topBar) {
    _topBar = std::move(topBar);
    _gameData = DataController::Instance()->GetGameData();
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _currencyService = Service<CurrencyService>();
    // Remembered before any flight moves the star, so that Show can put it back.
    _starPlace = StarIcon->AnchoredPosition();
}

Shared<RewardItemInfo> LevelCompletedRewards::ComboReward() const {
    return _sessionGameBoardInfo->IsComboCompleted() ? _comboReward : Shared<RewardItemInfo>();
}

void LevelCompletedRewards::Show() {
    TakeComboReward();
    StarIcon->SetAnchoredPosition(_starPlace);
    StarIcon->SetScale(1);
    StarIcon->SetActive(true);
    // Switched off first, since the panel may still be on from an earlier level and
    // StartFlyRewards takes its state as the sign of a paid combo.
    _rewardInfoPanel->Host().SetActive(false);
    if (!_sessionGameBoardInfo->IsComboCompleted()) return;
    _rewardInfoPanel->Init(_topBar, _comboReward);
    _rewardInfoPanel->Show();
}

// Once a level, however often the screen shows: a video may have multiplied it.
void LevelCompletedRewards::TakeComboReward() {
    // exchange stores the new level and returns the old one. With 11 stored and level 12 won, a
    // fresh reward is made; a second Show on level 12 finds 12 and keeps the object with its
    // current value.
    if (std::exchange(_comboRewardLevel, _gameData->CurrentLevel) == _gameData->CurrentLevel) return;
    const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
    _comboReward = MakeShared<RewardItemInfo>(rewards.rewardTypeEnum, rewards.ComboReward);
}

Task<> LevelCompletedRewards::StartFlyRewards() {
    Tween::Scale(StarIcon, {0.3f, 0.3f}, _TIME_FLY_STAR);
    auto move = Tween::Move(StarIcon, _topBar->GetCurrencyTransform(RewardTypeEnum::Tickets)->WorldPosition(),
                            _TIME_FLY_STAR)
                    .Ease(Easing::InOutSine);
    co_await Seconds(0.2);
    // Read before Hide, whose clip ends by switching the panel off; after the waits below the
    // answer could be false.
    bool isComboPaid = _rewardInfoPanel->Host().IsSwitchedOn();
    _rewardInfoPanel->Hide();
    // The combo panel leaves 0.2 seconds into the star's 0.52, so about 0.32 seconds remain here.
    // Only after the landing are the currency changes announced.
    co_await move;
    StarIcon->SetActive(false);
    _currencyService->NotifyCachedChanges();
    _rewardAnimation->Play("Hide");
    co_await Seconds(_rewardAnimation->ClipLength("Hide"));
    if (isComboPaid) co_await Seconds(0.3); // it sets out after the star, and lands before the bar goes
}

} // namespace Quillmere
