/*
 * Keeps a button on the main screen in step with the running event. Setup runs when the screen
 * opens and when an event starts or completes: it lets go of the old run, decides whether the
 * button is shown, and subscribes to the run it found. Show draws from that run, and does so again
 * whenever its stage progress changes. A click leads to the event's screen.
 */
#include "events/screens/HubCoreEventButton.h"

#include "core/GameManager.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void HubCoreEventButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubCoreEventButton, _iconImage, _coreEventButton, _timerLabel, _slider,
           _fillImage);
}

void HubCoreEventButton::Initialize() {
    auto& configs = RepositoryBase::ConfigRepository();
    _mainScreen = GUIController::Instance()->FoundScreen<MainScreen>();
    _spritesConfig = configs.Sprites();
    _coreEventsConfig = configs.CoreEvents;
    _coreEventData = RepositoryBase::CoreRepository().CoreEventData.get();
    _mainScreen->Opened.Add(this, &HubCoreEventButton::Setup);
    _mainScreen->Closed.Add(this, &HubCoreEventButton::Dispose);
    // The run can change while the main screen is already open, when no Opened would bring the
    // button up to date.
    _coreEventData->EventStarted.Add(this, &HubCoreEventButton::Setup);
    _coreEventData->EventCompleted.Add(this, &HubCoreEventButton::Setup);
    _coreEventButton->clicked.Add(this, &HubCoreEventButton::OnClicked);
}

void HubCoreEventButton::Dispose() {
    _timer.Dispose();
    // This subscription has to end along with the run, because its handler calls Show, which reads
    // _activeEventData without a check.
    _progress.Dispose();
    _activeEventData = {};
}

void HubCoreEventButton::Setup() {
    Dispose();
    auto run = _coreEventData->ActiveEvent();
    // An expired run hides the button even if items still wait for its stage; the button on the
    // level-completed screen stays for those.
    bool isShown = _coreEventsConfig->IsAchievementActivateConditions() && run && !run->Expired();
    Host().SetActive(isShown);
    if (!isShown) return;
    _activeEventData = run;
    _timer = run->TimerChanged.Add(this, &HubCoreEventButton::OnTimerChanged);
    _progress = run->StageProgressChanged.Add(this, [this](const Ref<ActiveEventData>&) { Show(); });
    Show();
}

void HubCoreEventButton::Show() {
    _iconImage->sprite =
        _spritesConfig->GetSprite(_coreEventsConfig->GetEventById(_activeEventData->Id())->IconKey());
    _fillImage->SetActive(_activeEventData->StageProgress() > 0);
    _slider->SetValue(_coreEventData->StageProgressPart());
    OnTimerChanged(_activeEventData);
}

void HubCoreEventButton::OnClicked() {
    // While a game or a task is starting a tap is dropped, so that the event screen does not open
    // in the middle of the start.
    if (!_mainScreen->CanUseButton() || GameManager::Instance()->IsStartingGame ||
        TaskController::Instance()->IsStartingTask())
        return;
    GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
}

} // namespace Quillmere
