#pragma once

#include "core/repositories/IRepository.h"
#include "events/CoreEventsData.h"
#include "level/GeneralCoreInfo.h"
#include "level/ScoreData.h"
#include "level/SessionGameBoardInfo.h"

namespace Quillmere {

// Records of the level in play, and the live events.
class CoreRepository : public IRepository {
public:
    Owned<Quillmere::ScoreData> ScoreData;
    Owned<Quillmere::GeneralCoreInfo> GeneralCoreInfo;
    Owned<SessionGameBoardInfo> CommonGameBoard, WordConnectGameBoard;
    Owned<CoreEventsData> CoreEventData;

    void Initialize() override;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
