/*
 * Keeps a source supplied with short decoded pieces of a long clip. The constructor queues the
 * first piece and starts the source; after that each call of Continue adds at most one, taking
 * back a buffer that was heard or making a new one until the limit is reached. Once the samples
 * run out or the source will not play, further calls do nothing.
 */
#include "engine/platform/AudioStream.h"

#include "engine/platform/AudioClip.h"
#include "engine/platform/AudioDevice.h"

#include <AL/al.h>

namespace Engine {

// A frame that takes seconds, such as one that loads a scene, is bridged.
static constexpr float Step = 0.5f;
// Twelve pieces of half a second give up to 6 seconds in advance at normal pitch, reached after
// about twelve calls.
static constexpr std::size_t StepsAhead = 12;

AudioStream::AudioStream(const Shared<AudioClip>& clip, unsigned source, bool loop)
    : _clip(clip), _decoder(clip->Data()), _source(source) {
    alSourcei(_source, AL_LOOPING, AL_FALSE); // which would repeat what is queued
    Continue(loop);
}

AudioStream::~AudioStream() {
    if (AudioDevice::IsOpen()) alDeleteBuffers(static_cast<ALsizei>(_buffers.size()), _buffers.data());
}

// Gives 0 when the queue is full and nothing has been heard yet. A reused buffer is already listed
// in _buffers, so only new ones are added for the destructor to delete.
unsigned AudioStream::FreeBuffer() {
    ALint heard = 0;
    alGetSourcei(_source, AL_BUFFERS_PROCESSED, &heard);
    unsigned buffer = 0;
    if (heard > 0) {
        alSourceUnqueueBuffers(_source, 1, &buffer);
    } else if (_buffers.size() < StepsAhead) {
        alGenBuffers(1, &buffer);
        _buffers.push_back(buffer);
    }
    return buffer;
}

void AudioStream::Continue(bool loop) {
    if (_isOver) return;
    unsigned buffer = FreeBuffer();
    if (!buffer) return;
    auto samples = _decoder.Read(Step);
    // An empty read means the end was reached, so a loop goes back and reads again. If that is
    // empty too, the clip has no samples and the stream ends.
    if (samples.empty() && loop) {
        _decoder.Rewind();
        samples = _decoder.Read(Step);
    }
    _isOver = samples.empty();
    if (_isOver) return;
    alBufferData(buffer, _decoder.Channels() == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples.data(),
                 static_cast<ALsizei>(samples.size() * sizeof(std::int16_t)), _decoder.Rate());
    alSourceQueueBuffers(_source, 1, &buffer);
    ALint state = 0;
    alGetSourcei(_source, AL_SOURCE_STATE, &state);
    // A source stops by itself when its queue runs dry in a long frame, so it is started again now
    // that it has a new piece.
    if (state == AL_PLAYING) return;
    alSourcePlay(_source);
    alGetSourcei(_source, AL_SOURCE_STATE, &state);
    _isOver = state != AL_PLAYING; // the sound server has ended
}

} // namespace Engine
