#pragma once

#include <cstdint>
#include <string>
#include <vector>

struct sf_private_tag;

namespace Engine {

// Reads the samples of an OGG or WAV file that lies in memory, piece by piece.
class AudioDecoder {
public:
    explicit AudioDecoder(const std::string& data); // which must outlive it
    ~AudioDecoder();
    AudioDecoder(const AudioDecoder&) = delete;
    AudioDecoder& operator=(const AudioDecoder&) = delete;

    int Channels() const { return _channels; }
    int Rate() const { return _rate; }
    float Seconds() const { return static_cast<float>(_frames) / static_cast<float>(_rate); }

    // The next samples of all channels, side by side; fewer at the end.
    std::vector<std::int16_t> Read(float seconds);
    void Rewind();

private:
    const std::string& _data;
    std::int64_t _at = 0; // in the data
    std::int64_t _frames = 0;
    int _channels = 0, _rate = 1;
    sf_private_tag* _file = nullptr;

    friend struct DecoderAccess;
};

} // namespace Engine
