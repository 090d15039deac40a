#include "story/configs/EpisodesConfig.h"

#include "engine/data/Log.h"

namespace Quillmere {

void EpisodesContent::Describe(TypeBuilder& type) {
    FIELDS(type, EpisodesContent, IsDLC, DlcBundleName, EpisodeId, chaptersCount, ChaptersMaxCount,
           CurrentEpisodeConfig);
}

void EpisodesConfig::Describe(TypeBuilder& type) {
    FIELDS(type, EpisodesConfig, episodesContent, _prologContent);
}

Shared<EpisodesContent> EpisodesConfig::GetEpisodeContent(int episodeId) const {
    if (episodeId == 0) return _prologContent;
    for (const auto& one : episodesContent)
        if (one->EpisodeId == episodeId) return one;
    return {};
}

Shared<EpisodeInformation> EpisodesConfig::GetEpisode(int episodeId) const {
    auto content = GetEpisodeContent(episodeId);
    if (content && content->CurrentEpisodeConfig) {
        auto episode = content->CurrentEpisodeConfig->CurrentEpisodeInfo;
        for (const auto& chapter : episode->chaptersInfo) chapter->episode = episodeId;
        return episode;
    }
    Log::Error("Don't found episode: {}  dlc not used", episodeId);
    return {};
}

} // namespace Quillmere
