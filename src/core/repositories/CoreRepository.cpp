/*
 * Makes the records of level play in steps: four that need no input in the first start-up pass,
 * then the event data in the second, when the save and the configuration can be read. The daily
 * level waits until somebody asks for it.
 */
#include "core/repositories/CoreRepository.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/DailyLevelInfo.h"
#include "events/CoreEventsData.h"
#include "level/GeneralCoreInfo.h"
#include "level/ScoreData.h"
#include "level/SessionGameBoardInfo.h"

namespace Quillmere {

CoreRepository::CoreRepository() = default;
// Defined here, where the owned classes are complete and can be destroyed.
CoreRepository::~CoreRepository() = default;

void CoreRepository::Initialize() {
    ScoreData = MakeOwned<Quillmere::ScoreData>();
    GeneralCoreInfo = MakeOwned<Quillmere::GeneralCoreInfo>();
    CommonGameBoard = MakeOwned<SessionGameBoardInfo>();
    WordConnectGameBoard = MakeOwned<SessionGameBoardInfo>();
}

void CoreRepository::OnDataInitialized(DataController& dataController) {
    CoreEventData = MakeOwned<CoreEventsData>(dataController.SerializableCoreEventData(),
                                              RepositoryBase::ConfigRepository().CoreEvents);
    // The controller gets a bare pointer, so CoreEventData must not be replaced while it is
    // registered.
    dataController.AppeandSerializableData(CoreEventData.get());
}

DailyLevelInfo& CoreRepository::DailyLevelInfo() {
    if (!_dailyLevelInfo)
        _dailyLevelInfo =
            MakeOwned<Quillmere::DailyLevelInfo>(RepositoryBase::ConfigRepository().DailyLevels());
    return *_dailyLevelInfo;
}

} // namespace Quillmere
