#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// Live events and when they may start.
struct CoreEventsConfig : Record {
    bool use = false;
    static void Describe(TypeBuilder& type) { FIELDS(type, CoreEventsConfig, use); }
};

} // namespace Quillmere
