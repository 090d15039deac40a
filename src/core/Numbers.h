#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <limits>

namespace Quillmere {

// A balance stays at the end of its range instead of turning over.
inline int Saturated(std::int64_t value) {
    return static_cast<int>(
        std::clamp<std::int64_t>(value, std::numeric_limits<int>::min(), std::numeric_limits<int>::max()));
}

// To the nearest whole number; halves go to the even one.
inline int RoundToEven(double value) { return static_cast<int>(std::nearbyint(value)); }

} // namespace Quillmere
