/*
 * Describes how each sound is played and finds the settings of a clip by searching a list from the
 * front.
 */
#pragma once

#include "core/sound/ClipType.h"
#include "engine/data/Fields.h"
#include "engine/platform/AudioClip.h"

#include <algorithm>

namespace Quillmere {

struct SoundInfo : Record {
    ClipType clipType{};
    Shared<AudioClip> audioClip;
    SoundType type{};
    float clipVolume = 1;
    static void Describe(TypeBuilder& builder) {
        FIELDS(builder, SoundInfo, clipType, audioClip, type, clipVolume);
    }
};

struct SoundConfig : Record {
    std::vector<Shared<SoundInfo>> soundInfos;
    static void Describe(TypeBuilder& type) { FIELDS(type, SoundConfig, soundInfos); }
    // An unconfigured clip gives an empty handle, so callers have to test it before use.
    Shared<SoundInfo> GetSoundInfo(ClipType clip) const {
        int index = FindIndex(clip);
        return index < 0 ? Shared<SoundInfo>() : soundInfos[static_cast<std::size_t>(index)];
    }
    // The first match wins when a clip is listed twice, and -1 means none. The search reads each
    // entry it passes, so the list must hold no empty handles.
    int FindIndex(ClipType clip) const {
        auto found = std::ranges::find(soundInfos, clip, [](const auto& one) { return one->clipType; });
        return found == soundInfos.end() ? -1 : static_cast<int>(found - soundInfos.begin());
    }

    // For those who mix the sounds.
    void AddVolumeForAllSounds() { ChangeVolumes(0.1f); }
    void LessVolumeForAllSounds() { ChangeVolumes(-0.1f); }

private:
    // Adds a step and does not scale: volumes of 0.5 and 1 become 0.6 and 1.1, so the distance
    // between sounds stays.
    void ChangeVolumes(float difference) {
        for (const auto& one : soundInfos) one->clipVolume += difference;
    }
};

} // namespace Quillmere
