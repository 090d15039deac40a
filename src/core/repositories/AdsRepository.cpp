#include "core/repositories/AdsRepository.h"

#include "core/save/DataController.h"

namespace Quillmere {

void AdsRepository::OnDataInitialized(DataController& dataController) {
    RewardVideoInfo = MakeOwned<Quillmere::RewardVideoInfo>(dataController.SerializableRewardVideoInfo());
    dataController.AppeandSerializableData(RewardVideoInfo.get());
}

} // namespace Quillmere
