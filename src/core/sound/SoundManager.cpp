/*
 * Gives a sound its own audio source, keeps it in one of two lists, and once a frame sets the
 * volume of those listed. Effects, loops and music all go through the four-argument Play, where
 * new music pushes out the old. Stopping takes an entry out of its list at once and leaves the
 * source to a short fade that ends by destroying it. The choice of tracks for the screens is built
 * on these calls.
 */
#include "core/sound/SoundManager.h"

#include "core/sound/SoundConfig.h"
#include "engine/async/Clock.h"
#include "engine/data/Log.h"
#include "engine/data/Resources.h"
#include "engine/platform/Preferences.h"
#include "story/MainStory.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"

#include <algorithm>

namespace Quillmere {

void SoundManager::PlayEffect(ClipType clip, float tone, float playDelay) {
    if (auto manager = Instance()) manager->Play(clip, false, playDelay, tone);
}

void SoundManager::SetLoop(ClipType clip, bool isPlaying) {
    if (auto sound = Instance()) isPlaying ? sound->Play(clip, true) : sound->Stop(clip);
}

void SoundManager::OnCreate() {
    // When a manager is already known, the newcomer destroys its own host and leaves the instance
    // and its running sounds as they were.
    if (Exists()) return Host().Destroy();
    Part<Known>().instance = this;
    Host().KeepOnSceneChange();
    _config = Resources::Load<SoundConfig>("configs/SoundConfig");
    _musicVol = Preferences::Int("music_used", 1) == 1 ? 1 : 0;
    _soundsVol = Preferences::Int("sound_used", 1) == 1 ? 1 : 0;
}

float SoundManager::VolumeOf(const SoundInfo& info, float ducking) const {
    return info.clipVolume * (info.type == SoundType::Music ? _musicVol * musicUiVol * ducking : _soundsVol);
}

void SoundManager::Play(ClipType clip, bool loop, float playDelay, float customTone) {
    auto info = _config ? _config->GetSoundInfo(clip) : Shared<SoundInfo>();
    if (!info) return Log::Error("[SoundManager] There is no Sound Info with the given id: {}", NameOf(clip));
    if (info->type == SoundType::Music) {
        if (_actualMusicClip == clip) return;
        // StopMusic sets _actualMusicClip to None, so the new clip can be noted only after it.
        StopMusic();
        _actualMusicClip = clip;
    }
    // Letters that fly off together, or a button whose screen sounds too: twice at once would only be louder.
    double begins = Clock::RealTime() + playDelay;
    auto isSame = [&](const PlayingSound& one) {
        return one.info == info && one.begins == begins && one.source && one.source->pitch == customTone;
    };
    if (!loop && std::ranges::any_of(_oneShots, isSame)) return;
    auto source = Object::New("sound_" + NameOf(clip), &Host())->Add<AudioSource>();
    source->clip = info->audioClip;
    source->loop = loop;
    // Ducking counts as 1 only until the next OnFrame, which puts in _customMusicVol.
    source->volume = VolumeOf(*info, 1);
    source->pitch = customTone;
    source->Play(playDelay);
    (loop ? _loops : _oneShots).push_back({info, source, begins});
}

void SoundManager::Play(ClipType clip, bool loop) {
    auto info = _config ? _config->GetSoundInfo(clip) : Shared<SoundInfo>();
    bool isMusic = info && info->type == SoundType::Music;
    if (isMusic && std::ranges::any_of(_loops, [&](auto& one) { return one.info == info; })) return;
    if (info && !isMusic) Log::Info("Is not Musik");
    Play(clip, loop, 0, 1);
}

// Entries leave the lists at once while their sources still fade. Were they kept, OnFrame would
// write the full volume over the fade.
template <class Matches> void SoundManager::StopWhere(Matches matches) {
    for (auto* list : {&_oneShots, &_loops})
        std::erase_if(*list, [&](PlayingSound& one) {
            if (!matches(*one.info)) return false;
            // What is cut off at once clicks.
            if (one.source) FadeAway(one.source, one.info->type == SoundType::Music ? 0.4f : 0.08f);
            return true;
        });
}

void SoundManager::FadeAway(const Ref<AudioSource>& source, float seconds) {
    constexpr float silence = 0.05f; // or what the mixer still has of it is cut off, which clicks as well
    Tween::Value(&*source, source->volume, 0, seconds, [source](float volume) {
        source->volume = volume;
    }).Real();
    // An effect faded over 0.08 s is destroyed after 0.13 s, music faded over 0.4 s after 0.45 s.
    Tween::Wait(&*source, seconds + silence).Real().OnEnd(Action::Free([source] {
        source->Host().Destroy();
    }));
}

void SoundManager::Stop(ClipType clip) {
    if (clip == _actualMusicClip) _actualMusicClip = ClipType::None;
    StopWhere([=](const SoundInfo& info) { return info.clipType == clip; });
}

void SoundManager::Stop(SoundType type) {
    StopWhere([=](const SoundInfo& info) { return info.type == type; });
}

// The clip goes by value, so Stop can reset the field and still match the old track.
void SoundManager::StopMusic() { Stop(_actualMusicClip); }

void SoundManager::StopAllSounds() {
    StopWhere([](const SoundInfo&) { return true; });
    _actualMusicClip = ClipType::None;
}

// A current track that is in the list plays on, so asking again does not restart the music. The
// list needs at least one entry, as a random index picks from it.
void SoundManager::PlayOneOf(std::initializer_list<ClipType> tracks) {
    if (std::ranges::find(tracks, _actualMusicClip) != tracks.end()) return;
    StopMusic();
    Play(tracks.begin()[GenerateRandomIndexForMusic(static_cast<int>(tracks.size()))], true);
}

void SoundManager::PlayStandartMusic() {
    PlayOneOf({ClipType::SoundTrack, ClipType::SoundTrack_2, ClipType::SoundTrack_3});
}

void SoundManager::PlayGameMusic() {
    PlayOneOf({ClipType::InGameTrack, ClipType::LevelTrack_2, ClipType::LevelTrack_3});
}

bool SoundManager::TryPlayMiniLocationMusic() {
    if (!GUIController::IsAwake() || !MainStory::IsAwake() || !MainStory::Instance()->IsActualLocationSub() ||
        !GUIController::Instance()->CurrentScreen().As<IStory>())
        return false;
    Log::Info("Play mini location track, actual = {}", NameOf(_actualMusicClip));
    Play(ClipType::Minilocation_soundtrack, true);
    return true;
}

// Forced renovation comes first, unless the standard is forced as well; then the mini location,
// which even a forced standard does not skip; then the room screen. With both flags set, it is the
// mini location or a standard track.
void SoundManager::PlaySoundTrack(bool forcePlayStandart, bool forcePlayRenovation) {
    if (!forcePlayStandart && forcePlayRenovation) return Play(ClipType::RenovationTrack, true);
    if (TryPlayMiniLocationMusic()) return;
    auto screen = GUIController::IsAwake() ? GUIController::Instance()->CurrentScreen() : Ref<GUIScreen>();
    if (!forcePlayStandart && screen && screen->IsOneOf({"RoomScreen"}))
        return Play(ClipType::RenovationTrack, true);
    PlayStandartMusic();
}

// Starts from the value reached so far, so a change halfway makes no jump. The old tween ends
// first, or both would write the same field.
void SoundManager::ChangeMusicVolume(float newValue, float timeChange) {
    _changeVolumeTween.Kill();
    _changeVolumeTween = Tween::Value(this, _customMusicVol, newValue, timeChange,
                                      [this](float value) { _customMusicVol = value; });
}

void SoundManager::SetGlobalMusicVolume(int value) {
    _musicVol = static_cast<float>(value);
    Preferences::Set("music_used", value);
}

void SoundManager::SetGlobalSoundVolume(int value) {
    _soundsVol = static_cast<float>(value);
    Preferences::Set("sound_used", value);
}

// Ended one-shots go first, together with their objects; loops stay until they are stopped.
void SoundManager::OnFrame() {
    std::erase_if(_oneShots, [](PlayingSound& one) {
        if (one.source && one.source->IsPlaying()) return false;
        if (one.source) one.source->Host().Destroy();
        return true;
    });
    for (auto* list : {&_oneShots, &_loops})
        for (PlayingSound& one : *list)
            if (one.source) one.source->volume = VolumeOf(*one.info, _customMusicVol);
}

} // namespace Quillmere
