/*
 * Converts between a place in the story and a running page number by adding up the chapters of the
 * episodes, with the prologue as episode 0. An episode without content counts no chapters.
 */
#include "story/journal/StoryPages.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "story/MainStory.h"
#include "story/configs/EpisodesConfig.h"

#include <algorithm>

namespace Quillmere::StoryPages {

static EpisodesConfig& Episodes() { return *RepositoryBase::ConfigRepository().Episodes(); }
static int ChaptersOf(int episode) {
    auto content = Episodes().GetEpisodeContent(episode);
    return content ? content->chaptersCount : 0;
}

// With 1, 3 and 4 chapters in episodes 0 to 2, chapter 2 of episode 2 is page 2 + 1 + 3 = 6.
int PageOf(Place place) {
    int page = std::max(place.chapter, 1);
    for (int i = 0; i < place.episode; ++i) page += ChaptersOf(i);
    return std::min(page, Count());
}

int Count() {
    // Starts at 1 for the last page, which belongs to no chapter.
    int pages = 1;
    for (int i = 0; i <= Episodes().EpisodesCount(); ++i) pages += ChaptersOf(i);
    return pages;
}

// With those chapters, page 9 becomes 8, 5 and then 1, and stops at episode 3, past the last.
Place At(int page) {
    int episode = 0;
    for (; episode <= Episodes().EpisodesCount() && page > ChaptersOf(episode); ++episode)
        page -= ChaptersOf(episode);
    return {episode, page};
}

// A chapter that must still be unlocked gives way to the one before it.
int PageOfPlayer() {
    auto story = MainStory::Instance();
    if (story->StoryCompletedData()->IsUnlockChapter)
        return PageOf({story->currentEpisode, story->currentChapter});
    Shared<EpisodeInformation> episode;
    auto previous = story->GetPreviousChapterData(episode);
    return previous ? PageOf({episode->EpisodeId, previous->ChapterId}) : 1;
}

} // namespace Quillmere::StoryPages
