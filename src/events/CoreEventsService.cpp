/*
 * Carries a live event from the queue to its end. On scene load it brings the saved state in line
 * with the config, then waits for the run's time to pass and looks again whenever the main or
 * level completed screen opens. Items of a won level are first set aside as progress to add; the
 * info screen later moves them into the stage and calls back here to complete stages and the run.
 * The run, the queue and the memory of past runs live in CoreEventsData, and activation, stage
 * completion and event completion each save them.
 */
#include "events/CoreEventsService.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/async/Scheduler.h"
#include "events/GeneralEventData.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "events/screens/LevelCompletedCoreEventButton.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "services/analytics/AnalyticsService.h"
#include "services/notifications/NotificationController.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void CoreEventsService::Initialize() {
    auto& core = RepositoryBase::CoreRepository();
    _expiryWaits.clear();
    _coreEventsData = core.CoreEventData.get();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _coreEventsConfig = RepositoryBase::ConfigRepository().CoreEvents;
    _analyticsService = Service<AnalyticsService>();
}

void CoreEventsService::OnSceneLoading() {
    auto screens = GUIController::Instance();
    // Comes before the screen references are replaced, because the handlers have to be taken off
    // the screens that they were added to.
    Unsubscribe(); // the scene may have been loaded before
    _mainScreen = screens->FoundScreen<MainScreen>();
    _levelCompletedScreen = screens->FoundScreen<ScreenLevelCompleted>();
    Subscribe();
    Setup();
}

void CoreEventsService::Dispose() {
    for (const auto& [id, wait] : std::exchange(_expiryWaits, {})) wait.Drop();
    Unsubscribe();
}

void CoreEventsService::Subscribe() {
    _mainScreen->Opened.Add(this, &CoreEventsService::RuntimeCalculation);
    _levelCompletedScreen->Opened.Add(this, &CoreEventsService::RuntimeCalculation);
    _sessionGameBoardInfo->LevelCompleted.Add(this, &CoreEventsService::CalculateActiveEventStageTransition);
    _subscribed = true;
}

void CoreEventsService::Unsubscribe() {
    if (!std::exchange(_subscribed, false)) return;
    if (_mainScreen) _mainScreen->Opened.Remove(this, &CoreEventsService::RuntimeCalculation);
    if (_levelCompletedScreen)
        _levelCompletedScreen->Opened.Remove(this, &CoreEventsService::RuntimeCalculation);
    _sessionGameBoardInfo->LevelCompleted.Remove(this,
                                                 &CoreEventsService::CalculateActiveEventStageTransition);
}

// The order matters. A forbidden run goes first, so no wait is started for it; a run that is
// already over is marked before the check that starts the wait; and the launch order is repaired
// before ChooseNextEvent takes its first entry.
void CoreEventsService::Setup() {
    DropForbiddenEvent();
    SetupLaunchOrder();
    SetExpiredWhenOver();
    if (_coreEventsData->IsEventActive() && !_coreEventsData->ActiveEvent()->Expired()) StartExpiryWait();
    ChooseNextEvent();
    MoveProgressToStage();
}

// One that is switched off or no longer there; all of them when the conditions do not hold.
void CoreEventsService::DropForbiddenEvent() {
    auto run = _coreEventsData->ActiveEvent();
    if (!run) return;
    auto definition = _coreEventsConfig->GetEventById(run->Id());
    // Dropped rather than completed, so the reward pool does not move on and no completion is
    // reported.
    if (!definition || !definition->Use() || !_coreEventsConfig->IsAchievementActivateConditions())
        _coreEventsData->DropActiveEvent();
}

void CoreEventsService::SetupLaunchOrder() {
    // Loops over a copy, since removal changes the list itself. Ids missing from the config go,
    // and new ones in use join at the end: a saved A, B, C with a config of B, C, D in use becomes
    // B, C, D. A queued event that is merely switched off keeps its place here.
    for (const auto& id : std::vector(_coreEventsData->EventsActivationOrder()))
        if (!_coreEventsConfig->GetEventById(id)) _coreEventsData->RemoveEventFromOrder(id);
    for (const auto& event : _coreEventsConfig->Events())
        if (event->Use() && !_coreEventsData->IsEventInOrder(event->Id()))
            _coreEventsData->AddEventToOrder(event->Id());
}

void CoreEventsService::RuntimeCalculation() {
    SetExpiredWhenOver();
    ChooseNextEvent();
}

void CoreEventsService::SetExpiredWhenOver() {
    auto run = _coreEventsData->ActiveEvent();
    if (run && (run->SecondsLeft() <= 0 || _coreEventsData->CanEventBeCompleted())) run->SetExpired();
}

// None begins when no level is left to collect its items in.
void CoreEventsService::ChooseNextEvent() {
    if (_coreEventsData->CanEventBeActivated() && !GameManager::Instance()->IsAllGameLevelsComplete())
        _coreEventsData->AddEventToActivation(_coreEventsData->GetFirstEventInOrder());
}

void CoreEventsService::MoveProgressToStage() {
    auto run = _coreEventsData->ActiveEvent();
    if (!run || run->Expired()) return;
    if (int items = _coreEventsData->ItemsForStage()) {
        run->AddStageProgress(items);
        DataController::Instance()->Save();
    }
    if (_coreEventsData->CanStageBeCompleted()) run->EnableTransitionToNextStage(); // it may need less by now
}

// The steps after the first work on the run just added. The save follows the changes to the queue
// and the count, so they are stored together with the run.
Ref<ActiveEventData> CoreEventsService::ActivateEvent() {
    auto run = _coreEventsData->AddActiveEvent();
    _coreEventsData->TransferActiveEventToEndOfQueue();
    ++_coreEventsData->GetGeneralEventData(run->Id())->ShowedCount;
    StartExpiryWait();
    DataController::Instance()->Save();
    NotificationController::RegisterPushNotifications();
    SendEvent(Events::CoreEventStarted, false);
    return run;
}

void CoreEventsService::StartExpiryWait() {
    auto& wait = _expiryWaits[_coreEventsData->ActiveEvent()->Id()];
    wait.Drop(); // of a run that is gone
    wait = WaitUntilEventExpired();
}

Task<> CoreEventsService::WaitUntilEventExpired() {
    auto run = _coreEventsData->ActiveEvent();
    // The wait also ends when the run is gone, dropped or completed; then there is nothing to mark
    // or show.
    co_await Until([run] { return !run || run->SecondsLeft() <= 0; });
    if (!run) co_return;
    run->SetExpired();
    ShowExpiredEvent(*run);
}

// Other screens leave it to these two.
void CoreEventsService::ShowExpiredEvent(const ActiveEventData& run) {
    auto screens = GUIController::Instance();
    auto current = screens->CurrentScreen();
    bool isSettled = !run.TransitionToNextStage() && run.RewardReceived() && run.StageProgressToAdd() == 0;
    if ((current == _mainScreen && _mainScreen->CanUseButton()) ||
        (current == _levelCompletedScreen && isSettled && !_levelCompletedScreen->IsLeaving() &&
         _levelCompletedScreen->CoreEventButton()->Shown()))
        screens->ShowScreen<CoreEventInfoScreen>(false);
}

// The items of a won level wait until a screen shows how they enter the stage.
void CoreEventsService::CalculateActiveEventStageTransition() {
    auto run = _coreEventsData->ActiveEvent();
    // Reset before the early return, so that a later TakeBackLevel cannot subtract the items of an
    // older level.
    _itemsOfLevel = 0;
    if (!run || !_coreEventsConfig->IsAchievementActivateConditions()) return;
    auto level =
        DataController::Instance()->ModifierData()->butterflyData->GetButterflyInfo(GameTypeEnum::None);
    _itemsOfLevel = level->ItemCollectedCount;
    if (_itemsOfLevel != 0) {
        // Adds to what already waits: 3 from earlier levels and 4 from this one make 7. The 4
        // stays in _itemsOfLevel, because the level's own record is cleared next.
        run->SetProgressToAdd(run->StageProgressToAdd() + _itemsOfLevel);
        level->Clear(true);
    }
    if (_coreEventsData->CanStageBeCompleted()) run->EnableTransitionToNextStage();
}

void CoreEventsService::TakeBackLevel() {
    auto run = _coreEventsData->ActiveEvent();
    if (!run) return;
    // The exchange leaves 0 behind, so a second call subtracts nothing. With 7 waiting and 4 from
    // the last level, 3 remain, and the transition is withdrawn if that no longer completes the
    // stage.
    run->SetProgressToAdd(run->StageProgressToAdd() - std::exchange(_itemsOfLevel, 0));
    if (!_coreEventsData->CanStageBeCompleted()) run->DisableTransitionToNextStage();
    DataController::Instance()->ModifierData()->butterflyData->Clear(GameTypeEnum::None, true);
}

void CoreEventsService::CompleteActiveEventStage() {
    auto run = _coreEventsData->ActiveEvent();
    // Sent before CompleteStage, so that the report names the stage being finished.
    SendEvent(Events::CoreEventStageCompleted, true);
    run->CompleteStage();
    if (_coreEventsData->CanEventBeCompleted()) {
        run->SetExpired();
        run->ResetProgressToAdd();
        run->RollBackStage();
    } else if (_coreEventsData->CanStageBeCompleted()) { // a level that is still played keeps its items
        run->EnableTransitionToNextStage();
    }
    DataController::Instance()->Save();
}

void CoreEventsService::CompleteActiveEvent() {
    auto run = _coreEventsData->ActiveEvent();
    if (!run) return;
    auto general = _coreEventsData->GetGeneralEventData(run->Id());
    int pools = _coreEventsConfig->GetEventById(run->Id())->RewardsPoolCount();
    // Picks the pool for the event's next run and wraps round: with 3 pools the index goes 0, 1,
    // 2, 0.
    general->RewardPoolIndex = general->RewardPoolIndex + 1 < pools ? general->RewardPoolIndex + 1 : 0;
    // A run that was won early still has its wait going. Extract takes it out of the map, and
    // yields nothing when there is none.
    if (auto wait = _expiryWaits.extract(run->Id())) wait.mapped().Drop();
    // CompleteEvent ends the run that SendEvent reads, so the report goes first.
    SendEvent(Events::CoreEventCompleted, true);
    _coreEventsData->CompleteEvent();
    DataController::Instance()->Save();
    NotificationController::RegisterPushNotifications();
}

void CoreEventsService::SendEvent(Events name, bool withStage) {
    auto run = _coreEventsData->ActiveEvent();
    auto event = _analyticsService->CreateEvent(name);
    event.AddParameter(Parameters::Name, run->Id());
    if (withStage) event.AddParameter(Parameters::Stage, run->Stage());
    event.SetGameProgress().SendEvent();
}

} // namespace Quillmere
