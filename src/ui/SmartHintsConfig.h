#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Hints that show when the player rests.
class SmartHintsConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
