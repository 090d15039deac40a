#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// What people of the story say to each other, and what the player may answer.
struct DialogGraph : Record {
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
