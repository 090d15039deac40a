#pragma once

#include "sounds/Samples.h"

#include <array>

namespace Sounds {

// A quiet wooden hall: what it gives back of a sound, in two channels.
class Room {
public:
    explicit Room(double seconds); // until the echo is gone

    std::array<float, 2> operator()(float left, float right);

private:
    // Gives back each sample some time later.
    struct Line {
        Samples samples;
        std::size_t at = 0;
        float kept = 0, dull = 0;

        float Now() const { return samples[at]; }
        void Put(float value) {
            samples[at] = value;
            if (++at == samples.size()) at = 0;
        }
    };

    std::array<Line, 8> _echoes;
    std::array<std::array<Line, 3>, 2> _spreads;
};

} // namespace Sounds
