/*
 * Checks SoundManager inside a running game: which music plays, how volumes change and what the
 * player's switches leave after a restart. A sound that plays is an object in the world named
 * sound_ and its clip, so the tests look up that object to see whether it still lives and how loud
 * its AudioSource is. Tests that count sounds stop them all first, because the game may have
 * started music itself.
 */
#include "core/sound/SoundManager.h"

#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundConfig.h"
#include "engine/LogLines.h"
#include "engine/platform/AudioDevice.h"
#include "ui/ButtonSound.h"

#include <AL/al.h>

using namespace Quillmere;

namespace {

// The order of the members matters: game is built from the folder that AtLevel12 has just put a
// save into, and the manager is asked for once that game stands.
struct SoundTest : ::testing::Test {
    PlayerFolder folder;
    GameRun game{AtLevel12()};
    Ref<SoundManager> sounds = SoundManager::Instance();

    const std::string& AtLevel12() {
        folder.StandAtLevel(17);
        return folder;
    }
    static float Volume(const std::string& clip) {
        return World::FindObject("sound_" + clip)->Get<AudioSource>()->volume;
    }
};

} // namespace

TEST_F(SoundTest, OneTrackOfMusicPlaysAtATime) {
    sounds->StopAllSounds();
    for (int i = 0; i < 2; ++i) sounds->Play(ClipType::SoundTrack_2, true);
    sounds->PlayStandartMusic(); // it is one of them already
    EXPECT_EQ(sounds->ActualMusicClip(), ClipType::SoundTrack_2);
    EXPECT_EQ(sounds->PlayingCount(), 1);
    sounds->Play(ClipType::InGameTrack, true);
    EXPECT_EQ(sounds->PlayingCount(), 1);
    sounds->StopAllSounds();
    sounds->Play(ClipType::InGameTrack, true); // again after silence
    EXPECT_EQ(sounds->PlayingCount(), 1);
    sounds->PlayStandartMusic();
    EXPECT_NE(sounds->ActualMusicClip(), ClipType::InGameTrack);
    // The former track leaves the count at once, while its object lives on for a while.
    EXPECT_EQ(sounds->PlayingCount(), 1);
    EXPECT_TRUE(World::FindObject("sound_InGameTrack")); // it fades
    game.Run(1);
    EXPECT_FALSE(World::FindObject("sound_InGameTrack"));

    float full = Volume(NameOf(sounds->ActualMusicClip()));
    sounds->ChangeMusicVolume(0.5f, 0.5f);
    game.Run(1);
    // The first argument is a share of the clip's own volume: 0.5 of full is full / 2.
    EXPECT_FLOAT_EQ(Volume(NameOf(sounds->ActualMusicClip())), full / 2);
    sounds->ChangeMusicVolume(0.2f, 0.5f);
    sounds->ChangeMusicVolume(1, 0.5f); // the later one counts
    game.Run(1);
    EXPECT_FLOAT_EQ(Volume(NameOf(sounds->ActualMusicClip())), full);
}

TEST(Sound, StaysAsThePlayerWantedIt) {
    PlayerFolder folder;
    folder.StandAtLevel(12);
    // Each call is a new start on the same folder: it checks what the former one left and then
    // taps switches for the next.
    auto play = [&](bool hasMusic, bool hasEffects, bool vibrates, const std::string& switches) {
        GameRun game(folder);
        game.EnterHub();
        EXPECT_EQ(SoundManager::Instance()->IsMusicOn(), hasMusic);
        EXPECT_EQ(SoundManager::Instance()->IsSoundEffectsOn(), hasEffects);
        EXPECT_EQ(DataController::Instance()->GetSettingData()->useVibrations, vibrates);
        game.Play("tap OpenSettings\nwait 0.8");
        auto shows = [](const char* icon, const char* picture) {
            return FindShown(icon)->Get<Image>()->sprite == Resources::Load<Sprite>(picture);
        };
        EXPECT_TRUE(shows("MusicIcon", hasMusic ? "art/icons/music_on" : "art/icons/music_off"));
        EXPECT_TRUE(shows("SoundIcon", hasEffects ? "art/icons/sound_on" : "art/icons/sound_off"));
        game.Play(switches + "\ntap Close\nwait 0.8");
    };
    // Two taps turn all on into music alone; the next three taps turn each switch over.
    play(true, true, true, "tap Sound\ntap Vibration");
    play(true, false, false, "tap Music\ntap Sound\ntap Vibration");
    play(false, true, true, "");
}

TEST_F(SoundTest, EverySoundIsMade) {
    auto config = Resources::Load<SoundConfig>("configs/SoundConfig");
    for (const auto& clip : EnumOf<ClipType>().members) {
        auto info = config->GetSoundInfo(static_cast<ClipType>(clip.value));
        if (clip.value == 0) continue;
        ASSERT_TRUE(info && info->audioClip && info->audioClip->Seconds() > 0) << clip.name;
        EXPECT_EQ(info->type == SoundType::Music, info->audioClip->IsLong()) << clip.name;
    }
}

// On the device that OpenAL has for machines without a sound card.
TEST_F(SoundTest, MusicFallsSilentWhenItIsSwitchedOff) {
    // OpenAL Soft reads this when it starts, so it is set before the device opens.
    setenv("ALSOFT_DRIVERS", "null", 1);
    AudioDevice::Open();
    sounds->StopAllSounds();
    sounds->Play(ClipType::SoundTrack, true);
    auto heard = [&] {
        game.Frame();
        // -1 stays when there is no source 1, and then both checks below fail.
        ALfloat gain = -1;
        alGetSourcef(1, AL_GAIN, &gain); // the first that plays there
        return gain;
    };
    EXPECT_GT(heard(), 0);
    sounds->SetGlobalMusicVolume(0);
    EXPECT_EQ(heard(), 0);
}

TEST_F(SoundTest, MusicGoesOnWhileScreensChange) {
    game.EnterHub();
    auto music = World::FindObject("sound_" + NameOf(sounds->ActualMusicClip()));
    game.Play("tap Calendar\nuntil CalendarScreen 5\nwait 1\ntap Close\nwait 2");
    // The reference turns false once its object is destroyed, so it tells this very music from one
    // started anew.
    EXPECT_TRUE(music);
    game.Play("tap Play\nuntil Wheel 10\nwait 2");
    EXPECT_FALSE(music);
}

// Whoever gives a button its task removes the former one, but not its sound.
TEST_F(SoundTest, AButtonSoundsOnceWhateverItDoes) {
    sounds->StopAllSounds();
    auto button = Object::New("Any")->Add<Button>();
    button->Host().Add<ButtonSound>();
    button->clicked.RemoveAll();
    // ButtonSound and the task may both ask for Click on this tap, yet one sound must come of it.
    button->clicked.Add(&*button, [] { SoundManager::PlayEffect(ClipType::Click); });
    button->Click();
    EXPECT_EQ(sounds->PlayingCount(), 1);
}

TEST_F(SoundTest, EffectsThatAreSwitchedOffPlaySilently) {
    sounds->StopAllSounds();
    sounds->SetGlobalSoundVolume(0);
    // A silent effect is still made, so switching effects on while it lasts lets it be heard.
    sounds->Play(ClipType::Click, false);
    EXPECT_EQ(Volume("Click"), 0);
    sounds->SetGlobalSoundVolume(1);
    game.Frame();
    EXPECT_GT(Volume("Click"), 0);
    game.Run(5);
    EXPECT_FALSE(World::FindObject("sound_Click"));
    LogLines log;
    sounds->Play(ClipType::None, false);
    EXPECT_NE(log.All().find("There is no Sound Info with the given id: None"), std::string::npos);
}
