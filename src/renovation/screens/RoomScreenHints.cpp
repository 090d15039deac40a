/*
 * Points the player at what to do next, by arrows after a pause or by tutorial steps. A press
 * while the controls are shown restarts a one second timer, and when it runs out JumpArrow loops
 * over the room task, the chests and the level button. StopSmartHints clears arrows and loop
 * together. The tutorial methods pick the first step that fits the state of the screen, and hints
 * stay away while a tutorial is shown.
 */
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/data/Log.h"
#include "engine/ui/Pointer.h"
#include "renovation/Renovation.h"
#include "renovation/room/BuildRoomItemButton.h"
#include "renovation/screens/ChooseVariantPanel.h"
#include "renovation/screens/RoomScreen.h"
#include "story/hub/TaskConfirm.h"
#include "ui/PlayGameButton.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintJumper.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void RoomScreen::OnFrame() {
    if (_isShowedUI && Pointer::AnyPress()) StartCheckInactivity();
}

// Before its first cleaning the game points at that alone.
bool RoomScreen::AreHintsAllowed() const {
    return Renovation::Instance()->IsRoomClean(0, 0) && !TutorialManager::Instance()->IsShowTutorial();
}

// Stops the old timer before starting a new one, so repeated presses push the hints back instead
// of starting several loops.
void RoomScreen::StartCheckInactivity() {
    if (!AreHintsAllowed()) return;
    StopSmartHints();
    _inactivity.Stop();
    _inactivity = cr_CheckInactivity();
}

Routine RoomScreen::cr_CheckInactivity() {
    co_await Seconds(1);
    StartSmartHints();
}

void RoomScreen::StartSmartHints() {
    // Asked again because a tutorial may have started during the one second wait.
    if (!AreHintsAllowed()) return;
    Log::Info("StartSmartHints");
    _hints.Stop();
    _hints = JumpArrow();
}

// Hides the arrows as well as stopping the loop, because a loop stopped in the middle of pointing
// would not take its arrow away.
void RoomScreen::StopSmartHints() {
    if (_currentRoom) _currentRoom->StopSmartHint();
    _chestHint->Disappearance();
    _gameLevelsHint->Disappearance();
    _hints.Stop();
}

Routine RoomScreen::JumpArrow() {
    const auto& settings = RepositoryBase::ConfigRepository().SmartHints->hintsRenovations;
    float period = settings.arrowAppiarancePeriod, pause = settings._waitArrowsTime;
    // Task and energy are read once per loop start, chests on each pass. A change in currency or
    // energy therefore shows after the hints restart.
    bool isTaskReady = _currentRoom && _currentRoom->IsEnoughCurrencyToAnyActiveTask();
    auto data = DataController::Instance();
    bool canPlay =
        data->GetGameData()->CurrentEnergy >= RepositoryBase::ConfigRepository().Balance->_startingGameCost;
    while (Host().IsActiveInScene()) {
        bool hasPointed = false;
        bool isChestReady = data->ChestDataHandler().IsAnyChestAvailable();
        if (!TutorialManager::Instance()->IsShowTutorial() && CanUseButton()) {
            if (isTaskReady) {
                hasPointed = true;
                co_await _currentRoom->ShowSmartHint(true, period);
                co_await Seconds(static_cast<double>(pause));
            }
            // Chests are pointed at only when energy is short, levels only when no task can be
            // paid. With a task and a chest ready and no energy, the task comes first and then the
            // chest; with energy, just the task.
            if (isChestReady && !canPlay) {
                hasPointed = true;
                co_await PointAt(PriorityType::Chests, period, pause);
            } else if (canPlay && !isTaskReady) {
                hasPointed = true;
                co_await PointAt(PriorityType::GameLevels, period, pause);
            }
        }
        // Keeps the loop waiting on passes that point at nothing. Without it such a pass would
        // never suspend and would block the game.
        if (!hasPointed) co_await Seconds(static_cast<double>(period));
    }
}

// A type other than Chests points at the level button. One call lasts 0.2 seconds plus period plus
// pause.
Routine RoomScreen::PointAt(PriorityType type, float period, float pause) {
    bool isChest = type == PriorityType::Chests;
    (isChest ? _chestHintJumper : _gameHintJumper)->Jump();
    co_await Seconds(0.2);
    co_await (isChest ? _chestHint : _gameLevelsHint)->PointFor(period);
    co_await Seconds(static_cast<double>(pause));
}

// Steps that do not fit this screen now are passed over, and the first that can be shown ends the
// search.
bool RoomScreen::TryShowTutorials() {
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow())
        if (TryShowTutorial(step)) return true;
    return false;
}

bool RoomScreen::TryShowTutorial(const Ref<GameTutorialStep>& step) {
    TutorialManager::Targets targets;
    switch (step->stepType) {
    case TutorialType::Start_Game_Level_Tap: targets.buttons = {_playGameButton->GetButton()}; break;
    case TutorialType::Task_Tap:
        // The step points at the first build button, so without a room or buttons it must wait;
        // front() on an empty list is undefined.
        if (!_currentRoom || _currentRoom->BuildItemButtons().empty()) return false;
        targets.lifted = {&_currentRoom->BuildItemButtons().front()->Host()};
        targets.buttons = {_currentRoom->BuildItemButtons().front()->GetButton()};
        break;
    case TutorialType::TaskInScreenTasks:
        if (_chooseVariantPanel->IsShow()) return false;
        break;
    case TutorialType::OpenFeature:
        if (step->stepIndex != 2 || !_chooseVariantPanel->IsShow()) return false;
        break;
    default: return false;
    }
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets);
    return true;
}

// Handles the InteractiveTask steps, which TryShowTutorial rejects by its default case. It is
// tried from ShowTaskConfirm, because step 1 moves a cursor in the confirmation bubble.
bool RoomScreen::TryShowInteractiveTutorial() {
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        if (step->stepType != TutorialType::InteractiveTask) continue;
        if (step->stepIndex == 1) _taskConfirmContainer->Bubble()->StartTutorialCursor();
        TutorialManager::Instance()->ShowLiftedTutorial(step, {});
        return true;
    }
    return false;
}

} // namespace Quillmere
