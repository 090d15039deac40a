#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

struct EpisodesConfig;
struct StoryLevel;

// An episode with all of its groups of tasks at hand.
struct EpisodeConstructor : Record {
    struct ChapterConstructor : Record {
        int currentStoryIndex = 0;
        std::vector<Shared<StoryLevel>> storyLevels;
        static void Describe(TypeBuilder& type);
    };
    int episodeId = 0, currentChapterIndex = 0;
    std::vector<Shared<ChapterConstructor>> chapters;
    std::string developerName;

    static void Describe(TypeBuilder& type);
    void TakeChapters(const EpisodesConfig& episodes); // those of its number
};

} // namespace Quillmere
