#pragma once

#include "sounds/Samples.h"

#include <vector>

namespace Sounds {

struct Note;

// One of the tones that a note is made of.
struct Overtone {
    double ratio, volume, fade; // the fade in seconds
};

// A plucked string or a struck bar: overtones that fade, the higher the sooner.
struct Struck {
    std::vector<Overtone> overtones; // of middle C
    double attack = 0.003;           // how soft the finger is
    double damper = 0.5;             // seconds that it sounds on after its end

    void operator()(const Note& note, Samples& track) const;

    // Overtones of a string that is plucked at a part of its length.
    static std::vector<Overtone> String(int count, double dark, double place, double fade,
                                        double stretch = 0);
};

} // namespace Sounds
