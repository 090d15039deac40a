#pragma once

#include <string>
#include <vector>

namespace Sounds {

// Times in seconds, the pitch in semitones above middle C, the force about 1.
struct Note {
    double start = 0, length = 0, pitch = 0, force = 1;
};

struct Voice {
    std::string name, instrument;
    int lowest = 0;              // from where it counts the notes of a chord
    double volume = 1, side = 0; // from -1, left, to 1, right
    std::vector<Note> notes;
    std::size_t sounding = 0; // how many of the last notes a "-" makes longer
};

// A piece as authored in content/sounds; README.md there tells how it is written.
struct Score {
    double seconds = 0;
    std::vector<Voice> voices;

    static Score Read(const std::string& file);
};

} // namespace Sounds
