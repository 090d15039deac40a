/*
 * Celebrates a finished story task and lets the chapter's progress bar grow. The bar is prepared
 * when the screen opens, and the end of the show clip starts its growth. The end of the growth or
 * a tap, whichever comes first, moves the screen on through OnProgressBarUpdated. Without an
 * additional reward the hide clip follows, and its end calls Close, which picks the next screen.
 * The flag _isSeen keeps this path from being taken twice in one showing.
 */
#include "story/screens/TaskCompleteScreen.h"

#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/RewardVideoSettings.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/TaskIcon.h"
#include "story/screens/ScreenChapterComplete.h"
#include "ui/GUIController.h"
#include "ui/VeilHandover.h"
#include "ui/tutorial/NewUserFlowConfig.h"

namespace Quillmere {

void TaskCompleteScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), TaskCompleteScreen, _animator, _anim, _descriptionText, _taskImage,
           _progressbar);
}

void TaskCompleteScreen::OnScreenCreated() {
    _animator->Init({this, &TaskCompleteScreen::OnShowCompleted}, {this, &TaskCompleteScreen::Close});
    Opened.Add(this, [this] { PrepareProgress(); });
}

// As it was before the task.
void TaskCompleteScreen::PrepareProgress() {
    auto story = MainStory::Instance();
    auto episode = RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(story->currentEpisode);
    // Without a balance for the episode the bar is set up with no reward box.
    _progressbar->Init({}, episode ? episode->GetChapterRewardBox(story->currentChapter) : nullptr);
    _progressbar->UpdateMiniBoxes(true);
    _progressbar->UpdateProgress(false, {}, true);
}

void TaskCompleteScreen::OnShow() {
    auto task = TaskController::Instance()->CurrentTaskInfo();
    // Without a task or an icon the picture stays as it was, whereas the description below is
    // emptied.
    if (auto icon = task ? IconOf(*task) : Shared<Sprite>()) _taskImage->sprite = icon;
    if (_descriptionText)
        _descriptionText->text =
            task && !task->levelNameKey.empty() ? Localization::Translate(task->levelNameKey) : "";
    SoundManager::PlayEffect(ClipType::CompleteTask);
    // Armed anew for each showing; otherwise a tap or a full bar would be ignored the second time.
    _isSeen = false;
    TaskController::Instance()->SetCanShowTaskComplete(false);
}

void TaskCompleteScreen::OnShowCompleted() {
    Log::Info("Task Complete OnShowCompleted");
    // A tap may have moved the screen on before the show clip ended, and then the bar need not
    // grow any more.
    if (_isSeen) return;
    _progressbar->UpdateProgress(true, {this, &TaskCompleteScreen::OnProgressBarUpdated}, true);
}

// A reward opens over this screen, and the story goes on from there.
void TaskCompleteScreen::OnProgressBarUpdated() {
    // Both the bar's callback and a tap arrive here. After a tap in mid-growth the later callback
    // finds true and returns, so the hide clip is not started twice.
    if (std::exchange(_isSeen, true)) return;
    Log::Info("On ProgressBarUpdated");
    // With a reward waiting, HideSoon is skipped, so this path does not lead to Close.
    if (TaskController::Instance()->GetAdditionalReward()) return _anim->Play(_HIDE_UI);
    Log::Info("On ProgressBarUpdated 2");
    HideSoon();
}

// Leaves the bar in view for a fifth of a second before the hide clip starts.
Task<> TaskCompleteScreen::HideSoon() {
    co_await Seconds(0.2);
    _animator->PlayHideAnim();
}

void TaskCompleteScreen::GetAdditionalReward(const Shared<RewardBox>& rewardBox) {
    auto start = CurrentBoxInProgressBar();
    // The jump needs a visible box to start from, so the first mini box stands in when the current
    // one is absent or switched off.
    if (!start || !start->Host().IsSwitchedOn()) start = _progressbar->MiniBoxes().at(0);
    auto screen = GUIController::Instance()->FoundScreen<ScreenAdditionalReward>();
    screen->Init(rewardBox, &start->Host(), RewardBoxType::Green, {}, "story_task",
                 RewardVideoEntryPoint::StoryTaskComplete, "");
    screen->SetGranted(); // with the task
    // The reward screen is filled above, before the jump, because the callback does nothing but
    // show it.
    start->StartFlyJump(
        Action::Free([screen] { GUIController::Instance()->ShowScreen(screen, false, {}, false, false); }));
}

void TaskCompleteScreen::Close() {
    Log::Info("TaskComplete Close");
    // The veil is handed over before Hide, while this screen is still up, and just when the
    // chapter's own screen is to follow.
    if (MainStory::Instance()->IsChapterComplete) VeilHandover::Keep(Host().Find("Veil"));
    Hide();
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::StoryTaskCompleteClose);
    auto flow = RepositoryBase::ConfigRepository().NewUserFlow;
    // The order is a ranking: a completed chapter goes before the new user flow, which is then not
    // advanced here, and the hub opens when neither applies.
    if (MainStory::Instance()->IsChapterComplete)
        GUIController::Instance()->ShowScreen<ScreenChapterComplete>(true);
    else if (flow->IsAvailableUserFlow(GameFlowPositionType::Story))
        flow->NextFlow(GameFlowPositionType::Story);
    else
        EventsHolder::OnOpenHubScreen();
}

} // namespace Quillmere
