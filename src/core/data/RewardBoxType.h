#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Look of a reward box.
ENUM(RewardBoxType, Standart, Red, Green, Blue, Chest)
// What opens a box, and what lets its contents fly.
ENUM(TypeOpenBox, AutoOpenBox_TapFly, TapOpenBox_AutoFly, TapOpenBox_TapFly, TapOpenBox)

} // namespace Quillmere
