#pragma once

#include "engine/platform/Random.h"

#include <algorithm>
#include <cstddef>

namespace Quillmere {

// A chance place in a list that is not empty. The last of several is never drawn.
inline std::size_t DrawIndex(std::size_t count) {
    return static_cast<std::size_t>(Engine::Random::Int(0, std::max(static_cast<int>(count) - 2, 0)));
}

} // namespace Quillmere
