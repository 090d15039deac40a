#pragma once

#include "economy/rewards/ProductBuyButton.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Sells chests of one size, in several offers.
class ChestsShopScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(ChestType chestType); // before each showing

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override { EndAnimationHide(); } // HideAnimated has played it by then

private:
    static constexpr const char *_SHOW_ANIMATION_KEY = "Dialog_Showing",
                                *_HIDE_ANIMATION_KEY = "Dialog_Hiding";

    Task<> ShowAnimated();
    Task<> HideAnimated();
    Task<> Close();
    Task<> Buy(RewardTypeEnum currency, int cost, int count);
    void ReceiveBought(int count);

    Ref<Image> _chestIcon;
    Ref<Animator> _animator;
    Ref<Button> _closeButton;
    Ref<Text> _chestLabel, _screenDescription;
    std::vector<Ref<ProductBuyButton>> _productBuyButtons;
    ChestType _chestType{};
};

} // namespace Quillmere
