#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

#include <string>

namespace Quillmere {

// Pictures and texts of one size of chest.
struct ChestUIItem : Record {
    static void Describe(TypeBuilder& type);
    Quillmere::ChestType ChestType() const { return _chestType; }
    Shared<Sprite> Icon() const { return _icon; }
    const std::string& ChestNameKey() const { return _chestNameKey; }

private:
    Quillmere::ChestType _chestType{};
    Shared<Sprite> _icon;
    std::string _chestNameKey;
};

struct ChestsUI : Record {
    static void Describe(TypeBuilder& type);
    Shared<ChestUIItem> GetChestUI(ChestType type) const; // the first of that size, or none

private:
    Array<Shared<ChestUIItem>> _chestUIItems;
};

} // namespace Quillmere
