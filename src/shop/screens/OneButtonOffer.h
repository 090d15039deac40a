/*
 * Declares the base for reward-for-video buttons. A subclass supplies Subscribe and calls
 * HandleView whenever the conditions change; it may also narrow CanShow or extend the view and the
 * payout. OnCreate loads the offer info that CanShow, Settings and the payout all read, so none of
 * them may be used before it.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "shop/offers/OneButtonOfferInfo.h"
#include "ui/GUIScreen.h"
#include "ui/tutorial/HintBubbleMessage.h"

namespace Quillmere {

class CurrencyService;

// A button on a screen that gives a reward for a video. It is there while its settings let it.
class OneButtonOffer : public Component {
public:
    static void Describe(TypeBuilder& type);

    bool Enabled() const { return _isEnabled; }
    virtual bool CanShow() const { return _oneButtonOfferInfo->CanShow(); }
    virtual void HandleView(); // comes or goes
    Task<> ChangeEnable(bool enable);
    // Call it after OnCreate, which sets the point to the button itself and would overwrite an
    // earlier choice.
    void ChangeRewardAnimationStartPoint(Ref<Object> point) { _rewardAnimationSpawnPoint = std::move(point); }

protected:
    void OnCreate() override;
    void OnStart() override { HandleView(); }
    // Called at the end of OnCreate, when the offer info and the button are already set up.
    virtual void Subscribe() = 0; // to what changes whether it may show
    virtual void SetupView();
    virtual void OnRewardVideoCompeted();

    const OneButtonOfferSettings& Settings() const { return _oneButtonOfferInfo->Settings(); }
    // The name of the enum value; it marks the earning's source and, once formatted, the ad
    // placement.
    std::string Key() const { return std::string(NameOf(_oneButtonOfferType)); }

    OneButtonOfferType _oneButtonOfferType{};
    Ref<Text> _rewardTextField;
    Ref<OneButtonOfferInfo> _oneButtonOfferInfo;

private:
    void OnButtonClicked();
    bool CheckInternetConnection();
    Task<> FlyReward(Ref<GUIScreen> screen);
    Task<> OnFlyAnimationCompleted(bool isDisableMoneyPanelAfterFlying, Ref<GUIScreen> screen);

    Ref<Object> _offerButton;
    Ref<Image> _image;
    Ref<Button> _button;
    Ref<Text> _textField;
    Ref<HintBubbleMessage> _noInternetPanel;
    float _showDuration = 0.3f;
    bool _enableRewardAnimation = true;

    Ref<CurrencyService> _currencyService;
    Tween _scaleTween;
    // The state last asked for, which the button may still be animating towards.
    bool _isEnabled = false;
    Ref<Object> _rewardAnimationSpawnPoint;
};

} // namespace Quillmere
