/*
 * Decides whether an interstitial may be shown at a point of the game. InterstitialSettings finds
 * the container for the point, and its IsAchievementCondition then joins the tests: first the
 * general ones on levels, session and reward videos, then the pause and the interval, whose weight
 * depends on the type of level. Nothing is changed here; the counters and times come from the
 * repositories.
 */
#include "services/ads/InterstitialSettings.h"

#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/GeneralCoreInfo.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/ads/RewardVideoSettings.h"

#include <algorithm>
#include <limits>

namespace Quillmere {

void InterstitialPointSettings::Describe(TypeBuilder& type) {
    FIELDS(type, InterstitialPointSettings, _use, _adsEntryPoints, _useOpenFeatureLevel, _openFeatureLevel,
           _useBlockFeatureLevel, _blockFeatureLevel, _useBlockUntilPlayerCompleteNLevelsOnSession,
           _levelOnSessionToStartAds, _checkLevelIntervalBlock, _gameLevelsType, _levelInterval,
           _checkInterstitialBlock, _interstitialBlockTime, _checkRewardedVideoBlock,
           _rewardedVideoBlockTime);
}
void InterstitialSettings::Describe(TypeBuilder& type) {
    FIELDS(type, InterstitialSettings, _payerTemporaryBlockingDays, _dailyCapCondition,
           _interstitialSettingsContainers, _userCardProperty);
}

bool InterstitialPointSettings::ContainEntryPoint(InterstitialEntryPoint entryPoint) const {
    return std::ranges::find(_adsEntryPoints, entryPoint) != _adsEntryPoints.end();
}

// Strictly longer than the pause, so a show exactly that long ago still blocks.
static bool IsPast(const AdsInfo& shown, const TimeProperty& pause) {
    return shown.SecondsPassedAfterPreviousShow() > pause.TotalSeconds();
}

// Each test counts only if its switch is on. Both level bounds are inclusive: opening at 10 and
// blocking at 20 lets levels 10 to 20 through and stops 21.
bool InterstitialPointSettings::IsOpenNow() const {
    int level = DataController::Instance()->GetGameData()->CurrentLevel;
    int played = RepositoryBase::CoreRepository().GeneralCoreInfo->SessionCompletedLevelCount;
    return (!_useBlockUntilPlayerCompleteNLevelsOnSession || played >= _levelOnSessionToStartAds) &&
           (!_useOpenFeatureLevel || level >= _openFeatureLevel) &&
           (!_useBlockFeatureLevel || level <= _blockFeatureLevel) &&
           (!_checkRewardedVideoBlock ||
            IsPast(*RepositoryBase::AdsRepository().RewardVideoInfo, _rewardedVideoBlockTime));
}

bool InterstitialPointSettings::IsInterstitialPausePassed() const {
    return !_checkInterstitialBlock ||
           IsPast(*RepositoryBase::AdsRepository().InterstitialInfo, _interstitialBlockTime);
}

bool InterstitialPointSettings::IsLevelIntervalPassed() const {
    // The largest int has to leave here, since adding 1 to it below would overflow.
    if (!_checkLevelIntervalBlock || _levelInterval == std::numeric_limits<int>::max()) return true;
    const int* completed = RepositoryBase::AdsRepository().InterstitialInfo->InRow(_gameLevelsType);
    // An interval of 2 passes when the count plus 1 is a multiple of 3: at -1, where a run begins,
    // then at 2 and at 5. An interval of 0 or less divides by 1 and passes at every count.
    return !completed || (*completed + 1) % (std::max(_levelInterval, 0) + 1) == 0;
}

bool InterstitialPointSettings::IsAchievementCondition() const {
    if (!_use || !IsOpenNow()) return false;
    switch (_gameLevelsType) {
    // For Level either test is enough, and one that is switched off counts as passed. Story and
    // Renovation need both.
    case GameLevelsType::Level: return IsInterstitialPausePassed() || IsLevelIntervalPassed();
    case GameLevelsType::Story:
    case GameLevelsType::Renovation: return IsInterstitialPausePassed() && IsLevelIntervalPassed();
    }
    return true;
}

Shared<InterstitialPointSettings>
InterstitialSettings::GetInterstitialSettingsContainer(InterstitialEntryPoint entryPoint) const {
    // The first container that lists the point wins, so the order matters if two list the same
    // one.
    for (const auto& one : _interstitialSettingsContainers)
        if (one->ContainEntryPoint(entryPoint)) return one;
    return {};
}

} // namespace Quillmere
