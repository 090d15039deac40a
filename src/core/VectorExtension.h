#pragma once

#include "engine/data/Geometry.h"

namespace Quillmere {

struct VectorExtension {
    static Engine::Vector2 SetX(Engine::Vector2 v, float x) { return {x, v.y}; } // a copy at another x
};

} // namespace Quillmere
