#pragma once

#include "engine/data/Record.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Engine {

// A sound. A long one, such as music, is decoded while it plays.
class AudioClip : public Record {
public:
    ~AudioClip() override;
    static void AddLoader(); // "sounds/coin" is an OGG or WAV file

    float Seconds() const { return _seconds; }
    bool IsLong() const { return !_data.empty(); }
    const std::string& Data() const { return _data; } // the file of a long one
    unsigned Buffer() const;                          // a short one on the sound device; 0 when there is none

private:
    std::string _data;
    std::vector<std::int16_t> _samples;
    int _channels = 1, _rate = 44100;
    float _seconds = 0;
    mutable unsigned _buffer = 0;
};

} // namespace Engine
