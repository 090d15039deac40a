/*
 * Holds the buying price for each chest type and finds the entry of a type by a search through the
 * list.
 */
#pragma once

#include "core/data/RewardItemInfo.h"
#include "engine/data/Fields.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// The rules of each size of chest.
class ChestsSettings : public Record {
public:
    class ChestItemSettings : public Record {
    public:
        static void Describe(TypeBuilder& type) { FIELDS(type, ChestItemSettings, _chestType, _buyPrice); }
        // The enum needs its full name here, because the method of the same name hides it inside
        // the class.
        Quillmere::ChestType ChestType() const { return _chestType; }
        Shared<RewardItemInfo> BuyPrice() const { return _buyPrice; }

    private:
        Quillmere::ChestType _chestType{};
        // The price is 1000 Money unless the described data replaces it.
        Shared<RewardItemInfo> _buyPrice = MakeShared<RewardItemInfo>(RewardTypeEnum::Money, 1000);
    };

    static void Describe(TypeBuilder& type) { FIELDS(type, ChestsSettings, _chestItemSettings); }
    // The first match wins. A type without an entry gives an empty result, so check it before
    // reading a price.
    Shared<ChestItemSettings> GetChestSettings(ChestType type) const {
        for (const auto& one : _chestItemSettings)
            if (one->ChestType() == type) return one;
        return {};
    }

private:
    Array<Shared<ChestItemSettings>> _chestItemSettings;
};

} // namespace Quillmere
