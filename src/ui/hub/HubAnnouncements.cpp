/*
 * Decides what the hub puts before the player, and lets one thing give way to another in a fixed
 * order. TryShowAtEntry comes before the controls; ShowFirst and ShowNext follow once they are up.
 * ShowNext goes from a pending purchase result to new task cards, and ShowAfterNewTasks from there
 * to tutorials, offers and the request for a rating. The hub's buttons are switched off while the
 * choice is made, so each path has to take care of their state.
 */
#include "ui/hub/HubAnnouncements.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/dailybonus/DailyBonusScreen.h"
#include "engine/data/Log.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "services/screens/RateUsScreen.h"
#include "shop/OfferController.h"
#include "shop/screens/InfinityOfferScreen.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/screens/DialogScreen.h"
#include "ui/GUIController.h"
#include "ui/hub/HubTutorials.h"
#include "ui/screens/MainScreen.h"

#include <algorithm>

namespace Quillmere {

void HubAnnouncements::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubAnnouncements, _hub, _tutorials);
}

bool HubAnnouncements::TryShowAtEntry() {
    if (TaskController::Instance()->IsStartingTask()) return false;
    auto screens = GUIController::Instance();
    // The daily bonus has precedence over the event's info screen, but it is held back while the
    // story makes an exception.
    if (!MainStory::Instance()->CheckStoryException() && GameManager::Instance()->CanShowDailyBonus()) {
        screens->ShowScreen<DailyBonusScreen>(false, {}, true);
        return true;
    }
    if (!RepositoryBase::CoreRepository().CoreEventData->IsInfoScreenDue()) return false;
    screens->ShowScreen<CoreEventInfoScreen>(false);
    return true;
}

// The hub comes anew when the chain of gifts closes, which would open again at once.
void HubAnnouncements::OnEnable() {
    _isBackFromOffer = GUIController::Instance()->CurrentScreen().As<InfinityOfferScreen>().Present();
}

bool HubAnnouncements::TryShowOffer() {
    if (_isBackFromOffer) return false;
    Log::Info("Check auto show offers");
    bool isShown = OfferController::Instance()->TryShowActiveOffer(OfferPlacement::Hub);
    if (isShown) _hub->SetCanUseButton(false);
    return isShown;
}

// A new chapter begins with a dialog before there is anything to do in it.
bool HubAnnouncements::TryShowChapterDialog() {
    auto story = MainStory::Instance();
    auto group = story->CurrentStoryLevel();
    // The dialog is due only while the first level of the group, index 0, is not completed. The
    // group must hold a level, since front() is taken below.
    if (!group || !group->IsExceptionLevel || !story->StoryCompletedData()->IsUnlockChapter ||
        story->IsLevelCompleted(story->currentEpisode, story->currentChapter, story->currentLevelGroup, 0))
        return false;
    story->SetActiveDialogInfo(group->storyLevel.front()->dialogGraph, true);
    GUIController::Instance()->ShowScreen<DialogScreen>(true);
    return true;
}

void HubAnnouncements::ShowFirst() {
    if (!TryShowChapterDialog()) ShowNext();
}

void HubAnnouncements::ShowNext() {
    Log::Info("TryShowAdditionalScreens");
    _hub->SetCanUseButton(false);
    if (ScreenPurchaseResult::TryShowPending()) return _hub->SetCanUseButton(true);
    // This leaves with the buttons still off, while something else is about to start.
    if (GameManager::Instance()->IsStartingGame || TaskController::Instance()->IsStartingTask()) return;
    OfferController::Instance()->TryActivateOffers();
    auto story = MainStory::Instance();
    Action next(this, &HubAnnouncements::ShowAfterNewTasks);
    // Without an action for new tasks there are no cards to wait for, so the next step follows at
    // once.
    if (!story->ShowNewTaskInfoAction) return next();
    // The cards keep nobody from going on; what else there is to tell waits until they are gone.
    _hub->SetCanUseButton(true);
    Action shown(this, [this, next] {
        _hub->PlayJumpJournal();
        bool isLeft = GUIController::Instance()->CurrentScreen() != _hub;
        // Goes on only if the hub is still the current screen and its buttons work, so nothing
        // opens over another screen.
        if (!isLeft && _hub->CanUseButton()) next();
    });
    story->ShowNewTaskInfoAction(next, shown);
}

void HubAnnouncements::ShowAfterNewTasks() {
    if (TaskController::Instance()->IsStartingTask()) return;
    bool isTaught = _tutorials->TryShowTutorials();
    if (isTaught) _hub->StopWaitForHints();
    // This must come before TryShowOffer, which switches the buttons off again when it has shown
    // an offer.
    _hub->SetCanUseButton(true);
    if (!isTaught && !TryShowOffer() && _hub->IsShowed()) TryShowRateUs();
}

// At most three times: when the first level for it is reached, its double and its triple.
bool HubAnnouncements::TryShowRateUs() {
    auto game = DataController::Instance()->GetGameData();
    int first = RepositoryBase::ConfigRepository().Balance->rateUsReward->levelShow;
    if (game->RateAsWasRated || first <= 0 || game->CurrentLevel < first) return false;
    // With first = 10, level 25 gives 2 * 10 = 20, and level 57 gives 3 * 10 = 30 because of the
    // cap. A player who is first asked at level 35 is marked for 30 and not asked again. The check
    // for first <= 0 above also keeps this from dividing by zero.
    int milestone = std::min(game->CurrentLevel / first, 3) * first;
    auto& shown = game->LevelsWithShownRateUs;
    if (std::ranges::find(shown, milestone) != shown.end()) return false;
    GUIController::Instance()->ShowScreen<RateUsScreen>(false);
    shown.push_back(milestone);
    DataController::Instance()->Save();
    _hub->HideUI(true);
    return true;
}

} // namespace Quillmere
