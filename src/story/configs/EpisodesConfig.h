#pragma once

#include "story/configs/EpisodeConfig.h"

namespace Quillmere {

// The episodes of the story, and the prologue before them.
struct EpisodesConfig : Record {
    struct EpisodesContent : Record {
        bool IsDLC = false;                  // its groups come in a bundle, which must be downloaded first
        std::string DlcBundleName = "story"; // for the developers' tool; the game knows it by its episode
        int EpisodeId = 0, chaptersCount = 0;
        int ChaptersMaxCount = 0;                   // once all are there; no fewer complete the episode
        Shared<EpisodeConfig> CurrentEpisodeConfig; // absent when it isn't shipped

        static void Describe(TypeBuilder& type);
    };
    std::vector<Shared<EpisodesContent>> episodesContent; // from episode 1 on
    Shared<EpisodesContent> _prologContent;               // episode 0

    static void Describe(TypeBuilder& type);
    int EpisodesCount() const { return static_cast<int>(episodesContent.size()); }
    const std::vector<Shared<EpisodesContent>>& Episodes() const { return episodesContent; }
    Shared<EpisodesContent> GetEpisodeContent(int episodeId) const;
    Shared<EpisodeInformation> GetEpisode(int episodeId) const;
};

} // namespace Quillmere
