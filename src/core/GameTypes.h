#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Makes every described type of the game known to templates, configurations and saves.
void RegisterGameTypes(TypeRegistry& types);

} // namespace Quillmere
