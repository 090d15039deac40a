#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

struct JsonPrice : Record {
    std::string name;
    int price = 0;
    static void Describe(TypeBuilder& type) { FIELDS(type, JsonPrice, name, price); }
};

// Prices of things by their names. Nothing reads them yet.
struct JsonItemPrice : Record {
    std::vector<Shared<JsonPrice>> itemsPrice;
    static void Describe(TypeBuilder& type) { FIELDS(type, JsonItemPrice, itemsPrice); }
};

} // namespace Quillmere
