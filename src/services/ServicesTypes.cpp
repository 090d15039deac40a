/*
 * Enters the types of the services into the registry that the caller passes in. The list mixes
 * scene components, such as FakeAd and BannerBehaviour, with settings records, such as
 * AdsMultiRewardConfig and BannerSettings. Plain objects without a Describe, such as AdBanner and
 * AdsInfo, are not in it.
 */
#include "core/GameTypes.h"

#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/BannerBehaviour.h"
#include "services/ads/FakeAd.h"
#include "services/ads/OfferwallButton.h"
#include "services/ads/ZampAdsManager.h"
#include "services/cloud/FacebookManager.h"
#include "services/dlc/CheckForDownloadDlc.h"
#include "services/dlc/DLCBackdownloader.h"
#include "services/dlc/DLCConfig.h"
#include "services/dlc/DLCDownloader.h"
#include "services/dlc/DLCManagerCreator.h"
#include "services/dlc/SampleLoadScene.h"
#include "services/outside/LakeVideo.h"
#include "services/outside/StoreSheet.h"
#include "services/publisher/BriskoController.h"
#include "services/publisher/ButtonFacebookPage.h"
#include "services/publisher/ProcessDeepLink.h"
#include "services/publisher/RateUsData.h"
#include "services/publisher/ZampSocialButtons.h"
#include "services/remote/IncomingData.h"
#include "services/remote/RemoteConfigSettings.h"
#include "services/screens/FacebookConnectScreen.h"
#include "services/screens/RateUsScreen.h"
#include "services/screens/ScreenFacebookConfirmation.h"
#include "services/screens/ScreenFacebookDisconnect.h"

namespace Quillmere {

// The calls are chained, so the whole list is one statement and a new type is one more link before
// the semicolon. The names stand in alphabetical order. BannerSettings needs no include of its
// own, because it is declared beside AdsMultiRewardConfig, whose header also brings in the
// interstitial and reward video settings.
void RegisterServicesTypes(TypeRegistry& types) {
    types.Add<AdsMultiRewardConfig>()
        .Add<BannerBehaviour>()
        .Add<BannerSettings>()
        .Add<BriskoController>()
        .Add<ButtonFacebookPage>()
        .Add<CheckForDownloadDlc>()
        .Add<DLCBackdownloader>()
        .Add<DLCConfig>()
        .Add<DLCDownloader>()
        .Add<DLCManager>()
        .Add<DLCManagerCreator>()
        .Add<FacebookConnectScreen>()
        .Add<FacebookManager>()
        .Add<FakeAd>()
        .Add<IncomingData>()
        .Add<InterstitialSettings>()
        .Add<LakeVideo>()
        .Add<OfferwallButton>()
        .Add<ProcessDeepLink>()
        .Add<RateUsData>()
        .Add<RateUsScreen>()
        .Add<RemoteConfigSettings>()
        .Add<RewardVideoSettings>()
        .Add<SampleLoadScene>()
        .Add<ScreenFacebookConfirmation>()
        .Add<ScreenFacebookDisconnect>()
        .Add<StoreSheet>()
        .Add<ZampAdsManager>()
        .Add<ZampSocialButtons>();
}

} // namespace Quillmere
