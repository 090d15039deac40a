/*
 * Shows a count of chests as text and switches its own object on or off by it. Init reads the
 * count at once and then listens to ChestCountChanged; both ways lead through OnChestCountChanged,
 * which filters by size, to UpdateCounter.
 */
#include "economy/chests/BadgeChest.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"

namespace Quillmere {

void BadgeChest::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BadgeChest, chestType, info, _isShowZeroValue);
}

void BadgeChest::Init(ChestType type, bool isShowZeroValue) {
    chestType = static_cast<BadgeChestType>(type);
    _isShowZeroValue = isShowZeroValue;
    Init();
}

void BadgeChest::Init() {
    auto& chests = DataController::Instance()->ChestDataHandler();
    auto type = static_cast<ChestType>(chestType);
    OnChestCountChanged(type, chests.GetCountPlayerChest(type));
    // ChestBar calls Init each time it is enabled, so the flag keeps one handler from being added
    // again and again.
    if (!std::exchange(_isSubscribeForUpdateEvent, true))
        chests.ChestCountChanged.Add(this, &BadgeChest::OnChestCountChanged);
}

void BadgeChest::OnChestCountChanged(ChestType type, int count) {
    // An event brings the count of one size, so the badge of all asks for the sum instead: 2 small
    // and 1 middle show 3.
    if (chestType == BadgeChestType::all)
        UpdateChestAllInfo();
    else if (type == static_cast<ChestType>(chestType))
        UpdateCounter(count);
}

void BadgeChest::UpdateChestAllInfo() {
    UpdateCounter(DataController::Instance()->ChestDataHandler().GetAmountPlayerChest());
}

void BadgeChest::UpdateCounter(int count) {
    UpdateActivity(count);
    info->text = std::to_string(count);
}

void BadgeChest::UpdateActivity(int count) { Host().SetActive(_isShowZeroValue || count > 0); }

} // namespace Quillmere
