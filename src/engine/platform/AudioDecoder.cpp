/*
 * Decodes a sound that lies in memory by giving libsndfile callbacks that act on a string and a
 * position in it. The constructor opens the sound and checks its shape, then each read goes on
 * from where the last one ended until a rewind. Data and decoder are borrowed by those callbacks,
 * so neither may move while the file is open.
 */
#include "engine/platform/AudioDecoder.h"

#include "engine/data/DataError.h"

#include <sndfile.h>

#include <algorithm>
#include <cstring>

namespace Engine {

// Lets the library read from memory.
struct DecoderAccess {
    static AudioDecoder& Of(void* self) { return *static_cast<AudioDecoder*>(self); }
    static sf_count_t Length(void* self) { return static_cast<sf_count_t>(Of(self)._data.size()); }
    static sf_count_t Tell(void* self) { return Of(self)._at; }
    static sf_count_t Seek(sf_count_t offset, int from, void* self) {
        sf_count_t base = from == SEEK_CUR ? Of(self)._at : from == SEEK_END ? Length(self) : 0;
        // Clamping keeps the position within the data, so the count worked out in Read below
        // cannot become negative.
        return Of(self)._at = std::clamp<sf_count_t>(base + offset, 0, Length(self));
    }
    static sf_count_t Read(void* target, sf_count_t count, void* self) {
        count = std::min(count, Length(self) - Of(self)._at);
        std::memcpy(target, Of(self)._data.data() + Of(self)._at, static_cast<std::size_t>(count));
        Of(self)._at += count;
        return count;
    }
};

AudioDecoder::AudioDecoder(const std::string& data) : _data(data) {
    SF_VIRTUAL_IO io{DecoderAccess::Length, DecoderAccess::Seek, DecoderAccess::Read, nullptr,
                     DecoderAccess::Tell};
    SF_INFO info{};
    _file = sf_open_virtual(&io, SFM_READ, &info, this);
    // Counted in frames, one sample for each channel: 28,800,000 of them, which is ten minutes at
    // 48,000 a second and twenty at 24,000.
    constexpr sf_count_t longest = 48'000 * 600;
    if (!_file || info.channels < 1 || info.channels > 2 || info.frames > longest) {
        sf_close(_file);
        throw DataError("not a sound of one or two channels");
    }
    _channels = info.channels;
    _rate = info.samplerate;
    _frames = info.frames;
}

AudioDecoder::~AudioDecoder() { sf_close(_file); }

std::vector<std::int16_t> AudioDecoder::Read(float seconds) {
    // The extra frame makes up for the fraction that the cast drops: half a second at 44,100 asks
    // for 22,051 frames, in stereo 44,102 samples.
    auto frames = static_cast<sf_count_t>(seconds * static_cast<float>(_rate)) + 1;
    std::vector<std::int16_t> samples(static_cast<std::size_t>(frames * _channels));
    frames = sf_readf_short(_file, samples.data(), frames);
    samples.resize(static_cast<std::size_t>(frames * _channels));
    return samples;
}

void AudioDecoder::Rewind() { sf_seek(_file, 0, SEEK_SET); }

} // namespace Engine
