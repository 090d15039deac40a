/*
 * Declares the rating window, whose reward is fetched once at creation and then used both for
 * display and for payment.
 */
#pragma once

#include "core/data/RewardBox.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Asks for a rating in the store, and thanks for it.
class RateUsScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;

private:
    void RateUs();
    void GiveReward();
    void OnLanded();
    void ShowThanks(bool isRated);
    void OnCloseButtonClicked();

    Ref<Animator> _anim;
    Ref<Button> closeButton, rateUsButton;
    Ref<Text> rewardText;
    Ref<Image> currencyIcon;
    Ref<Object> _thanks;
    Shared<RewardBox> _rateUsReward;
    // Guards rating as well as closing: false while the reward is on its way.
    bool _canCloseDialog = true;
};

} // namespace Quillmere
