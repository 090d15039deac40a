/*
 * Fills a view with the icon and amount of a reward, or with the icon of a chest and no amount.
 * The kind and value of a reward are kept, so that the amount can be multiplied later and written
 * anew.
 */
#include "ui/RewardItemView.h"

#include "core/Numbers.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/energy/EnergyPanel.h"

#include <fmt/format.h>

namespace Quillmere {

void RewardItemView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RewardItemView, _icon, _countText, _anim);
}

std::string RewardItemView::TextOf(RewardTypeEnum rewardType, int value) {
    if (rewardType != RewardTypeEnum::EnergyInfinity) return std::to_string(value);
    return EnergyPanel::GetTimeStringForReward(static_cast<float>(value), false, true);
}

void RewardItemView::Init(RewardTypeEnum rewardType, int value, bool isNeedShowX) {
    _rewardType = rewardType;
    _value = value;
    bool isCounted = rewardType != RewardTypeEnum::EnergyInfinity;
    _countText->text = fmt::format("{}{}", isNeedShowX && isCounted ? "x" : "", TextOf(rewardType, value));
    _icon->sprite = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(rewardType);
    // The view may have shown a chest before, which switches the text off.
    EnableText();
}

void RewardItemView::Init(ChestType chestType) {
    _countText->text = "";
    DisableText();
    // For a chest that the config does not have, the icon stays as it was.
    if (auto chest = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(chestType))
        _icon->sprite = chest->Icon();
}

void RewardItemView::SetMultiReward(int multiValue, bool) {
    // Multiplied in 64 bits, where two ints cannot overflow. The result is stored, so calls build
    // on each other: 10 doubled twice is 40.
    _value = Saturated(std::int64_t{_value} * multiValue);
    _countText->text = TextOf(_rewardType, _value);
}

void RewardItemView::Disappearance() { _anim->Play("Disappearance"); }

} // namespace Quillmere
