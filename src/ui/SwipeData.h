#pragma once

#include "engine/data/Enum.h"
#include "engine/data/Geometry.h"

namespace Quillmere {

ENUM(SwipeDirection, Up, Down, Left, Right)

// In pixels from the lower left corner of the screen.
struct SwipeData {
    Engine::Vector2 StartPosition, EndPosition;
    SwipeDirection Direction{};
};

} // namespace Quillmere
