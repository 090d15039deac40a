#pragma once

#include "sounds/Samples.h"

#include <string>
#include <vector>

namespace Sounds {

// A short sound, put together from notes, glides and air. Times in seconds, pitches from middle C.
class Effect {
public:
    explicit Effect(double seconds, bool loop = false);

    Effect& Play(const std::string& instrument, double start, double pitch, double force = 1);
    Effect& PlayAll(const std::string& instrument, double start, double step,
                    const std::vector<double>& pitches);
    // A tone that slides from one pitch to another.
    Effect& Glide(double start, double length, double from, double to, double volume = 0.5);
    // Air that rushes by; its brightness goes from one value to another, 0 to 1.
    Effect& Air(double start, double length, double from, double to, double volume = 1);
    Effect& Echo(double volume = 0.25);

    // All effects are equally loud; what sounds beyond the end of a loop goes on at its beginning.
    Samples Finish();

private:
    Samples _samples;
    std::size_t _length;
    bool _loop;
};

} // namespace Sounds
