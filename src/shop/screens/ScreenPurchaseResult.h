#pragma once

#include "economy/rewards/RewardBoxContainer.h"
#include "engine/ui/Image.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

struct PurchaseInfo;

// Shows what was bought and grants it once the player has seen it. Every seller ends here, most by
//     ScreenPurchaseResult::ShowFor(*product, RewardBox(*product->purchaseReward).GetRewardList(), true);
class ScreenPurchaseResult : public GUIScreen {
public:
    using Rewards = std::vector<Shared<RewardItemInfo>>;

    static void Describe(TypeBuilder& type);

    // From here on the purchase is not lost; what was bought before and not claimed shows with it. Without
    // rewards it is the end of all ads.
    void Init(const std::string& productId, const Rewards& rewards, bool isShowPreviousScreen);
    // Prepares the screen for a product and shows it in place of the current one.
    static void ShowFor(const PurchaseInfo& product, const Rewards& rewards, bool isShowPreviousScreen,
                        bool hideAll = false);
    // For what was paid when the game was closed; false when there is nothing.
    static bool TryShowPending();

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    static constexpr const char *_PURCHASE_SUCCESS_KEY = "purchase.result.success",
                                *_NO_ADS_IMAGE_KEY = "icn.no.ads";

    void SetUpRewards();
    void OnCompleteButtonClick();
    void DoHidePurchaseResult();
    void ReturnToSeller();

    Ref<Text> _title;
    Ref<RewardBoxContainer> _rewardBoxContainer;
    Ref<Object> _descriptionContainer;
    Ref<Image> _specialRewardImage;
    Ref<Animator> _anim;
    Ref<Button> _okButton;

    Rewards _rewards; // all that is owed
    std::string _productId;
    bool _isShowPreviousScreen = false;
};

} // namespace Quillmere
