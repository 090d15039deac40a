#include "core/GameTypes.h"

#include "services/CheckForDownloadDlc.h"
#include "services/DLCManager.h"
#include "services/FacebookManager.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/BannerBehaviour.h"
#include "services/ads/FakeAd.h"
#include "services/ads/OfferwallButton.h"
#include "services/ads/ZampAdsManager.h"

namespace Quillmere {

void RegisterServicesTypes(TypeRegistry& types) {
    types.Add<AdsMultiRewardConfig>()
        .Add<BannerBehaviour>()
        .Add<CheckForDownloadDlc>()
        .Add<DLCManager>()
        .Add<FacebookManager>()
        .Add<FakeAd>()
        .Add<OfferwallButton>()
        .Add<ZampAdsManager>();
}

} // namespace Quillmere
