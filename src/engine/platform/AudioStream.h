#pragma once

#include "engine/data/Record.h"
#include "engine/platform/AudioDecoder.h"

#include <vector>

namespace Engine {

class AudioClip;

// Feeds a source with a long clip, decoded a little ahead of what is heard.
class AudioStream {
public:
    AudioStream(const Shared<AudioClip>& clip, unsigned source, bool loop);
    ~AudioStream(); // once the source has let go of it
    AudioStream(const AudioStream&) = delete;
    AudioStream& operator=(const AudioStream&) = delete;

    void Continue(bool loop); // in every frame

private:
    unsigned FreeBuffer();

    Shared<AudioClip> _clip;
    AudioDecoder _decoder;
    unsigned _source;
    std::vector<unsigned> _buffers;
    bool _isOver = false;
};

} // namespace Engine
