/*
 * Waits for a while in the hub, then points in turn at what the player can do, round after round
 * until it is stopped. One routine does the waiting, a second runs the rounds and a third makes a
 * single jump with its arrow. Each has its own field, so that StopWaitForHints can end them at any
 * stage.
 */
#include "ui/hub/HubSmartHints.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/async/Scheduler.h"
#include "story/MainStory.h"
#include "ui/tutorial/SmartHintsConfig.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

static const SmartHintsConfig::SmartHintsHub& Settings() {
    return RepositoryBase::ConfigRepository().SmartHints->hintsHub;
}

void HubSmartHints::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubSmartHints, _gameLevelsHint, _storyLevelsHint, _chestHint,
           _gameHintJumper, _storyHintJumper, _chestHintJumper);
}

void HubSmartHints::StartWaitForHints() {
    if (Settings().isLock || !GameManager::Instance()->IsCanStartGame() || !IsRunning()) return;
    _wait = SmartHintCoroutine();
}

void HubSmartHints::RestartWaitForHints() {
    StopWaitForHints();
    StartWaitForHints();
}

void HubSmartHints::StopWaitForHints() {
    // SmartHintCoroutine starts the arrows without waiting for them, so stopping _wait alone would
    // leave them running.
    for (const Routine& running : {_wait, _arrows, _pointing}) running.Stop();
    for (const auto& arrow : {_gameLevelsHint, _storyLevelsHint, _chestHint}) arrow->FastDisappearance();
}

Routine HubSmartHints::SmartHintCoroutine() {
    if (DataController::Instance()->GetGameData()->CurrentLevel < Settings().startLevel) co_return;
    co_await Seconds(Settings().timeWaitForArrow);
    _arrows = ShowArrows();
}

Routine HubSmartHints::ShowArrows() {
    constexpr int levelOfStoryLesson = 4; // which leads to the tasks by itself
    auto data = DataController::Instance();
    auto& chests = data->ChestDataHandler();
    // Chest and tasks are judged once, before the rounds begin, so a chest that becomes ready
    // later counts only after a restart. Whether a level can be paid is asked anew in each round.
    bool isChestReady = chests.IsActiveChest() && chests.CheckChestTime() <= 0;
    bool isTaskReady = MainStory::Instance()->CurrentStoryLevel() &&
                       MainStory::Instance()->IsEnoughCurrencyToAnyActiveStoryTasks() &&
                       data->GetGameData()->CurrentLevel != levelOfStoryLesson;
    for (;;) {
        while (TutorialManager::Instance()->IsShowTutorial()) co_await Seconds(1);
        bool canPlay = Service<CurrencyService>()->CanPayLevel();
        // The chest is pointed at only when the player cannot pay for a level; otherwise the game
        // button takes its turn.
        if (isChestReady && !canPlay) co_await (_pointing = Point(_chestHintJumper, _chestHint));
        if (canPlay) co_await (_pointing = Point(_gameHintJumper, _gameLevelsHint));
        if (isTaskReady) co_await (_pointing = Point(_storyHintJumper, _storyLevelsHint));
        // With nothing to point at, this is the only wait in the round. Without it the loop would
        // spin and never give the frame back.
        if (!isChestReady && !canPlay && !isTaskReady) co_await Seconds(Settings().arrowAppiarancePeriod);
    }
}

Routine HubSmartHints::Point(Ref<SmartHintJumper> jumper, Ref<SmartHintArrow> arrow) {
    jumper->Jump();
    co_await Seconds(0.2);
    co_await arrow->PointFor(Settings().arrowAppiarancePeriod);
    co_await Seconds(Settings()._waitArrowsTime);
}

} // namespace Quillmere
