#pragma once

#include "story/configs/EpisodeInformation.h"

namespace Quillmere {

// An episode as a file of its own.
struct EpisodeConfig : Record {
    Shared<EpisodeInformation> CurrentEpisodeInfo;

    static void Describe(TypeBuilder& type) { FIELDS(type, EpisodeConfig, CurrentEpisodeInfo); }
    void Save() {} // for editors
};

} // namespace Quillmere
