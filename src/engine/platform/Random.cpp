/*
 * Shapes raw draws from one shared generator into ranges, so the same seed and the same calls give
 * the same results.
 */
#include "engine/platform/Random.h"

#include "engine/base/App.h"

namespace Engine {

void Random::Seed(std::uint64_t seed) { Part<Random>()._source.seed(seed); }

// The library's distributions differ between systems; these do not.
int Random::Int(int from, int to) {
    if (to <= from) return from;
    // Both ends count: 1 to 6 gives a range of 6, and a draw of 20 gives 3. Computing in 64 bits
    // keeps even the full int range from overflowing.
    auto range = static_cast<std::uint64_t>(static_cast<std::int64_t>(to) - from + 1);
    return static_cast<int>(from + static_cast<std::int64_t>(Part<Random>()._source() % range));
}

float Random::Float(float from, float to) {
    // Of a 64-bit draw 24 bits remain, which a float holds exactly, so the part stays below 1.
    float part = static_cast<float>(Part<Random>()._source() >> 40) / static_cast<float>(1 << 24);
    return from + (to - from) * part;
}

} // namespace Engine
