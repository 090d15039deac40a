/*
 * Offers a rewarded video for a combo reward and pays the extra once it was watched.
 * SetupAdsReward keeps the reward and decides whether the offer is visible, TryShowVideoReward
 * awaits the video, and OnRewardVideoCompleted pays by the settings, raises Rewarded and saves.
 * The reward object is shared with the caller, who therefore sees a multiplied value too.
 */
#include "level/screens/ComboRewardVideo.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "level/BoosterService.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/AdsButtonView.h"
#include "ui/NoInternetPanel.h"

namespace Quillmere {

void ComboRewardVideo::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComboRewardVideo, _adsOfferButton, _adsButtonView, _adsCurrencyIcon,
           _noInternetPanel);
}

void ComboRewardVideo::SetupAdsReward(const Shared<RewardItemInfo>& comboReward) {
    _comboReward = comboReward;
    if (_comboReward) _video.Init(_REWARD_VIDEO_ENTRY_POINT);
    // CanShow is asked only with a reward at hand, since Init was skipped otherwise. The reward
    // that already had its video is turned down here.
    bool isOffered = _comboReward && _comboReward != _watched && _video.CanShow();
    Host().SetActive(isOffered);
    if (!isOffered) return;
    const auto& settings = _video.Settings();
    _video.ShowOn(*_adsButtonView, settings._additionalRewardCount);
    // A multiplier pays in the combo's own kind of reward, so the icon follows it.
    _adsCurrencyIcon->sprite = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(
        settings._useMultiplier ? _comboReward->rewardType : settings._additionalReward);
    _adsOfferButton->interactable = true;
    Host().Get<CanvasGroup>()->alpha = 1;
}

void ComboRewardVideo::Hide() {
    _adsButtonView->Dispose();
    _noInternetPanel->Deactivate();
    Tween::Fade(Host().Get<CanvasGroup>(), 0, 0.2f);
}

// The name is taken by value because it is still needed after the co_await, when the caller's
// string may be gone.
Task<> ComboRewardVideo::TryShowVideoReward(std::string screenName) {
    // Off during the video, so a second tap cannot start another.
    _adsOfferButton->interactable = false;
    bool isWatched = co_await _video.Watch(_noInternetPanel, screenName);
    if (isWatched) OnRewardVideoCompleted(screenName);
    _adsOfferButton->interactable = true;
}

void ComboRewardVideo::OnRewardVideoCompleted(const std::string& screenName) {
    const auto& settings = _video.Settings();
    _watched = _comboReward;
    auto booster = QMEnumConvertor::RewardTypeToBoosterType(settings._additionalReward);
    if (settings._useMultiplier) {
        // Only the surplus over the plain reward is earned here: a multiplier of 3 on a reward of
        // 50 adds (3 - 1) * 50 = 100.
        int added = (settings._multiplierNumber - 1) * _comboReward->rewardValue;
        Service<CurrencyService>()->WithoutNotifications().EarnCurrency(_comboReward->rewardType, added,
                                                                        EarnedSource::ComboWords, "ads");
        // Must follow the sum above, which needs the plain value: with 150 in place of 50 it would
        // add 300.
        _comboReward->MultipyValue(settings._multiplierNumber);
    } else if (booster == BoosterType::None) {
        Service<CurrencyService>()->EarnCurrency(settings._additionalReward, settings._additionalRewardCount,
                                                 screenName, "ads");
    } else {
        Service<BoosterService>()->EarnBooster(booster, settings._additionalRewardCount, screenName, "ads");
    }
    SoundManager::PlayEffect(ClipType::Coins);
    SoundManager::PlayEffect(ClipType::AppearanceCoinInLevel);
    Host().SetActive(false);
    Rewarded.Raise();
    DataController::Instance()->Save(false);
}

} // namespace Quillmere
