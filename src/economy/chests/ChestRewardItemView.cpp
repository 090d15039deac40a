/*
 * Picks the icon for a reward according to the size of the chest. Diamonds have their own sprite
 * for small chests and another for the rest, energy has one for chests that are not small, and
 * other cases fall back to the general reward sprite.
 */
#include "economy/chests/ChestRewardItemView.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"

namespace Quillmere {

void ChestRewardItemView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestRewardItemView, _icon);
}

void ChestRewardItemView::Init(ChestType chestType, RewardTypeEnum rewardType) {
    auto& configs = RepositoryBase::ConfigRepository();
    bool isSmall = chestType == ChestType::small;
    if (rewardType == RewardTypeEnum::Diamond)
        _icon->sprite = configs.Sprites()->GetSprite(isSmall ? "icn.diamonds.2" : "icn.diamonds.3");
    else if (rewardType == RewardTypeEnum::Energy && !isSmall)
        _icon->sprite = configs.Sprites()->GetSprite("icn.energy.2");
    else
        _icon->sprite = configs.RewardSprites()->GetRewardSprite(rewardType);
}

} // namespace Quillmere
