#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Unit of a length of time in configurations.
ENUM(TimeType, Seconds, Hours, Days)

} // namespace Quillmere
