#pragma once

#include "core/services/BaseService.h"
#include "events/CoreEventsData.h"
#include "services/analytics/AnalyticsEnums.h"

#include <map>

namespace Quillmere {

class AnalyticsService;
class MainScreen;
class ScreenLevelCompleted;
class SessionGameBoardInfo;

// The schedule of the live events: chooses the next one, hands it what was collected in won levels, and
// ends it. Where the player's attention is needed, the info screen calls.
class CoreEventsService : public BaseService {
public:
    void Initialize() override;
    void OnSceneLoading() override;
    void Dispose() override;

    Ref<ActiveEventData> ActivateEvent(); // the one that waits
    void CompleteActiveEventStage();
    void CompleteActiveEvent();
    void CalculateActiveEventStageTransition();
    void TakeBackLevel(); // the one just won: it is played again
    void RuntimeCalculation();

private:
    void Subscribe();
    void Unsubscribe();
    void Setup();
    void DropForbiddenEvent();
    void SetupLaunchOrder();
    void SetExpiredWhenOver();
    void ChooseNextEvent();
    void MoveProgressToStage();
    Task<> WaitUntilEventExpired();
    void StartExpiryWait();
    void ShowExpiredEvent(const ActiveEventData& run);
    void SendEvent(Events name, bool withStage);

    std::map<std::string, Task<>> _expiryWaits; // by event
    Ref<MainScreen> _mainScreen;
    Ref<CoreEventsData> _coreEventsData;
    Ref<AnalyticsService> _analyticsService;
    Shared<CoreEventsConfig> _coreEventsConfig;
    Ref<ScreenLevelCompleted> _levelCompletedScreen;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    int _itemsOfLevel = 0; // handed over by the last one
    bool _subscribed = false;
};

} // namespace Quillmere
