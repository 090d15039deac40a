/*
 * Keeps a sound's file in memory as it was read and decodes it for the sound device only when a
 * buffer is first asked for. The loader already opens a decoder to learn the length, so a file
 * that cannot be decoded fails there and not at the first playing.
 */
#include "engine/platform/AudioClip.h"

#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/data/Resources.h"
#include "engine/platform/AudioDecoder.h"
#include "engine/platform/AudioDevice.h"

#include <AL/al.h>

namespace Engine {

AudioClip::~AudioClip() {
    if (_buffer && AudioDevice::IsOpen()) alDeleteBuffers(1, &_buffer);
}

void AudioClip::AddLoader() {
    Resources::AddLoader<AudioClip>([](const std::string& path) {
        std::string file = Files::Find(path, {".ogg", ".wav"});
        if (file.empty()) throw DataError("there is no such sound");
        auto clip = MakeShared<AudioClip>();
        clip->_data = Files::Read(file);
        clip->_seconds = AudioDecoder(clip->_data).Seconds();
        return clip;
    });
}

// The buffer is made once and shared by later callers. Without a device nothing is stored and 0
// comes back, so a later call can still make it.
unsigned AudioClip::Buffer() const {
    if (_buffer || !AudioDevice::IsOpen()) return _buffer;
    AudioDecoder decoder(_data);
    auto samples = decoder.Read(_seconds);
    alGenBuffers(1, &_buffer);
    alBufferData(_buffer, decoder.Channels() == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples.data(),
                 static_cast<ALsizei>(samples.size() * sizeof(std::int16_t)), decoder.Rate());
    return _buffer;
}

} // namespace Engine
