#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// A group of story tasks.
struct StoryLevel : Record {
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
