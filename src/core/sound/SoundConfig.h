#pragma once

#include "core/sound/ClipType.h"
#include "engine/data/Fields.h"
#include "engine/platform/AudioClip.h"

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
    Shared<SoundInfo> GetSoundInfo(ClipType clip) const {
        for (const auto& one : soundInfos)
            if (one->clipType == clip) return one;
        return {};
    }
};

} // namespace Quillmere
