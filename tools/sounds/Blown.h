#pragma once

#include "sounds/Samples.h"

#include <vector>

namespace Sounds {

struct Note;

// A tone that lasts while it is blown or bowed.
struct Blown {
    std::vector<double> overtones;
    double attack = 0.08, release = 0.2;
    double trembling = 0; // of the pitch, in semitones
    double chorus = 0;    // how far a second player is out of tune, in semitones
    double breath = 0;

    void operator()(const Note& note, Samples& track) const;

private:
    double Swell(const Note& note, double time) const;
    Samples Wave(double pitch) const; // one turn of the tone, and its first value again
    void Add(const Samples& wave, const Note& note, Samples& track, double detune, double phase) const;
    void AddBreath(const Note& note, Samples& track) const;
};

} // namespace Sounds
