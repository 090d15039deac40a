#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// The goals of a chapter.
struct ChapterEventsConfig : Record {
    static void Describe(TypeBuilder& type) { type.Base<Record>(); }
};

} // namespace Quillmere
