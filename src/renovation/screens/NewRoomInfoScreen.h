/*
 * Declares a screen that also creates the info bubbles of its boxes. It passes itself to
 * HouseRewardBoxes as their creator, and its two bubble overrides supply the template and put a
 * new bubble in its place. The scene references have to be set before the screen is shown, as they
 * are used without checks.
 */
#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardItemInfo.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "renovation/screens/HouseRewardBoxes.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class HomeConfig;
class RenovationBalanceConfig;
class RenovationRewardView;

// The house in renovation: how far it is, and what it brings.
class NewRoomInfoScreen : public GUIScreen, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override { ShowAsync(); }
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    Task<> ShowAsync();
    Task<> OnTapToContinueClicked();
    void SetupData();
    void SetupLables();
    void SetupSlider();
    std::vector<Shared<RewardItemInfo>> OrderedRewards() const;
    void SetupRewardView();

    Ref<InfoPanel> _giftInfoPanelPrefab;
    Ref<Animator> _animator;
    Ref<Button> _tapToContinueButton;
    Ref<Text> _homeNameLabel;
    Ref<Slider> _slider;
    Ref<Object> _sliderImage, _leftPosition, _rightPosition, _bubbleContainer;
    // In order along the bar. The last one is for the finished house, so the list must not be
    // empty.
    std::vector<Ref<ProgressbarMiniBox>> _boxButtons;
    Ref<Object> _bottomRowReward;
    std::vector<Ref<RenovationRewardView>> _rewardButtons;
    std::vector<RewardTypeEnum> _rewardOrder; // others come first

    Shared<RenovationBalanceConfig> _renovationBalanceConfig;
    // Taken anew on each show, while the balance config above is fetched once on creation.
    Shared<HomeConfig> _homeConfig;
    Shared<HouseBalance> _houseBalance;
};

} // namespace Quillmere
