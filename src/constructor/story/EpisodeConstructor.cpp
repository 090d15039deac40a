/*
 * Fills an episode's chapters with the story groups that the config yields for its number, or
 * leaves them empty if it has none.
 */
#include "constructor/story/EpisodeConstructor.h"

#include "story/configs/EpisodeInformation.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"

namespace Quillmere {

void EpisodeConstructor::ChapterConstructor::Describe(TypeBuilder& type) {
    FIELDS(type, ChapterConstructor, currentStoryIndex, storyLevels);
}
void EpisodeConstructor::Describe(TypeBuilder& type) {
    FIELDS(type, EpisodeConstructor, episodeId, currentChapterIndex, chapters, developerName);
}

void EpisodeConstructor::TakeChapters(const EpisodesConfig& episodes) {
    chapters.clear();
    auto content = episodes.GetEpisodeContent(episodeId);
    auto episode = episodes.GetEpisode(episodeId);
    if (!content || !episode) return;
    for (const auto& info : episode->chaptersInfo) {
        // Added even if no group is found, so chapter indices match chaptersInfo. Missing groups
        // are skipped, though: if object 1 of 0, 1 and 2 yields none, index 1 holds object 2.
        auto& chapter = chapters.emplace_back(MakeShared<ChapterConstructor>());
        for (int i = 0; i < info->StoryObjectsCount(); ++i)
            if (auto group = info->GetCurrentStoryLevel(episodeId, i, content->IsDLC))
                chapter->storyLevels.push_back(group);
    }
}

} // namespace Quillmere
