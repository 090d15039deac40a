/*
 * Lists what the chest shop sells: for each size a text key and a row of offers, each with a
 * count, a cost and a currency. Callers ask by size and get copies, and IsUsed tells whether
 * chests are sold this way at all.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/ValueType.h"

#include <string>

namespace Quillmere {

// One offer of the chest shop: so many chests for a price.
class ShopPosition {
public:
    static void Describe(TypeBuilder& type);
    int Count() const { return _count; }
    int Cost() const { return _cost; }
    RewardTypeEnum CurrencyType() const { return _currencyType; }

private:
    // The cost is that of the whole offer: 3 chests at 500 cost 500 together.
    int _count = 0, _cost = 0;
    RewardTypeEnum _currencyType{};
};

class ChestsShopSettings {
public:
    class ChestPositions {
    public:
        static void Describe(TypeBuilder& type);
        Quillmere::ChestType ChestType() const { return _chestType; }
        const std::string& DescriptionKey() const { return _chestDescriptionKey; }
        const std::vector<ShopPosition>& ShopPositions() const { return _shopPositions; }

    private:
        Quillmere::ChestType _chestType{};
        std::string _chestDescriptionKey;
        // The order sets the place on the screen, since the first offer goes to the first button.
        std::vector<ShopPosition> _shopPositions;
    };

    static void Describe(TypeBuilder& type);
    bool IsUsed() const { return _isUsed; } // else chests are sold one by one, in their slots
    std::vector<ShopPosition> GetShopPositions(ChestType type) const;
    std::string GetChestDescriptionKey(ChestType type) const;

private:
    const ChestPositions* Find(ChestType type) const;

    std::vector<ChestPositions> _chestsPositions;
    bool _isUsed = false;
};

} // namespace Quillmere
