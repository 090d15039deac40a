/*
 * Declares the one sound manager and the state behind a sound's volume. Callers reach it through
 * Instance, or through the static helpers, which do nothing while there is none. A playing sound
 * sits in one of two lists with its settings and its source. The volume factors kept here are
 * multiplied anew each frame, so a switch or a lowering also reaches what already plays.
 */
#pragma once

#include "core/sound/ClipType.h"
#include "engine/animation/Tween.h"
#include "engine/platform/AudioSource.h"
#include "engine/platform/Random.h"

namespace Quillmere {

struct SoundConfig;
struct SoundInfo;

// Plays every sound: effects, loops, and one track of music at a time. It outlives scenes.
class SoundManager : public Component {
public:
    float musicUiVol = 1; // by which screens lower the music

    static Ref<SoundManager> Instance() { return Part<Known>().instance; }
    static bool Exists() { return Instance().Present(); }
    // An effect, where there is a manager at all.
    static void PlayEffect(ClipType clip, float tone = 1, float playDelay = 0);
    static void SetLoop(ClipType clip, bool isPlaying);

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void Play(ClipType clip, bool loop, float playDelay, float customTone);
    void Play(ClipType clip, bool loop);
    void Play(ClipType clip, float customTone) { Play(clip, false, 0, customTone); }
    void Stop(ClipType clip);
    void Stop(SoundType type);
    void StopMusic();
    void StopSoundTrack() { StopMusic(); }
    void StopAllSounds();

    void PlaySoundTrack(bool forcePlayStandart, bool forcePlayRenovation);
    void PlayStandartMusic();
    void PlayGameMusic();
    bool TryPlayMiniLocationMusic();
    void ChangeMusicVolume(float newValue, float timeChange); // lowers the music while something else sounds
    void TestAddVolumeToMusic() { ChangeMusicVolume(1, 0.5f); }
    void TestLessVolumeToMusic() { ChangeMusicVolume(0.2f, 0.5f); }
    // With a count of 3 the range asked for is 0 to 2; the count must be at least 1.
    int GenerateRandomIndexForMusic(int count) { return Random::Int(0, count - 1); }

    void SetGlobalMusicVolume(int value); // 0 or 1, and remembered
    void SetGlobalSoundVolume(int value);
    bool IsMusicOn() const { return _musicVol == 1; }
    bool IsSoundEffectsOn() const { return _soundsVol == 1; }
    ClipType ActualMusicClip() const { return _actualMusicClip; }
    // Sounds that are fading out no longer count, as they have left the lists.
    int PlayingCount() const { return static_cast<int>(_oneShots.size() + _loops.size()); }

protected:
    void OnCreate() override;
    void OnFrame() override;

private:
    struct Known {
        Ref<SoundManager> instance;
    };
    struct PlayingSound {
        Shared<SoundInfo> info;
        Ref<AudioSource> source;
        // Real time at which the sound is due, its delay included; Play compares it to spot a
        // double.
        double begins = 0;
    };
    float VolumeOf(const SoundInfo& info, float ducking) const;
    void PlayOneOf(std::initializer_list<ClipType> tracks);
    template <class Matches> void StopWhere(Matches matches);
    static void FadeAway(const Ref<AudioSource>& source, float seconds);

    Shared<SoundConfig> _config;
    // One-shots are cleared away when they end, loops only when they are stopped.
    std::vector<PlayingSound> _oneShots, _loops;
    ClipType _actualMusicClip = ClipType::None;
    // The first two are the switches from the preferences; the third is the ducking that
    // _changeVolumeTween moves.
    float _musicVol = 1, _soundsVol = 1, _customMusicVol = 1;
    Tween _changeVolumeTween;
};

} // namespace Quillmere
