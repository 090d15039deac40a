/*
 * Picks where the player is led next from a given position. IsAvailableUserFlow only asks whether
 * some flow fits, while NextFlow runs the first that does. Both rely on UserFlow::IsAvailable,
 * which checks the flow's own lock, start and conditions and then what its target needs, such as a
 * level or story task that can be paid for. Nothing is kept between the two calls, so NextFlow
 * checks anew and does nothing when no flow fits any more.
 */
#include "ui/tutorial/NewUserFlowConfig.h"

#include "core/GameManager.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Log.h"
#include "renovation/Renovation.h"
#include "story/EventsHolder.h"
#include "story/TaskController.h"
#include "story/journal/GameTaskButtonInfo.h"
#include "ui/screens/MainScreen.h"

#include <algorithm>

namespace Quillmere {

void NewUserFlowConfig::UserFlow::Describe(TypeBuilder& type) {
    FIELDS(type, UserFlow, _isLock, _stepDescription, _startFlowPosition, _nextFlowPosition, conditions);
}

void NewUserFlowConfig::Describe(TypeBuilder& type) { FIELDS(type, NewUserFlowConfig, _userFlows); }

bool NewUserFlowConfig::UserFlow::IsAvailable(GameFlowPositionType start) const {
    if (_isLock || _startFlowPosition != start || !TutorialCondition::AllCompleted(conditions)) return false;
    // Written once the flow's own conditions hold, even if the check of its target below then
    // refuses it.
    Log::Info("USER FLOW. Description: {}", _stepDescription);
    auto currency = Service<CurrencyService>();
    if (_nextFlowPosition == GameFlowPositionType::Level)
        return GameManager::Instance()->IsCanStartGame() && currency->CanPayLevel();
    if (_nextFlowPosition != GameFlowPositionType::Story) return true;
    // Only the first task counts: at a cost of 3, CanSpentCurrency is asked about 2. An empty list
    // makes the flow unavailable.
    auto tasks = TaskController::Instance()->LoadTasksInformation();
    // One short will do.
    return !tasks.empty() && currency->CanSpentCurrency(tasks.front()._currencyType, tasks.front().cost - 1);
}

static void StartStoryTask() {
    EventsHolder::OnBlockAutoOpeningJournal(true);
    auto controller = TaskController::Instance();
    auto tasks = controller->LoadTasksInformation();
    // The index has to be on the controller before the story level starts. The list is loaded anew
    // here, so it is tested for being empty again.
    controller->PlayTaskIndexInGroup = tasks.empty() ? 0 : tasks.front().indexInGroup;
    controller->StartStoryLevel({}, true);
}

// Checks nothing by itself; NextFlow calls it only for a flow that has just been found available.
void NewUserFlowConfig::UserFlow::Run() const {
    Log::Info("USER FLOW. Show {} from {}. Description: {}", NameOf(_nextFlowPosition),
              NameOf(_startFlowPosition), _stepDescription);
    switch (_nextFlowPosition) {
    case GameFlowPositionType::Level: return GameManager::Instance()->FastPlayLevel(true);
    case GameFlowPositionType::Story: return StartStoryTask();
    case GameFlowPositionType::Renovation:
        return Renovation::Instance()->StartRenovationTask(Renovation::Instance()->CurrentHomeIndex());
    case GameFlowPositionType::Journal: return EventsHolder::OnJournalLoading();
    case GameFlowPositionType::Hub:
        return GameManager::Instance()->ShowScreenAfterFakeLoading<MainScreen>(true, {}, GameTypeEnum::None);
    case GameFlowPositionType::Chests: break;
    }
}

bool NewUserFlowConfig::IsAvailableUserFlow(GameFlowPositionType start) const {
    return std::ranges::any_of(_userFlows, [=](auto& flow) { return flow.IsAvailable(start); });
}

void NewUserFlowConfig::NextFlow(GameFlowPositionType start) const {
    // Order decides: while an earlier flow with the same start is available, later ones don't get
    // their turn.
    auto flow = std::ranges::find_if(_userFlows, [=](auto& one) { return one.IsAvailable(start); });
    if (flow != _userFlows.end()) flow->Run();
}

} // namespace Quillmere
