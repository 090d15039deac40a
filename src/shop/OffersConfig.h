#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Timed offers and when they show.
class OffersConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
