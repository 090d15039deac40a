/*
 * Waits while the player rests in the hub, then nudges him again and again. Starting launches a
 * routine that checks the level, sits out the delay and hands over to an endless arrow loop. Each
 * of the two routines has its own field, so that stopping can end either stage.
 */
#include "ui/screens/HubSmartHints.h"

#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "ui/TutorialManager.h"

namespace Quillmere {

static Waiting Delay(float seconds) { return Seconds(static_cast<double>(seconds)); }

static const SmartHintsConfig::SmartHintsHub& Settings() {
    return RepositoryBase::ConfigRepository().SmartHints->hintsHub;
}

void HubSmartHints::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubSmartHints, _gameLevelsHint, _gameHintJumper);
}

void HubSmartHints::StartWaitForHints() {
    if (Settings().isLock || !GameManager::Instance()->IsCanStartGame() || !IsRunning()) return;
    _wait = SmartHintCoroutine();
}

void HubSmartHints::RestartWaitForHints() {
    // Stops first, so that the delay counts anew and no second loop runs beside the first.
    StopWaitForHints();
    StartWaitForHints();
}

void HubSmartHints::StopWaitForHints() {
    _wait.Stop();
    // The wait is over once it has started the arrows, so stopping it alone would leave them
    // running.
    _arrows.Stop();
    _gameLevelsHint->FastDisappearance();
}

Routine HubSmartHints::SmartHintCoroutine() {
    // Looked at once per start: below startLevel the routine ends, and a new start is needed to
    // ask again.
    if (DataController::Instance()->GetGameData()->CurrentLevel < Settings().startLevel) co_return;
    co_await Delay(Settings().timeWaitForArrow);
    _arrows = ShowArrows();
}

Routine HubSmartHints::ShowArrows() {
    int cost = RepositoryBase::ConfigRepository().Balance->_startingGameCost;
    for (;;) {
        while (TutorialManager::Instance()->IsShowTutorial()) co_await Seconds(1);
        // Without energy for a game the loop only waits one period and looks again, so the hints
        // begin by themselves once there is enough.
        if (Service<CurrencyService>()->CanSpentCurrency(RewardTypeEnum::Energy, cost)) {
            _gameHintJumper->Jump();
            co_await Seconds(0.2);
            co_await _gameLevelsHint->PointFor(Settings().arrowAppiarancePeriod);
            co_await Delay(Settings()._waitArrowsTime);
        } else {
            co_await Delay(Settings().arrowAppiarancePeriod);
        }
    }
}

} // namespace Quillmere
