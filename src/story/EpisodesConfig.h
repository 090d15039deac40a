#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// The episodes of the story, and the prologue before them.
struct EpisodesConfig : Record {
    struct EpisodesContent : Record {
        int EpisodeId = 0;
        bool IsDLC = false; // its content must be downloaded first
        std::string DlcBundleName = "story";
        static void Describe(TypeBuilder& type) {
            FIELDS(type, EpisodesContent, EpisodeId, IsDLC, DlcBundleName);
        }
    };
    std::vector<Shared<EpisodesContent>> episodesContent;
    Shared<EpisodesContent> _prologContent;

    static void Describe(TypeBuilder& type) { FIELDS(type, EpisodesConfig, episodesContent, _prologContent); }
    Shared<EpisodesContent> GetEpisodeContent(int episodeId) const {
        if (episodeId == 0) return _prologContent;
        for (const auto& one : episodesContent)
            if (one->EpisodeId == episodeId) return one;
        return {};
    }
};

} // namespace Quillmere
