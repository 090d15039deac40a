/*
 * Shows the reward box of a chapter and moves the story on once the player has left it. GoOn
 * recalculates the progress and then takes one of three ways: the reward screen of the episode,
 * the next location, or out of the story level.
 */
#include "story/screens/ScreenChapterComplete.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "services/ads/RewardVideoSettings.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/ScreenEpisodeComplete.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ScreenChapterComplete::OnShow() {
    auto box = StoryRewards::OfChapter();
    SetupAdsData(RewardVideoEntryPoint::ChapterComplete, box);
    BaseRewardScreen::OnShow();
    _rewardBoxContainer->Init(box, ScreenName, "");
    _rewardBoxContainer->SetGranted(); // with the chapter's last task
    _rewardBoxContainer->Show(RewardBoxType::Red, {this, &BaseRewardScreen::OnExitFromRewardContainer},
                              TypeOpenBox::TapOpenBox);
    DataController::Instance()->GetStoryData()->StoryCompletedData->IsUnlockChapter = true;
    SoundManager::PlayEffect(ClipType::ChapterComplete);
}

void ScreenChapterComplete::OnHide() {
    // The home background is switched off here only up to episode 1; from episode 2 on it is left
    // as it is.
    if (MainStory::Instance()->currentEpisode <= 1)
        LocationSpawner::Instance()->BackgroundHomeSpawner()->Disable();
}

Task<> ScreenChapterComplete::GoOn() {
    EventsHolder::OnSetFastShowJournalScreen(true);
    EventsHolder::OnSetOpeningJournal(true);
    co_await Seconds(0.1); // the game saves
    auto story = MainStory::Instance();
    story->RecalculateStoryProgress();
    co_await Seconds(0.1);
    // The episode's reward goes before the next place. This return leaves out the spawning and the
    // task update below, and ScreenEpisodeComplete tries the next location itself in
    // OpenNextEpisode.
    if (StoryRewards::IsEpisodeShown())
        co_return GUIController::Instance()->ShowScreen<ScreenEpisodeComplete>(false);
    LocationSpawner::Instance()->LocationSpawn();
    bool isAtNewPlace = story->TryOpenNextLocation(); // else it is told of when the story comes back to it
    if (!isAtNewPlace) GameManager::Instance()->TryExitFromStoryLevel(false);
    story->OnUpdateNewTaskAction();
}

} // namespace Quillmere
