#pragma once

#include "engine/data/Record.h"

#include <string>

namespace Engine {

// A sound, decoded when it is first played; a long one, such as music, while it plays.
class AudioClip : public Record {
public:
    ~AudioClip() override;
    static void AddLoader(); // "sounds/coin" is an OGG or WAV file

    float Seconds() const { return _seconds; }
    bool IsLong() const { return _seconds > 10; }
    const std::string& Data() const { return _data; } // as it lies in its file
    unsigned Buffer() const;                          // a short one on the sound device; 0 when there is none

private:
    std::string _data;
    float _seconds = 0;
    mutable unsigned _buffer = 0;
};

} // namespace Engine
