#include "core/repositories/AdsRepository.h"

#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"

namespace Quillmere {

void AdsRepository::OnDataInitialized(DataController& dataController) {
    RewardVideoInfo = MakeOwned<Quillmere::RewardVideoInfo>(
        RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings,
        dataController.SerializableRewardVideoInfo(), dataController.GetGameData(),
        RepositoryBase::CoreRepository().GeneralCoreInfo.get());
    dataController.AppeandSerializableData(RewardVideoInfo.get());
}

} // namespace Quillmere
