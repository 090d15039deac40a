/*
 * Makes an echo one stereo sample at a time. Short delay lines first smear the input, then eight
 * longer ones feed each other and fade. The state lives in the lines, so samples must come in
 * order, and each sound needs a room of its own.
 */
#include "sounds/Room.h"

#include <utility>

namespace Sounds {

Room::Room(double seconds) {
    // Lengths without a common measure, so that no tone rings.
    constexpr std::array<std::size_t, 8> echoes = {1031, 1153, 1301, 1427, 1559, 1697, 1847, 2003};
    constexpr std::array<std::size_t, 3> spreads = {131, 211, 331};
    // Each pass keeps just enough that the sound falls to a thousandth in the given seconds. For
    // 2.2 s the line of 1031 samples keeps about 0.90 and that of 2003 about 0.82, so long and
    // short lines fade together.
    for (std::size_t i = 0; i < echoes.size(); ++i) {
        _echoes[i].samples.resize(echoes[i]);
        _echoes[i].kept =
            static_cast<float>(std::pow(10, -3 * static_cast<double>(echoes[i]) / (Rate * seconds)));
    }
    // The right side's lines are 17 samples longer, so the two sides do not smear alike.
    for (std::size_t side = 0; side < 2; ++side)
        for (std::size_t i = 0; i < spreads.size(); ++i)
            _spreads[side][i].samples.resize(spreads[i] + 17 * side);
}

std::array<float, 2> Room::operator()(float left, float right) {
    std::array<float, 2> in = {left, right}, out{};
    // Smeared first, without colour.
    for (std::size_t side = 0; side < 2; ++side)
        for (Line& line : _spreads[side]) {
            // Now must come before Put, which overwrites the oldest sample and moves on. Using 0.6
            // both ways, with opposite signs, lets all frequencies through equally strong.
            float late = line.Now(), kept = in[side] + 0.6f * late;
            line.Put(kept);
            in[side] = late - 0.6f * kept;
        }

    std::array<float, 8> back{};
    // All eight must be summed before any is fed. Taking away a quarter of the sum keeps the
    // power: a lone 1 comes back as 0.75 in its own line and -0.25 in seven others, and the
    // squares add up to 1.
    float sum = 0;
    for (std::size_t i = 0; i < back.size(); ++i) {
        Line& line = _echoes[i];
        // High tones are lost a little on each pass, so they fade sooner than deep ones.
        line.dull += (line.Now() - line.dull) * 0.55f;
        back[i] = line.dull * line.kept;
        sum += back[i];
        out[i % 2] += i % 4 < 2 ? line.dull : -line.dull;
    }
    // Each wall throws the sound at all others.
    for (std::size_t i = 0; i < back.size(); ++i) _echoes[i].Put(back[i] - sum / 4 + in[i % 2]);
    return {out[0] * 0.35f, out[1] * 0.35f};
}

} // namespace Sounds
