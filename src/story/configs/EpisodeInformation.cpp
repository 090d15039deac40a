/*
 * Answers questions about an episode's chapters: their names, goals and groups of tasks. Goals and
 * groups come either from the game's own data or through DLCManager, which is asked with the
 * episode's number. Lookups that find nothing give an empty result instead of failing.
 */
#include "story/configs/EpisodeInformation.h"

#include "engine/data/Log.h"
#include "engine/data/Resources.h"
#include "engine/platform/Localization.h"
#include "services/dlc/DLCManager.h"
#include "story/configs/ChapterEventsConfig.h"
#include "story/configs/StoryLevel.h"

namespace Quillmere {

// The field episode is not listed here, so it has to be filled in by
// EpisodesConfig::NumberChapters.
void ChaptersInformation::Describe(TypeBuilder& type) {
    FIELDS(type, ChaptersInformation, ChapterId, ChapterLocalizationName, _chapterPreviewImage, _chapterCost,
           storyNameObjects, progressLevelsList, _eventsConfig, _eventsFileName, StoryTasksCount,
           RenovationTasksCount, _eventsConfigEditor);
}

void EpisodeInformation::Describe(TypeBuilder& type) {
    FIELDS(type, EpisodeInformation, EpisodeId, chaptersInfo);
}

Shared<ChaptersInformation> EpisodeInformation::GetChapter(int chapterId) const {
    for (const auto& chapter : chaptersInfo)
        if (chapter->ChapterId == chapterId) return chapter;
    return {};
}

std::string ChaptersInformation::GetStoryNameObject(int index) const {
    return index < 0 || index >= StoryObjectsCount() ? "" : storyNameObjects[static_cast<std::size_t>(index)];
}

std::string ChaptersInformation::ChapterName() const {
    return Localization::Translate(ChapterLocalizationName);
}

std::optional<ChapterGoals> ChaptersInformation::ChapterEvents() const {
    // A config set directly wins; the file name is tried only without one, and needs episode to be
    // numbered already. An empty optional means no list was found, while an empty list means that
    // no goal is in use.
    auto config = _eventsConfig;
    if (!config && !_eventsFileName.empty())
        config = DLCManager::Instance()->GetChapterEventsConfig(_eventsFileName, episode);
    return config ? std::optional(config->ChapterEvents()) : std::nullopt;
}

Shared<ChapterEvent> ChaptersInformation::GetChapterEvent(const std::string& guid) const {
    // Only goals in use are searched, so the guid of an unused one finds nothing.
    for (const auto& goal : ChapterEvents().value_or(ChapterGoals()))
        if (goal->_guid == guid) return goal;
    return {};
}

Shared<StoryLevel> ChaptersInformation::GetCurrentStoryLevel(int episodeNumber, int storyIndex,
                                                             bool isDlc) const {
    std::string name = GetStoryNameObject(storyIndex);
    if (name.empty()) {
        Log::Error("Don't found story level: {}", storyIndex);
        return {};
    }
    if (isDlc) return DLCManager::Instance()->GetStoryLevel(name, episodeNumber);
    // Episode 1, chapter 2 and the name "a" give "story/Episode_1/Chapter_2/a".
    return Resources::Load<StoryLevel>(
        fmt::format("story/Episode_{}/Chapter_{}/{}", episodeNumber, ChapterId, name));
}

} // namespace Quillmere
