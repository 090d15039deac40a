#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Prices and contents of chests.
class ChestsConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
