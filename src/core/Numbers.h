#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <limits>

namespace Quillmere {

// Balances and counters stay at the end of their range instead of turning over; a damaged save can hold any.
inline int Saturated(std::int64_t value) {
    return static_cast<int>(
        std::clamp<std::int64_t>(value, std::numeric_limits<int>::min(), std::numeric_limits<int>::max()));
}

inline void Increase(int& counter, std::int64_t by = 1) { counter = Saturated(counter + by); }

// To the nearest whole number; halves go to the even one.
inline int RoundToEven(double value) { return Saturated(std::llrint(std::clamp(value, -1e18, 1e18))); }

} // namespace Quillmere
