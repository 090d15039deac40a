/*
 * Waits for a quiet spell on the level-completed screen and then points an arrow at what to press
 * next. StartCheckInactivity starts _wait, which runs _arrows inside it, and a press ends both and
 * starts the count again. StopSmartHints ends it for good until the next start.
 */
#include "level/screens/LevelCompletedSmartHints.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/ui/Pointer.h"
#include "level/screens/LevelCompletedTaskView.h"
#include "ui/tutorial/SmartHintsConfig.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void LevelCompletedSmartHints::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LevelCompletedSmartHints, _nextLevelButton, _taskView,
           _smartHintArrowNextLevel, _smartHintArrowFastTask, _gameHintJumper);
}

void LevelCompletedSmartHints::OnFrame() {
    // ShowArrows never returns by itself, so _wait stays unfinished while arrows show and a press
    // then still counts.
    if (Pointer::AnyPress() && !_wait.Finished()) StartCheckInactivity();
}

void LevelCompletedSmartHints::StartCheckInactivity() {
    StopSmartHints();
    // Without the next-level button there is nothing to wait for, and the call only stops what was
    // running.
    if (_nextLevelButton->IsSwitchedOn()) _wait = WaitForHints();
}

void LevelCompletedSmartHints::StopSmartHints() {
    _wait.Stop();
    _arrows.Stop();
    _smartHintArrowFastTask->Disappearance();
    _smartHintArrowNextLevel->Disappearance();
}

Routine LevelCompletedSmartHints::WaitForHints() {
    // The tutorial is checked every five seconds: if one closes after 12 seconds, the arrows start
    // at 15.
    do co_await Seconds(5);
    while (TutorialManager::Instance()->IsShowTutorial());
    _arrows = ShowArrows();
    co_await _arrows; // a touch ends them and waits anew
}

Routine LevelCompletedSmartHints::ShowArrows() {
    const auto& times = RepositoryBase::ConfigRepository().SmartHints->hintsLevelComplete;
    // Read once, so the choice of target holds until a press restarts the routine. Whether the
    // level can be paid is asked anew on each round.
    bool isTaskReady = _taskView->IsFastTaskPanelShowed();
    for (;;) {
        if (isTaskReady || Service<CurrencyService>()->CanPayLevel()) {
            if (!isTaskReady) {
                _gameHintJumper->Jump();
                co_await Seconds(0.2);
            }
            auto arrow = isTaskReady ? _smartHintArrowFastTask : _smartHintArrowNextLevel;
            co_await arrow->PointFor(times.arrowAppiarancePeriod);
            co_await Seconds(times._waitArrowsTime);
        } else {
            // This wait keeps the loop from spinning without a pause while nothing can be paid.
            co_await Seconds(times.arrowAppiarancePeriod);
        }
    }
}

} // namespace Quillmere
