/*
 * Completes the current story task, chapter or episode through the cheat service, and shows where
 * the story stands. The three buttons share one way: complete, then fill the labels again from the
 * main story and the episodes config.
 */
#include "cheats/tabs/CheatStory.h"

#include "cheats/CheatService.h"
#include "cheats/SetTask.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "story/MainStory.h"
#include "story/configs/EpisodesConfig.h"

#include <fmt/format.h>

namespace Quillmere {

constexpr const char* LABEL_TEMPLATE = "{} / {}";

void CheatStory::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatStory, storyPanel, _currentEpisode, _currentChapter,
           _currentStoryTask, _episode, _chapter, _storyTask);
}

void CheatStory::Init(Ref<CheatService> cheatService) {
    _cheatService = std::move(cheatService);
    _episodesConfig = RepositoryBase::ConfigRepository().Episodes();
    // The method to call is passed as a member pointer and copied into the task, because the task
    // outlives this call of Init. The service is looked up at the press.
    auto bind = [this](const Ref<Button>& button, auto complete) {
        SetTask(button, {this, [this, complete] {
                             (_cheatService.Find()->*complete)();
                             // Must follow the completion, or the labels would show the old
                             // position.
                             SetStoryLabelInfo();
                         }});
    };
    bind(_storyTask, &CheatService::CompleteCurrentStoryTask);
    bind(_chapter, &CheatService::CompleteChapter);
    bind(_episode, &CheatService::CompleteEpisode);
    SetStoryLabelInfo();
}

void CheatStory::SetStoryLabelInfo() {
    auto story = MainStory::Instance();
    auto episode = _episodesConfig->GetEpisode(story->currentEpisode);
    // Past the configured episodes there is no chapter to ask for either, so both may be null.
    auto chapter = episode ? episode->GetChapter(story->currentChapter) : nullptr;
    _currentEpisode->text = std::to_string(story->currentEpisode);
    // Chapter 2 of 5 reads "2 / 5"; without an episode the total stays blank, as in "2 / ".
    _currentChapter->text = fmt::format(LABEL_TEMPLATE, story->currentChapter,
                                        episode ? std::to_string(episode->chaptersInfo.size()) : "");
    _currentStoryTask->text = fmt::format(LABEL_TEMPLATE, story->currentLevelGroup,
                                          chapter ? std::to_string(chapter->StoryTasksCount) : "");
}

} // namespace Quillmere
