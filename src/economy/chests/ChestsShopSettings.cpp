/*
 * Names the fields of the shop and answers questions by size through one Find, with an empty
 * result where the size has no entry.
 */
#include "economy/chests/ChestsShopSettings.h"

#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void ShopPosition::Describe(TypeBuilder& type) { FIELDS(type, ShopPosition, _count, _cost, _currencyType); }
void ChestsShopSettings::ChestPositions::Describe(TypeBuilder& type) {
    FIELDS(type, ChestPositions, _chestType, _chestDescriptionKey, _shopPositions);
}
void ChestsShopSettings::Describe(TypeBuilder& type) {
    FIELDS(type, ChestsShopSettings, _chestsPositions, _isUsed);
}

// Null for an unknown size, else a pointer into _chestsPositions that lasts only as long as the
// vector is unchanged.
const ChestsShopSettings::ChestPositions* ChestsShopSettings::Find(ChestType type) const {
    auto found = std::ranges::find(_chestsPositions, type, &ChestPositions::ChestType);
    return found == _chestsPositions.end() ? nullptr : &*found;
}

// Gives a copy that the caller may keep. An empty one makes the shop screen hide all its offer
// buttons.
std::vector<ShopPosition> ChestsShopSettings::GetShopPositions(ChestType type) const {
    auto* found = Find(type);
    return found ? found->ShopPositions() : std::vector<ShopPosition>();
}

std::string ChestsShopSettings::GetChestDescriptionKey(ChestType type) const {
    auto* found = Find(type);
    return found ? found->DescriptionKey() : "";
}

} // namespace Quillmere
