/*
 * Shows the reward box of an episode and then opens the next location, after a download where
 * DLCManager asks for one. GoOn calls OpenNextEpisode at once or hands it to the loading screen as
 * a callback, so both ways end in the same step.
 */
#include "story/screens/ScreenEpisodeComplete.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "services/ads/RewardVideoSettings.h"
#include "services/dlc/DLCManager.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "ui/GUIController.h"
#include "ui/screens/LoadingScreen.h"

#include <fmt/format.h>

namespace Quillmere {

void ScreenEpisodeComplete::OnShow() {
    auto box = StoryRewards::OfEpisode();
    SetupAdsData(RewardVideoEntryPoint::EpisodeComplete, box);
    BaseRewardScreen::OnShow();
    SoundManager::PlayEffect(ClipType::ChapterComplete);
    _rewardBoxContainer->Init(box, ScreenName, "");
    _rewardBoxContainer->SetGranted(); // with the episode's last task
    _rewardBoxContainer->Show(RewardBoxType::Red, {this, &BaseRewardScreen::OnExitFromRewardContainer},
                              TypeOpenBox::TapOpenBox);
}

Task<> ScreenEpisodeComplete::GoOn() {
    co_await Seconds(0.1); // the game saves
    EventsHolder::OnBlockAutoOpeningJournal(true);
    int episode = MainStory::Instance()->currentEpisode;
    if (!DLCManager::Instance()->IsNeedDownloadStory(episode)) co_return OpenNextEpisode();
    // Init goes before ShowScreen, so the loading screen has its name and callback by the time it
    // appears. Episode 3 gives the name episode_3.
    GUIController::Instance()->FoundScreen<LoadingScreen>()->Init(
        fmt::format("episode_{}", episode), {this, &ScreenEpisodeComplete::OpenNextEpisode});
    GUIController::Instance()->ShowScreen<LoadingScreen>(true);
}

void ScreenEpisodeComplete::OpenNextEpisode() {
    MainStory::Instance()->IsEpisodeComplete = false;
    // If no next location opens, the story level is left instead.
    if (!MainStory::Instance()->TryOpenNextLocation()) GameManager::Instance()->TryExitFromStoryLevel(false);
}

} // namespace Quillmere
