/*
 * Waits for idle time on the room's screen and then points arrows at a task, the chests or the
 * play button. A press while the controls show restarts a wait of one second, and when that runs
 * out JumpArrow loops until it is stopped. The wait and the loop are separate routines, and Rest
 * stops both.
 */
#include "renovation/screens/room/RoomHints.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/data/Log.h"
#include "engine/ui/Pointer.h"
#include "renovation/Renovation.h"
#include "renovation/screens/RoomScreen.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintJumper.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void RoomHints::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomHints, _chestHint, _chestHintJumper, _gameLevelsHint, _gameHintJumper);
}

void RoomHints::OnFrame() {
    if (_screen->IsShowedUI() && Pointer::AnyPress()) StartCheckInactivity();
}

// Before its first cleaning the game points at that alone.
bool RoomHints::AreHintsAllowed() {
    return Renovation::Instance()->IsRoomClean(0, 0) && !TutorialManager::Instance()->IsShowTutorial();
}

void RoomHints::StartCheckInactivity() {
    if (!AreHintsAllowed()) return;
    Rest();
    _inactivity = cr_CheckInactivity();
}

void RoomHints::Rest() {
    StopSmartHints();
    _inactivity.Stop();
}

Routine RoomHints::cr_CheckInactivity() {
    co_await Seconds(1);
    StartSmartHints();
}

void RoomHints::StartSmartHints() {
    // Asked again because a tutorial may have begun during the second of waiting.
    if (!AreHintsAllowed()) return;
    Log::Info("StartSmartHints");
    _hints.Stop();
    _hints = JumpArrow();
}

void RoomHints::StopSmartHints() {
    // There may be no current room, while the two arrows outside it still have to go.
    if (auto room = _screen->CurrentRoom()) room->StopSmartHint();
    _chestHint->Disappearance();
    _gameLevelsHint->Disappearance();
    _hints.Stop();
}

Routine RoomHints::JumpArrow() {
    const auto& settings = RepositoryBase::ConfigRepository().SmartHints->hintsRenovations;
    float period = settings.arrowAppiarancePeriod, pause = settings._waitArrowsTime;
    auto room = _screen->CurrentRoom();
    // Read once before the loop, like canPlay, so a change of currency counts only after a
    // restart. The chests are asked anew in each round.
    bool isTaskReady = room && room->IsEnoughCurrencyToAnyActiveTask();
    bool canPlay = GameManager::Instance()->IsCanStartGame() && Service<CurrencyService>()->CanPayLevel();
    while (Host().IsActiveInScene()) {
        if (TutorialManager::Instance()->IsShowTutorial() || !_screen->CanUseButton()) {
            co_await Seconds(period);
            continue;
        }
        bool isChestReady = DataController::Instance()->ChestDataHandler().IsAnyChestAvailable();
        if (isTaskReady) {
            co_await room->ShowSmartHint(true, period);
            co_await Seconds(pause);
        }
        // A ready task has had its arrow above, and a chest follows it only if no level can be
        // played. With a chest and a playable level but no task, the play button wins. The last
        // branch waits because a round with nothing to point at would otherwise never give up
        // control.
        if (isChestReady && !canPlay)
            co_await PointAt(PriorityType::Chests, period, pause);
        else if (canPlay && !isTaskReady)
            co_await PointAt(PriorityType::GameLevels, period, pause);
        else if (!isTaskReady)
            co_await Seconds(period);
    }
}

Routine RoomHints::PointAt(PriorityType type, float period, float pause) {
    // A type other than Chests is treated as the game levels.
    bool isChest = type == PriorityType::Chests;
    (isChest ? _chestHintJumper : _gameHintJumper)->Jump();
    co_await Seconds(0.2);
    co_await (isChest ? _chestHint : _gameLevelsHint)->PointFor(period);
    co_await Seconds(pause);
}

} // namespace Quillmere
