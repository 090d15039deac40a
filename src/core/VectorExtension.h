#pragma once

#include "engine/data/Geometry.h"

namespace Quillmere {

// A copy at another x.
inline Engine::Vector2 SetX(Engine::Vector2 vector, float x) { return {x, vector.y}; }

} // namespace Quillmere
