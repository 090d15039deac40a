#include "engine/platform/AudioClip.h"

#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/data/Resources.h"
#include "engine/platform/AudioDecoder.h"
#include "engine/platform/AudioDevice.h"

#include <AL/al.h>

#include <utility>

namespace Engine {

static constexpr float LongSeconds = 10;

AudioClip::~AudioClip() {
    if (_buffer && AudioDevice::IsOpen()) alDeleteBuffers(1, &_buffer);
}

void AudioClip::AddLoader() {
    Resources::AddLoader<AudioClip>([](const std::string& path) {
        std::string file = Files::Find(path, {".ogg", ".wav"});
        if (file.empty()) throw DataError("there is no such sound");
        std::string data = Files::Read(file);
        AudioDecoder decoder(data);
        auto clip = MakeShared<AudioClip>();
        clip->_channels = decoder.Channels();
        clip->_rate = decoder.Rate();
        clip->_seconds = decoder.Seconds();
        if (clip->_seconds > LongSeconds)
            clip->_data = std::move(data);
        else
            clip->_samples = decoder.Read(clip->_seconds);
        return clip;
    });
}

unsigned AudioClip::Buffer() const {
    if (_buffer || !AudioDevice::IsOpen()) return _buffer;
    alGenBuffers(1, &_buffer);
    alBufferData(_buffer, _channels == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, _samples.data(),
                 static_cast<ALsizei>(_samples.size() * sizeof(std::int16_t)), _rate);
    return _buffer;
}

} // namespace Engine
