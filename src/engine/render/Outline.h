#pragma once

#include "engine/data/Geometry.h"

#include <span>
#include <vector>

namespace Engine {

// A counter-clockwise outline that ends where it begins, with its edges that much further out.
std::vector<Vector2> Widened(std::span<const Vector2> outline, float by);

} // namespace Engine
