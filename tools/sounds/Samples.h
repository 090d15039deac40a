#pragma once

#include <cmath>
#include <cstddef>
#include <vector>

namespace Sounds {

using Samples = std::vector<float>; // of one channel

constexpr int Rate = 32'000; // per second

inline std::size_t At(double seconds) { return static_cast<std::size_t>(seconds * Rate); }

// Of a note in semitones above middle C.
inline double Frequency(double note) { return 261.626 * std::exp2(note / 12); }

} // namespace Sounds
