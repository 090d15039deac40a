/*
 * Describes the art records of a room and holds the tools that work on the whole item list:
 * numbering, counting overrides and clearing button positions. They change the shared item records
 * in place.
 */
#include "renovation/RoomContentConfig.h"

#include "engine/data/Log.h"

#include <algorithm>

namespace Quillmere {

void RoomContentConfig::ItemArtVariantInfo::Describe(TypeBuilder& type) {
    FIELDS(type, ItemArtVariantInfo, index, sprite);
}

void RoomContentConfig::RoomItemArtInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RoomItemArtInfo, itemType, index, variants, variantOverrides, useSmartButtonPosition,
           smartPosition, _useConfirmOffset, _confirmOffset, _isCanUseConditionShowItem,
           _conditionItemBuildedIndex);
}

void RoomContentConfig::Describe(TypeBuilder& type) {
    FIELDS(type, RoomContentConfig, backSpriteNormal, backSpriteMess, _items);
}

// The flag is set along with the value, so a position of zero still counts as chosen.
void RoomContentConfig::RoomItemArtInfo::SetSmartButtonPosition(Vector2 position) {
    smartPosition = position;
    useSmartButtonPosition = true;
}

void RoomContentConfig::RoomItemArtInfo::SetConfirmOffset(Vector2 offset) {
    _confirmOffset = offset;
    _useConfirmOffset = true;
}

void RoomContentConfig::RoomItemArtInfo::ResetSmartPosition() {
    smartPosition = _confirmOffset = {};
    useSmartButtonPosition = _useConfirmOffset = false;
}

// Numbers follow the order of the list: the third item gets 2, whatever it had before. After a
// move, other places that use the old number, such as _conditionItemBuildedIndex, are not
// rewritten.
void RoomContentConfig::AutoUpdateUniqueIndices() {
    auto number = [](const ArtVariants& variants) {
        for (int i = 0; const auto& one : variants) one->index = static_cast<UniqueItemVariantIndex>(i++);
    };
    for (int i = 0; const auto& item : _items) {
        item->SetIndex(static_cast<UniqueItemIndex>(i++));
        number(item->Variants());
        number(item->VariantOverrides());
    }
}

void RoomContentConfig::PrintOverridesCount() const {
    auto isOverridden = [](const auto& item) {
        // UseOverrides() must come first, since front() on an empty list is undefined. An item
        // counts if its first override has a sprite; later ones are not looked at.
        return item->UseOverrides() && item->VariantOverrides().front()->sprite;
    };
    Log::Info("Оверрайды: {}", std::ranges::count_if(_items, isOverridden));
}

void RoomContentConfig::ResetSmartPositions() {
    for (const auto& item : _items) item->ResetSmartPosition();
}

} // namespace Quillmere
