#pragma once

#include "story/configs/EpisodesContent.h"

namespace Quillmere {

// The episodes of the story, and the prologue before them.
struct EpisodesConfig : Record {
    std::vector<Shared<EpisodesContent>> episodesContent; // from episode 1 on
    Shared<EpisodesContent> _prologContent;               // episode 0

    static void Describe(TypeBuilder& type);
    void NumberChapters(); // once it is read: a chapter asks its episode's bundle for its goals
    int EpisodesCount() const { return static_cast<int>(episodesContent.size()); }
    const std::vector<Shared<EpisodesContent>>& Episodes() const { return episodesContent; }
    Shared<EpisodesContent> GetEpisodeContent(int episodeId) const;
    Shared<EpisodeInformation> GetEpisode(int episodeId) const;
};

} // namespace Quillmere
