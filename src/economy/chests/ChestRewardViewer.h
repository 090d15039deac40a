/*
 * Declares the view that stages a chest opening and hands control back through a collect action.
 * The owner calls Init for each opening, reads ItemViews when that action runs, and calls
 * SetActive(false) once the rewards have flown off.
 */
#pragma once

#include "economy/chests/ChestReward.h"
#include "economy/rewards/UiRewardBox.h"
#include "engine/ui/Button.h"
#include "ui/RewardItemView.h"
#include "ui/RewardVideoOffer.h"

namespace Quillmere {

class AnimationInvoker;
struct ChestUIItem;

// The opening of a chest: it drops, jumps, flies open, and its contents rise. A video may multiply one of
// them before they are taken.
class ChestRewardViewer : public Component {
public:
    using Items = Array<Shared<ChestReward::ChestRewardItem>>;

    static void Describe(TypeBuilder& type);
    void Init(ChestType chestType, const Items& chestRewardItems, Action collectAction);
    void SetActive(bool active);
    void Collect();
    Task<> OnAdsClickButton();
    void PlayStartJumpBox();
    // The grant is built from these views, so they must show the final amounts by the time Collect
    // runs.
    const std::vector<Ref<RewardItemView>>& ItemViews() const { return itemsRewardViews; }

protected:
    void OnCreate() override;

private:
    static constexpr const char *_CHEST_SHOW = "SpineChest", *_FLY_REWARD = "FlyReward",
                                *_SHOW_REWARDS = "ShowRewards";

    void ShowItems();
    void SetupAdsReward();
    Task<> ShowRewards();
    void ButtonsActivity(bool isActive);
    Shared<ChestReward::ChestRewardItem> MultipliedItem() const;
    void DestroyBox();

    Ref<Button> _continueButton, _claimButton, _adsButton;
    // Needs at least as many views as a chest can hold kinds, since each item is shown in the view
    // of the same index.
    std::vector<Ref<RewardItemView>> itemsRewardViews;
    Ref<Text> _chestRewardTitle;
    Ref<AnimationInvoker> _animationInvoker;
    Ref<Animator> _anim;
    Ref<Object> _boxContainer;
    Ref<NoInternetPanel> _noInternetPanel;
    Ref<Image> _adsCurrencyIcon;
    Ref<AdsButtonView> _adsButtonView;

    ChestType _chestType{};
    // The items are shared with the list passed to Init, so a multiplied value is seen there too.
    Items _chestRewardItems;
    Action _collectAction;
    Ref<UiRewardBox> _uiRewardBox;
    RewardVideoOffer _video;
    bool _isMultiplierOffered = false, _isCollected = false;
};

} // namespace Quillmere
