/*
 * Shows the combo reward on the level-completed screen and sends it to the top bar. Init stores
 * the reward and the bar, Show reveals the panel, and Hide plays the clip that leads to
 * StartFlyComboReward and EndHide. Init has to come first, because the flight uses the bar, the
 * reward and the currency service it stored.
 */
#include "level/screens/LevelCompleteRewardInfoPanel.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Log.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/TopBar.h"

namespace Quillmere {

void LevelCompleteRewardInfoPanel::Describe(TypeBuilder& type) {
    // The two methods are registered by name for the "Hide" clip, so these strings must stay the
    // ones the clip uses.
    FIELDS(type.Base<Component>(), LevelCompleteRewardInfoPanel, _anim, _comboRewardContainer,
           _comboRewardIcon, _rewardForComboText)
        .Method("StartFlyComboReward", &LevelCompleteRewardInfoPanel::StartFlyComboReward)
        .Method("EndHide", &LevelCompleteRewardInfoPanel::EndHide)
        .Awaits("Hide", "EndHide");
}

void LevelCompleteRewardInfoPanel::Init(Ref<TopBar> topBar, const Shared<RewardItemInfo>& comboReward) {
    if (!comboReward) return Log::Error("Combo Reward not found");
    _comboRewardContainer->SetActive(true);
    _currentTopBar = std::move(topBar);
    _comboReward = comboReward;
    _comboRewardIcon->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(comboReward->rewardType);
    _rewardForComboText->text = std::to_string(comboReward->rewardValue);
    // Removing before adding leaves one subscription when Init gets the same reward again. The
    // text then follows later changes of the value.
    _comboReward->RewardCountChanged.Remove(this, &LevelCompleteRewardInfoPanel::OnRewardCountChanged);
    _comboReward->RewardCountChanged.Add(this, &LevelCompleteRewardInfoPanel::OnRewardCountChanged);
    _currencyService = Service<CurrencyService>();
}

void LevelCompleteRewardInfoPanel::OnRewardCountChanged() {
    _rewardForComboText->text = std::to_string(_comboReward->rewardValue);
}

void LevelCompleteRewardInfoPanel::Show() {
    if (_comboReward) Host().SetActive(true);
}

void LevelCompleteRewardInfoPanel::Hide() {
    // On an inactive panel the clip is not started, so no reward flies.
    if (Host().IsActiveInScene()) _anim->Play("Hide");
}

void LevelCompleteRewardInfoPanel::StartFlyComboReward() {
    // The cached currency changes are announced from the flight's callback rather than at its
    // start.
    FlyCurrencyAfterCollect::Instance()->FlyReward(
        _comboReward->rewardType, &_comboRewardIcon->Host(),
        _currentTopBar->GetCurrencyTransform(_comboReward->rewardType),
        {this, [this] { _currencyService->NotifyCachedChanges(); }});
}

void LevelCompleteRewardInfoPanel::EndHide() { Host().SetActive(false); }

} // namespace Quillmere
