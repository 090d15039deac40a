/*
 * Names the fields of the rules for each size and finds those of one size by walking the list.
 */
#include "economy/chests/ChestsSettings.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void ChestsSettings::ChestItemSettings::Describe(TypeBuilder& type) {
    FIELDS(type, ChestItemSettings, _chestType, _freeOpen, _chestsTime, _unlockPrice, _buyPrice);
}
void ChestsSettings::Describe(TypeBuilder& type) {
    FIELDS(type, ChestsSettings, _chestItemSettings, _chestsShopSettings);
}

// Test the result: a size missing in the data gives an empty Shared.
Shared<ChestsSettings::ChestItemSettings> ChestsSettings::GetChestSettings(ChestType type) const {
    for (const auto& settings : _chestItemSettings)
        if (settings->ChestType() == type) return settings;
    return {};
}

} // namespace Quillmere
