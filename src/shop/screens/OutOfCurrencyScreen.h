#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "services/ads/OfferwallButton.h"
#include "shop/offers/AdsOfferInfo.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Offers a video for what the player lacks, on the way out of the screen that sells it.
class OutOfCurrencyScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

    // Takes the place of the screen that is left. False when there is nothing to offer now.
    static bool TryShowFor(Ref<GUIScreen> left, Ref<AdsOfferInfo> adsOfferInfo,
                           Shared<AdsOfferSettings> adsOfferSettings);

    void Initialize(Ref<AdsOfferInfo> adsOfferInfo, Shared<AdsOfferSettings> adsOfferSettings) {
        auto type = adsOfferSettings->_rewardType;
        Initialize(std::move(adsOfferInfo), std::move(adsOfferSettings), type);
    }
    void Initialize(Ref<AdsOfferInfo> adsOfferInfo, Shared<AdsOfferSettings> adsOfferSettings,
                    RewardTypeEnum rewardType);

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    void SetupView();
    Task<> ShowAsync();
    Task<> HideScreenAsync();
    Task<> MoveToPointPlayButtonAsync(bool leftPoint);
    void OnGetButtonClicked();
    void OnCloseButtonClicked();
    Task<> OnRewardedVideoCompleted();
    void OnFlyCompleted();
    void EarnReward(bool isCurrency);

    Ref<CanvasGroup> _canvasGroup;
    float _fadeDuration = 0.25f;
    Ref<Image> _titleIcon, _currencyIcon;
    Ref<Text> _titleLabel, _descriptionLabel, _rewardCountLabel;
    Ref<Button> _closeButton, _getButton;
    Ref<OfferwallButton> _offerwallObj;
    Ref<Object> _playButtonTransform, _playButtonLeftPoint, _playButtonRightPoint; // where boosters fly
    float _playButtonAnimationDuration = 0.3f;
    Ref<Animator> _rewardGlow;

    Ref<AdsOfferInfo> _adsOfferInfo;
    Shared<AdsOfferSettings> _adsOfferSettings;
    RewardTypeEnum _rewardType{};
};

} // namespace Quillmere
