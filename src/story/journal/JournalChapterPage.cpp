/*
 * Fills a journal page with the titles of the chapter and the state of its progress bar. UpdateUI
 * reads everything anew from MainStory, so it can be called after any change in the story. The bar
 * gets this page as its creator of info panels, and OnGiftInfoPanelCreated then adjusts a panel to
 * the gift it belongs to.
 */
#include "story/journal/JournalChapterPage.h"

#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/platform/Localization.h"
#include "story/MainStory.h"
#include "ui/InfoPanelWithDescription.h"

#include <fmt/format.h>

namespace Quillmere {

void JournalChapterPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<JournalPage>(), JournalChapterPage, episodeText, chapterText, _progressbar,
           giftInfoPanelPrefab);
}

JournalChapterPage::Titles JournalChapterPage::TitlesOf(int episodeId, int chapterId,
                                                        const std::string& chapterName) {
    return {fmt::format("{} {}", Localization::Translate(MainStory::EpisodeTitleKeyLocalize), episodeId),
            fmt::format("{} {}. {}", Localization::Translate(MainStory::ChapterTitleKeyLocalize), chapterId,
                        chapterName)};
}

Shared<RewardBox> JournalChapterPage::ChapterReward() {
    auto story = MainStory::Instance();
    auto balance = RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(story->currentEpisode);
    // Without balance data for the episode the reward is empty, and the bar's Init receives it
    // like that.
    return balance ? balance->GetChapterRewardBox(story->currentChapter) : Shared<RewardBox>();
}

void JournalChapterPage::UpdateUI() {
    UpdateTitles();
    UpdateProgress();
}

// A chapter that must still be unlocked gives way to the one before it. The prologue has no numbers.
void JournalChapterPage::UpdateTitles() {
    auto story = MainStory::Instance();
    auto current = story->CurrentChapter(), shown = current;
    auto episode = story->CurrentEpisode();
    bool isOutsideEpisodes = story->IsProlog();
    if (!story->StoryCompletedData()->IsUnlockChapter) {
        shown = story->GetPreviousChapterData(episode);
        // The chapter before the first one of episode 1 belongs to no episode, so only its name is
        // shown.
        isOutsideEpisodes = story->currentEpisode == 1 && story->currentChapter == 1;
    }
    // The order of the cases counts, as the first match wins. Where none fits both titles stay
    // empty, which clears the texts of an earlier call.
    Titles titles;
    if (isOutsideEpisodes)
        titles.chapter = shown ? shown->ChapterName() : "";
    else if (!current && story->StoryCompletedData()->IsUnlockChapter)
        titles.chapter = Localization::Translate("coming_soon.title");
    else if (shown && episode)
        titles = TitlesOf(episode->EpisodeId, shown->ChapterId, shown->ChapterName());
    episodeText->text = titles.episode;
    chapterText->text = titles.chapter;
}

void JournalChapterPage::UpdateProgress() {
    auto story = MainStory::Instance();
    bool isUnderWay = !story->IsStoryCompleted() && story->StoryCompletedData()->IsUnlockChapter;
    _progressbar->Host().SetActive(isUnderWay);
    // A hidden bar is not filled, so ChapterReward is asked for only while a chapter is under way.
    if (!isUnderWay) return;
    // Init hands over the final reward before the mini boxes and the progress are updated.
    _progressbar->Init(this, ChapterReward());
    _progressbar->UpdateMiniBoxes(false);
    _progressbar->UpdateProgress(false, {}, false);
}

// It tells how many tasks are left, and stays on the page where its gift stands near the edge.
void JournalChapterPage::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) {
    auto* described = dynamic_cast<InfoPanelWithDescription*>(&panel);
    // Panels of another type keep their text and place.
    if (!described) return;
    int current = 0, max = 0;
    MainStory::Instance()->GetProgressInChapter(current, max);
    // For a gift at task 7 with 4 tasks done the panel says 3.
    described->SetDescription(value - current, false);
    constexpr float edge = 0.9f, shift = 150;
    float x = target->WorldPosition().x;
    // Shifts the panel towards the middle: a target at x = 1.2 gives -150, one at -1.2 gives 150,
    // and exactly 0.9 still gives 0.
    panel.SetFieldOffset(x > edge ? -shift : x < -edge ? shift : 0);
}

} // namespace Quillmere
