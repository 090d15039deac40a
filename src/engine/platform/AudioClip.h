#pragma once

#include "engine/data/Record.h"

#include <cstdint>
#include <vector>

namespace Engine {

// A sound, decoded whole.
class AudioClip : public Record {
public:
    ~AudioClip() override;
    static void AddLoader(); // "sounds/coin" is an OGG or WAV file

    float Seconds() const { return _seconds; }
    unsigned Buffer() const; // on the sound device; 0 when there is none

private:
    std::vector<std::int16_t> _samples;
    int _channels = 1, _rate = 44100;
    float _seconds = 0;
    mutable unsigned _buffer = 0;
};

} // namespace Engine
