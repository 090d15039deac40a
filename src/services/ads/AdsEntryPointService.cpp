/*
 * Stands between the points of the game and the ZampAdsManager: it checks the settings before an
 * interstitial and keeps the record of reward videos after one. OnSceneLoading has to run first,
 * because both handlers use the references it fetches.
 */
#include "services/ads/AdsEntryPointService.h"

#include "core/StringParser.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/ads/ZampAdsManager.h"
#include "services/publisher/PluginInitializer.h"

namespace Quillmere {

void AdsEntryPointService::OnSceneLoading() {
    _rewardVideoInfo = RepositoryBase::AdsRepository().RewardVideoInfo.get();
    _interstitialInfo = RepositoryBase::AdsRepository().InterstitialInfo.get();
    _interstitialSettings = RepositoryBase::ConfigRepository().AdsReward->_interstitialSettings;
}

void AdsEntryPointService::HandleInterstitialPoint(InterstitialEntryPoint entryPoint) {
    auto settings = _interstitialSettings->GetInterstitialSettingsContainer(entryPoint);
    // A point with no settings shows nothing.
    if (!settings || !settings->IsAchievementCondition()) return;
    // The counter goes back to zero in the callback and not at the request, so asking alone does
    // not restart the interval. The type is copied because the settings are local to this call.
    Action shown(this, [this, type = settings->_gameLevelsType] {
        if (int* inRow = _interstitialInfo->InRow(type)) *inRow = 0;
    });
    ZampAdsManager::Instance()->ShowInterstitial(StringParser::NameFormation(NameOf(entryPoint)), shown);
}

Task<bool> AdsEntryPointService::HandleRewardVideoPoint(RewardVideoEntryPoint entryPoint,
                                                        std::string placement) {
    auto point = _rewardVideoInfo->GetPointInfo(entryPoint);
    // Both callbacks finish the same completion, so either outcome resumes the wait below.
    Completion<bool> watched;
    ZampAdsManager::Instance()->ShowRewarded(Action::Free([watched] { watched.Finish(true); }),
                                             Action::Free([watched] { watched.Finish(false); }), placement);
    bool isWatched = co_await watched;
    // Only a watched video is recorded. A point without info still returns its result to the
    // caller.
    if (isWatched && point) {
        point->IncreaseShowCount();
        point->SetShowTime();
    }
    co_return isWatched;
}

} // namespace Quillmere
