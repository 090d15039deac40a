#pragma once

#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Whoever uses a record relies on its parts, but a file may lack some. Each that a new record has is made
// anew, and lists lose their absent records. Numbers at the end of their range, as a damaged file can hold,
// make room to be counted on.
void MendRecord(const Engine::TypeInfo& type, Engine::Record& record);

} // namespace Quillmere
