/*
 * Plays a clip through an OpenAL source while the clock alone decides when it begins and ends.
 * Play notes the starting time, Begin hands over a short clip as one buffer or a long one to a
 * stream, and OnFrame starts delayed sounds, passes on changed settings and stops what has run
 * out. Without a device the same states are passed through, only nothing is heard.
 */
#include "engine/platform/AudioSource.h"

#include "engine/async/Clock.h"
#include "engine/platform/AudioDevice.h"
#include "engine/platform/AudioStream.h"

#include <AL/al.h>

#include <algorithm>

namespace Engine {

AudioSource::AudioSource() = default;
AudioSource::~AudioSource() = default;

void AudioSource::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("clip", &AudioSource::clip)
        .Field("loop", &AudioSource::loop)
        .Field("volume", &AudioSource::volume)
        .Field("pitch", &AudioSource::pitch);
}

void AudioSource::Play(float delay) {
    Stop();
    if (!clip || !IsRunning()) return; // nothing would end it
    _playing = true;
    _begins = Clock::RealTime() + delay;
    // Without a delay the sound starts at once; otherwise OnFrame begins it in the first frame at
    // or after that time.
    if (delay <= 0) Begin();
}

void AudioSource::Begin() {
    _begun = true;
    if (!AudioDevice::IsOpen()) return;
    if (!_source) alGenSources(1, &_source);
    Tune();
    if (clip->IsLong()) {
        _stream = std::make_unique<AudioStream>(clip, _source, loop);
    } else {
        alSourcei(_source, AL_BUFFER, static_cast<ALint>(clip->Buffer()));
        alSourcei(_source, AL_LOOPING, loop);
        alSourcePlay(_source);
    }
}

void AudioSource::Tune() {
    alSourcef(_source, AL_GAIN, std::max(volume, 0.0f));
    alSourcef(_source, AL_PITCH, std::max(pitch, 0.01f));
}

void AudioSource::Stop() {
    _playing = _begun = false;
    if (!_source || !AudioDevice::IsOpen()) return;
    alSourceStop(_source);
    // The source has to let go of its buffers before the stream is destroyed, as OpenAL refuses to
    // delete buffers that are still attached.
    alSourcei(_source, AL_BUFFER, 0);
    _stream.reset();
}

bool AudioSource::IsPlaying() const {
    if (!_playing || !clip) return false;
    // A clip of 3 seconds at pitch 1.5 ends 2 seconds after its beginning. The lower bound, the
    // same as in Tune, prevents a division by zero.
    return loop || Clock::RealTime() < _begins + clip->Seconds() / std::max(pitch, 0.01f);
}

void AudioSource::OnFrame() {
    if (!_playing) return;
    if (!_begun && Clock::RealTime() >= _begins) Begin();
    if (!IsPlaying()) return Stop();
    if (!_source || !_begun || !AudioDevice::IsOpen()) return;
    Tune();
    if (_stream)
        _stream->Continue(loop);
    else
        alSourcei(_source, AL_LOOPING, loop);
}

void AudioSource::OnDestroy() {
    Stop();
    if (_source && AudioDevice::IsOpen()) alDeleteSources(1, &_source);
}

} // namespace Engine
