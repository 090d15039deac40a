/*
 * Lists the fields of the chest records for the type builder, each type under its full dotted
 * name; there is no other logic here.
 */
#include "core/data/ChestRecords.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void PlayerChestData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.PlayerChestData"), PlayerChestData, chestType, openTime, chestCount,
           buyOutCost, chestOpened, chestsBuyOutCount, chestsBoughtCount, chestsReceivedCount,
           chestsOpenedDuringTimeCount);
}

void ChestRewardItem::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Chest.ChestReward+ChestRewardItem"), ChestRewardItem, Type,
           RewardValue);
}

// The parameter is called builder here because one named type would hide the field of that name.
void ChestData::Describe(TypeBuilder& builder) {
    FIELDS(builder.Name("Quillmere.Data.ChestData"), ChestData, type, startDate, lastOpenedChestTime, price,
           skipSeconds, currencySpentToOpen, isActive, isBuy, chestRewardItem, isPlayerReceivedFirstChest,
           LastChestOpeningTimeBinaryFormat);
}

} // namespace Quillmere
