#pragma once

#include <string>
#include <vector>

namespace Sounds {

// "Eb", "F#5": semitones above middle C; without an octave, above C.
int ReadPitch(const std::string& name);

// "Am7", "F/C": what sounds together in a bar.
class Chord {
public:
    explicit Chord(const std::string& name);

    int Bass(int lowest) const { return Above(_bass, lowest); }
    // Its notes counted from 1 upwards, the first one being the lowest that is not below "lowest".
    int Tone(int number, int lowest) const;
    int Size() const { return static_cast<int>(_tones.size()); }

private:
    static int Above(int pitch, int lowest) { return lowest + ((pitch - lowest) % 12 + 12) % 12; }

    std::vector<int> _tones;
    int _bass = 0;
};

} // namespace Sounds
