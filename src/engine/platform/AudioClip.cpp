#include "engine/platform/AudioClip.h"

#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/data/Resources.h"
#include "engine/platform/AudioDevice.h"

#include <AL/al.h>
#include <sndfile.h>

#include <algorithm>
#include <cstring>

namespace Engine {

namespace {

// Lets the decoder read from memory.
struct Memory {
    const std::string& data;
    sf_count_t at = 0;

    static Memory& Of(void* self) { return *static_cast<Memory*>(self); }
    static sf_count_t Length(void* self) { return static_cast<sf_count_t>(Of(self).data.size()); }
    static sf_count_t Tell(void* self) { return Of(self).at; }
    static sf_count_t Seek(sf_count_t offset, int from, void* self) {
        sf_count_t base = from == SEEK_CUR ? Of(self).at : from == SEEK_END ? Length(self) : 0;
        return Of(self).at = std::clamp<sf_count_t>(base + offset, 0, Length(self));
    }
    static sf_count_t Read(void* target, sf_count_t count, void* self) {
        count = std::min(count, Length(self) - Of(self).at);
        std::memcpy(target, Of(self).data.data() + Of(self).at, static_cast<std::size_t>(count));
        Of(self).at += count;
        return count;
    }
};

} // namespace

AudioClip::~AudioClip() {
    if (_buffer && AudioDevice::IsOpen()) alDeleteBuffers(1, &_buffer);
}

void AudioClip::AddLoader() {
    Resources::AddLoader<AudioClip>([](const std::string& path) {
        std::string file = Files::Find(path, {".ogg", ".wav"});
        if (file.empty()) throw DataError("there is no such sound");
        std::string data = Files::Read(file);
        Memory memory{data};
        SF_VIRTUAL_IO io{Memory::Length, Memory::Seek, Memory::Read, nullptr, Memory::Tell};
        SF_INFO info{};
        SNDFILE* sound = sf_open_virtual(&io, SFM_READ, &info, &memory);
        constexpr sf_count_t longest = 48'000 * 600;
        if (!sound || info.channels < 1 || info.channels > 2 || info.frames > longest) {
            sf_close(sound);
            throw DataError(file + ": not a sound of one or two channels");
        }
        auto clip = MakeShared<AudioClip>();
        clip->_channels = info.channels;
        clip->_rate = info.samplerate;
        clip->_samples.resize(static_cast<std::size_t>(info.frames * info.channels));
        sf_count_t read = sf_readf_short(sound, clip->_samples.data(), info.frames);
        sf_close(sound);
        clip->_samples.resize(static_cast<std::size_t>(read * info.channels));
        clip->_seconds = static_cast<float>(read) / static_cast<float>(info.samplerate);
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
