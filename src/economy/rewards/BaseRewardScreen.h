#pragma once

#include "core/data/ShopEnums.h"
#include "economy/rewards/IRewardScreen.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "engine/animation/Particles.h"
#include "engine/ui/Image.h"
#include "ui/GUIScreen.h"
#include "ui/RewardVideoOffer.h"

namespace Quillmere {

// Base of the screens that hand out a reward box. A rewarded video multiplies the box or adds to it. A
// derived screen does the following each time:
//     SetupAdsData(RewardVideoEntryPoint::ChapterComplete, box);
//     BaseRewardScreen::OnShow();
//     _rewardBoxContainer->Init(box, ScreenName, "");
//     _rewardBoxContainer->Show(RewardBoxType::Red, {this, &BaseRewardScreen::OnExitFromRewardContainer},
//                               TypeOpenBox::TapOpenBox);
class BaseRewardScreen : public GUIScreen, public IRewardScreen {
public:
    Event<> ClaimClicked, AdsCompleted;

    static void Describe(TypeBuilder& type);
    void OnExitFromRewardContainer() override;
    bool AdsRewardActive() const { return _AdsRewardActive; }

protected:
    void OnScreenCreated() override;
    void OnEnable() override { _pressed = false; }
    void OnShow() override;
    virtual void OnExitFromRewardContainerDelayEnd() = 0; // leaves the screen; the game saves after it

    void SetupAdsData(RewardVideoEntryPoint entryPoint, const Shared<RewardBox>& reward);

    Ref<Animator> _screenAnimator;
    Ref<RewardBoxContainer> _rewardBoxContainer;
    Ref<Text> _titleText;
    bool _AdsRewardActive = false;

private:
    static constexpr const char *_BUTTONS_BOOL_KEY = "buttons", *_DISAPPEAR_BOOL_KEY = "disappear";

    void OnRewardBoxOpened();
    void OnClaimButtonClicked();
    Task<> OnAdsButtonClicked();
    void OnRewardedVideoCompleted();

    Ref<Particles> _confetti;
    Ref<NoInternetPanel> _noInternetPanel;
    Ref<Button> _claimButton, _adsButton;
    Ref<Image> _adsButtonImage;
    Ref<AdsButtonView> _adsButtonView;
    RewardVideoOffer _video;
    Shared<RewardItemInfo> _adsRewardInfo;
    RewardVideoEntryPoint _entryPoint{};
    bool _pressed = false;
};

} // namespace Quillmere
