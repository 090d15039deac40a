#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

class CoreEventsData;
class DailyLevelInfo;
class GeneralCoreInfo;
class ScoreData;
class SessionGameBoardInfo;

// Records of the level in play, and the live events.
class CoreRepository : public IRepository {
public:
    CoreRepository();
    ~CoreRepository() override;

    Owned<Quillmere::ScoreData> ScoreData;
    Owned<Quillmere::GeneralCoreInfo> GeneralCoreInfo;
    Owned<SessionGameBoardInfo> CommonGameBoard, WordConnectGameBoard;
    Owned<CoreEventsData> CoreEventData;

    void Initialize() override;
    void OnDataInitialized(DataController& dataController) override;
    Quillmere::DailyLevelInfo& DailyLevelInfo(); // of the day on which it was first asked for

private:
    Owned<Quillmere::DailyLevelInfo> _dailyLevelInfo;
};

} // namespace Quillmere
