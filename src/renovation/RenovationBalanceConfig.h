#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

struct HouseBalance : Record {
    static void Describe(TypeBuilder&) {}
};

// Prices of what is built in each house.
struct RenovationBalanceConfig : Record {
    std::vector<Shared<HouseBalance>> _houseBalances;
    static void Describe(TypeBuilder& type) { FIELDS(type, RenovationBalanceConfig, _houseBalances); }
    Shared<HouseBalance> GetHouseBalance(int houseIndex) const {
        bool known = houseIndex >= 0 && houseIndex < static_cast<int>(_houseBalances.size());
        return known ? _houseBalances[static_cast<std::size_t>(houseIndex)] : Shared<HouseBalance>();
    }
};

} // namespace Quillmere
