/*
 * Lists the piggy bank's fields for its type description; their defaults stand in the header.
 */
#include "shop/PiggyBankConfig.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void PiggyBankConfig::Describe(TypeBuilder& type) {
    // A new field must be added here too.
    FIELDS(type, PiggyBankConfig, startReward, maxCoinsCount, neededLevelForShowPiggyBank,
           neededMoneyForDiamondBonus, diamondBonusCount, levelRewardProcent, _purchaseInfo, useGems,
           startRewardGems, minCountGems, maxCountGems, gemsRewardForLevel, _useFillScreen,
           _userCardProperty);
}

} // namespace Quillmere
