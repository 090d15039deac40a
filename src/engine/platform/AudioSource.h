#pragma once

#include "engine/objects/Object.h"
#include "engine/platform/AudioClip.h"

#include <memory>

namespace Engine {

class AudioStream;

// Plays one clip at a time. Volume, pitch and loop may change while it does. Whether it plays is told
// by the clock, so that flows which wait for a sound run the same without a sound card.
class AudioSource : public Component {
public:
    AudioSource();
    ~AudioSource() override;

    Shared<AudioClip> clip;
    bool loop = false;
    float volume = 1;
    float pitch = 1;

    static void Describe(TypeBuilder& type);

    void Play(float delay = 0);
    void Stop();
    bool IsPlaying() const;

protected:
    void OnFrame() override;
    void OnDisable() override { Stop(); }
    void OnDestroy() override;

private:
    void Begin();
    void Tune(); // volume and pitch

    unsigned _source = 0;
    std::unique_ptr<AudioStream> _stream; // of a long clip
    double _begins = 0;                   // real time
    bool _playing = false, _begun = false;
};

} // namespace Engine
