#pragma once

#include "core/data/RewardItemInfo.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "ui/RewardVideoOffer.h"

namespace Quillmere {

// The rewarded video that multiplies the reward of a completed combo, or adds something to it.
class ComboRewardVideo : public Component {
public:
    Event<> Rewarded;

    static void Describe(TypeBuilder& type);
    void SetupAdsReward(const Shared<RewardItemInfo>& comboReward); // none without a combo
    void Hide();
    Task<> TryShowVideoReward(std::string screenName);
    Ref<Button> AdsOfferButton() const { return _adsOfferButton; }

private:
    static constexpr auto _REWARD_VIDEO_ENTRY_POINT = RewardVideoEntryPoint::LevelComplete;

    void OnRewardVideoCompleted(const std::string& screenName);

    Ref<Button> _adsOfferButton;
    Ref<AdsButtonView> _adsButtonView;
    Ref<Image> _adsCurrencyIcon;
    Ref<NoInternetPanel> _noInternetPanel;
    RewardVideoOffer _video;
    Shared<RewardItemInfo> _comboReward, _watched; // the latter is offered no second video
};

} // namespace Quillmere
