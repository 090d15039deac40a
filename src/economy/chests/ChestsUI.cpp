/*
 * Names the fields of chest looks and finds those of one size by walking the list.
 */
#include "economy/chests/ChestsUI.h"

#include "economy/rewards/UiRewardBox.h"
#include "engine/data/Fields.h"

namespace Quillmere {

void ChestUIItem::Describe(TypeBuilder& type) {
    FIELDS(type, ChestUIItem, _chestType, _rewardBoxSpine, _icon, _standIcon, _bodyIcon, _coverIcon,
           _tutorialTimerOpen, _chestNameKey, _chestNameRewardKey, _receiveDescriptionKey, _timeLabelKey);
}
void ChestsUI::Describe(TypeBuilder& type) { FIELDS(type, ChestsUI, _chestUIItems); }

// Whoever uses the result untested relies on the data having an entry for that size.
Shared<ChestUIItem> ChestsUI::GetChestUI(ChestType type) const {
    for (const auto& item : _chestUIItems)
        if (item->ChestType() == type) return item;
    return {};
}

} // namespace Quillmere
