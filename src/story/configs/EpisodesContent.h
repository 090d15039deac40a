#pragma once

#include "story/configs/EpisodeConfig.h"

namespace Quillmere {

// An episode in the list of all.
struct EpisodesContent : Record {
    bool IsDLC = false;                  // its groups come in a bundle, which must be downloaded first
    std::string DlcBundleName = "story"; // for the developers' tool; the game knows it by its episode
    int EpisodeId = 0, chaptersCount = 0;
    int ChaptersMaxCount = 0;                   // once all are there; no fewer complete the episode
    Shared<EpisodeConfig> CurrentEpisodeConfig; // absent when it isn't shipped

    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
