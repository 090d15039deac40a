#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// The catalogue of products.
class PurchaseConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
