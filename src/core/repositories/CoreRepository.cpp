#include "core/repositories/CoreRepository.h"

#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"

namespace Quillmere {

void CoreRepository::Initialize() {
    ScoreData = MakeOwned<Quillmere::ScoreData>();
    GeneralCoreInfo = MakeOwned<Quillmere::GeneralCoreInfo>();
    CommonGameBoard = MakeOwned<SessionGameBoardInfo>();
    WordConnectGameBoard = MakeOwned<SessionGameBoardInfo>();
}

void CoreRepository::OnDataInitialized(DataController& dataController) {
    CoreEventData = MakeOwned<CoreEventsData>(dataController.SerializableCoreEventData(),
                                              RepositoryBase::ConfigRepository().CoreEvents);
    dataController.AppeandSerializableData(CoreEventData.get());
}

DailyLevelInfo& CoreRepository::DailyLevelInfo() {
    if (!_dailyLevelInfo)
        _dailyLevelInfo =
            MakeOwned<Quillmere::DailyLevelInfo>(RepositoryBase::ConfigRepository().DailyLevels());
    return *_dailyLevelInfo;
}

} // namespace Quillmere
