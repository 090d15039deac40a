/*
 * Finds episodes by their number and hands each chapter the number of its episode. The prologue is
 * held apart from the list, so both the numbering and the lookup treat it separately.
 */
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

void EpisodesConfig::NumberChapters() {
    // The copy holds the same shared objects, so the prologue can join the loop without entering
    // episodesContent, while the numbers still reach the real chapters.
    auto all = episodesContent;
    all.push_back(_prologContent);
    for (const auto& content : all)
        if (content && content->CurrentEpisodeConfig)
            for (const auto& chapter : content->CurrentEpisodeConfig->CurrentEpisodeInfo->chaptersInfo)
                chapter->episode = content->EpisodeId;
}

Shared<EpisodesContent> EpisodesConfig::GetEpisodeContent(int episodeId) const {
    // Number 0 never reaches the search through the list.
    if (episodeId == 0) return _prologContent;
    for (const auto& one : episodesContent)
        if (one->EpisodeId == episodeId) return one;
    return {};
}

Shared<EpisodeInformation> EpisodesConfig::GetEpisode(int episodeId) const {
    auto content = GetEpisodeContent(episodeId);
    if (content && content->CurrentEpisodeConfig) return content->CurrentEpisodeConfig->CurrentEpisodeInfo;
    Log::Error("Don't found episode: {}  dlc not used", episodeId);
    return {};
}

} // namespace Quillmere
