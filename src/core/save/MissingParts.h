#pragma once

#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Whoever uses the save relies on its parts, but a file may lack some. Each that a new record has is made
// anew, and lists lose their absent records.
void AddMissingParts(const Engine::TypeInfo& type, Engine::Record& record);

} // namespace Quillmere
