#pragma once

#include "engine/data/DateTime.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// A clock that ran ahead leaves dates that would lock things for as long. Each date of the save from that one
// on, as a number or as its text, goes back by so many seconds.
void MoveDatesBack(const Engine::TypeInfo& type, void* record, const Engine::DateTime& since, double seconds);

} // namespace Quillmere
