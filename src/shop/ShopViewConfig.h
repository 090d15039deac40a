#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Layout of the shop.
class ShopViewConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
