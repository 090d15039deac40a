#include "story/screens/ScreenChapterComplete.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "services/ads/RewardVideoSettings.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/ScreenEpisodeComplete.h"
#include "ui/GUIController.h"

namespace Quillmere {

Shared<RewardBox> ScreenChapterComplete::RewardOfChapter() {
    bool isOfPreviousEpisode = false;
    int chapter = MainStory::Instance()->GetPrevChapterNumber(isOfPreviousEpisode);
    int episode = MainStory::Instance()->currentEpisode - (isOfPreviousEpisode ? 1 : 0);
    return RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(episode)->GetChapterRewardBox(
        chapter);
}

void ScreenChapterComplete::OnShow() {
    auto box = RewardOfChapter();
    SetupAdsData(RewardVideoEntryPoint::ChapterComplete, box);
    BaseRewardScreen::OnShow();
    _rewardBoxContainer->Init(box, ScreenName, "");
    _rewardBoxContainer->Show(RewardBoxType::Red, {this, &BaseRewardScreen::OnExitFromRewardContainer},
                              TypeOpenBox::TapOpenBox);
    DataController::Instance()->GetStoryData()->StoryCompletedData->IsUnlockChapter = true;
    SoundManager::PlayEffect(ClipType::ChapterComplete);
    DataController::Instance()->GetGameData()->GivedStoryAdditionalRewardList.clear();
}

void ScreenChapterComplete::OnHide() {
    if (MainStory::Instance()->currentEpisode <= 1)
        LocationSpawner::Instance()->BackgroundHomeSpawner()->Disable();
}

Task<> ScreenChapterComplete::GoOn() {
    DataController::Instance()->GetProgressData()->Clear();
    EventsHolder::OnSetFastShowJournalScreen(true);
    EventsHolder::OnSetOpeningJournal(true);
    co_await Seconds(0.1); // the game saves
    auto story = MainStory::Instance();
    bool wasProlog = story->currentEpisode == 1 && !story->IsStoryCompleted();
    story->RecalculateStoryProgress();
    co_await Seconds(0.1);
    if (story->IsEpisodeComplete && !wasProlog) {
        GUIController::Instance()->HideScreen<ScreenChapterComplete>();
        co_return GUIController::Instance()->ShowScreen<ScreenEpisodeComplete>(false);
    }
    LocationSpawner::Instance()->LocationSpawn();
    GameManager::Instance()->TryExitFromStoryLevel(false);
    story->OnUpdateNewTaskAction();
}

} // namespace Quillmere
