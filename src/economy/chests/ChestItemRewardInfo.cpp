/*
 * Shows one reward row, an icon with its amount, and supplies the same amount text to callers that
 * have no row.
 */
#include "economy/chests/ChestItemRewardInfo.h"

#include "engine/data/Fields.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void ChestItemRewardInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestItemRewardInfo, _rewardIconImage, _countText);
}

std::string ChestItemRewardInfo::AmountText(int minCount, int maxCount) {
    // Both numbers are passed either way, but the single template has no place for the second: 5
    // and 5 give "5", 5 and 10 give "5-10".
    return FillIn(minCount == maxCount ? ONE_REWARD_TEMPLATE : MANY_REWARDS_TEMPLATE,
                  {std::to_string(minCount), std::to_string(maxCount)});
}

void ChestItemRewardInfo::SetInfo(const Shared<Sprite>& icon, int minCount, int maxCount) {
    _rewardIconImage->sprite = icon;
    _countText->text = AmountText(minCount, maxCount);
    Host().SetActive(true);
}

} // namespace Quillmere
