#pragma once

#include "core/Quillmere.h"
#include "engine/data/Record.h"
#include "engine/render/Sprite.h"

#include <optional>
#include <string>
#include <vector>

namespace Quillmere {

struct ChapterEvent;
struct ChapterEventsConfig;
struct StoryLevel;

// The chapters of an episode.
struct EpisodeInformation : Record {
    struct ChaptersInformation : Record {
        int ChapterId = 0; // from 1 on
        std::string ChapterLocalizationName;
        Shared<Sprite> _chapterPreviewImage; // in the journal
        int _chapterCost = 10;               // tickets that unlock it
        Array<std::string> storyNameObjects; // files of its groups of tasks, in the order of play
        std::vector<int> progressLevelsList; // tasks in each of them; 0 where there is only a dialog
        Shared<ChapterEventsConfig> _eventsConfig;
        std::string _eventsFileName; // its goals in the episode's bundle, when they aren't shipped
        int StoryTasksCount = 0, RenovationTasksCount = 0;
        Shared<ChapterEventsConfig> _eventsConfigEditor;
        int episode = 0; // told by the list of episodes

        static void Describe(TypeBuilder& type);
        const std::vector<int>& GetProgressLevelList() const { return progressLevelsList; }
        const std::vector<std::string>& StoryNameObjects() const { return storyNameObjects; }
        int StoryObjectsCount() const { return static_cast<int>(storyNameObjects.size()); }
        std::string GetStoryNameObject(int index) const;
        Shared<Sprite> ChapterPreviewImage() const { return _chapterPreviewImage; }
        int ChapterCost() const { return _chapterCost; }
        std::string ChapterName() const;
        // None when its list cannot be found.
        std::optional<std::vector<Shared<ChapterEvent>>> ChapterEvents() const;
        Shared<ChapterEvent> GetChapterEvent(const std::string& guid) const;
        Shared<StoryLevel> GetCurrentStoryLevel(int episodeNumber, int storyIndex, bool isDlc) const;
    };
    int EpisodeId = 0;
    std::vector<Shared<ChaptersInformation>> chaptersInfo;

    static void Describe(TypeBuilder& type);
    Shared<ChaptersInformation> GetChapter(int chapterId) const;
};

using ChaptersInformation = EpisodeInformation::ChaptersInformation;

} // namespace Quillmere
