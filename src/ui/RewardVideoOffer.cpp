/*
 * Offers a rewarded video at one entry point, from the look of its button to the watching itself.
 * Init must come first, since the rest works on the info and settings it stores. CanShow is also
 * the test that there are settings, which Settings and ShowOn use without a check of their own.
 */
#include "ui/RewardVideoOffer.h"

#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/platform/Device.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/ads/RewardVideoPointInfo.h"
#include "services/ads/RewardVideoSettings.h"
#include "services/ads/ZampAdsManager.h"
#include "services/publisher/PluginInitializer.h"
#include "ui/AdsButtonView.h"
#include "ui/NoInternetPanel.h"

#include <fmt/format.h>

namespace Quillmere {

void RewardVideoOffer::Init(RewardVideoEntryPoint entryPoint) {
    _entryPoint = entryPoint;
    _info = RepositoryBase::AdsRepository().RewardVideoInfo->GetPointInfo(entryPoint);
    const auto& ads = RepositoryBase::ConfigRepository().AdsReward;
    _settings = ads->_rewardVideoSettings->GetPointSettings(entryPoint);
}

const RewardVideoPointSettings& RewardVideoOffer::Settings() const { return *_settings; }
bool RewardVideoOffer::CanShow() const { return _settings && _info->CanShowRewardVideo(); }

void RewardVideoOffer::ShowOn(AdsButtonView& button, int additionalCount) const {
    // A multiplier of 2 reads x2 and leaves additionalCount unused; without one, a count of 5
    // reads +5.
    button.SetActiveStatus(true).SetLabelText(_settings->_useMultiplier
                                                  ? fmt::format("x{}", _settings->_multiplierNumber)
                                                  : fmt::format("+{}", additionalCount));
    // The label is set by now, so a cooldown just makes the button inactive and starts its timer.
    if (_info->IsCoolDownActive()) button.SetActiveStatus(false).StartTimer(_info->CoolDownSeconds());
}

Task<bool> RewardVideoOffer::Watch(Ref<NoInternetPanel> noInternetPanel, std::string placement) {
    if (!ZampAdsManager::Instance()->IsAvailableRewarded()) {
        // The panel is told whether the device is offline, as a video can be missing with a
        // connection too.
        noInternetPanel->Activate(!Device::IsOnline());
        co_return false;
    }
    // Asked again, since time has passed since the button was drawn.
    if (_info->IsCoolDownActive()) co_return false;
    co_return co_await Service<AdsEntryPointService>()->HandleRewardVideoPoint(_entryPoint, placement);
}

} // namespace Quillmere
