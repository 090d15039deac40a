/*
 * Creates the ad counters in two stages. The interstitial part needs nothing and comes first; the
 * rewarded video part waits for the saved data and for the configuration and core repositories.
 */
#include "core/repositories/AdsRepository.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/GeneralCoreInfo.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/InterstitialInfo.h"
#include "services/ads/RewardVideoInfo.h"

namespace Quillmere {

// Defined here, where the types behind the Owned members are complete; the header merely declares
// them.
AdsRepository::AdsRepository() = default;
AdsRepository::~AdsRepository() = default;

void AdsRepository::Initialize() { InterstitialInfo = MakeOwned<Quillmere::InterstitialInfo>(); }

void AdsRepository::OnDataInitialized(DataController& dataController) {
    // AdsReward must have been taken by ConfigRepository::Initialize before this runs. The type is
    // qualified because the member of the same name hides it.
    RewardVideoInfo = MakeOwned<Quillmere::RewardVideoInfo>(
        RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings,
        dataController.SerializableRewardVideoInfo(), dataController.GetGameData(),
        RepositoryBase::CoreRepository().GeneralCoreInfo.get());
    // Hands over a plain pointer; ownership stays with the repository.
    dataController.AppeandSerializableData(RewardVideoInfo.get());
}

} // namespace Quillmere
