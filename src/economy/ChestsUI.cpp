/*
 * Registers the fields of the chest looks and looks up the entry of a chest type.
 */
#include "economy/ChestsUI.h"

#include "engine/data/Fields.h"

namespace Quillmere {

// A field added to the class has to be listed here too, or it stays undescribed.
void ChestUIItem::Describe(TypeBuilder& type) { FIELDS(type, ChestUIItem, _chestType, _icon, _chestNameKey); }
void ChestsUI::Describe(TypeBuilder& type) { FIELDS(type, ChestsUI, _chestUIItems); }

Shared<ChestUIItem> ChestsUI::GetChestUI(ChestType type) const {
    for (const auto& item : _chestUIItems)
        if (item->ChestType() == type) return item;
    return {};
}

} // namespace Quillmere
