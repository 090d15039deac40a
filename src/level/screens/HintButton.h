/*
 * Declares the booster button and the rule that its marks exclude each other. The enabling calls
 * share Switch, and the video mark has its own method because it also plays an animation. Whether
 * the video mark is on is read from the icon itself, so there is no separate flag to keep in step.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

class HintBubbleMessage;

// One booster's button. It shows at most one mark: how many are left, a plus, a price, or a video.
class HintButton : public UIMonoBehaviour {
public:
    // Carries the button as well as its type, so one handler can serve several buttons.
    Event<Ref<HintButton>, BoosterType> ButtonClick;

    static void Describe(TypeBuilder& type);
    void Initialize(BoosterType boosterType, const Shared<Sprite>& boosterIcon);
    void EnableLock(bool enable);
    void EnableAmountBadje(bool enable) { Switch(_badgeImage, enable); }
    void EnablePlusBadje(bool enable) { Switch(_badgePlusImage, enable); }
    void EnableCostPanel(bool enable) { Switch(_costPanel, enable); }
    void EnableAdsUseState(bool enable);
    void SetCost(const Shared<Sprite>& icon, const std::string& text);
    void SetCostText(const std::string& text, bool isPrice = true); // a word needs no currency beside it
    void SetAmount(int amount);
    void Jump();
    void ClickEffect();
    void ShowNoInternetConnectionPanel();

    Quillmere::BoosterType BoosterType() const { return _boosterType; }
    Ref<Button> GetButton() const { return currentButton; }
    Ref<Object> EffectObject() const { return _effectObject; }
    // A button without a video icon simply answers false.
    bool AdsView() const { return _adsIcon && _adsIcon->IsSwitchedOn(); }

protected:
    void OnCreate() override;
    // Clears the lock here too, so a button switched off during the half second after a press does
    // not come back dead.
    void OnEnable() override { _clickLock = false; }

private:
    void OnClick();
    void HideMarks();
    void Switch(const Ref<Object>& mark, bool isOn);

    Ref<Button> currentButton;
    Ref<Animator> clickAnimation;
    Ref<Object> _effectObject, _costPanel, _badgeImage, _badgePlusImage, _adsIcon, _boosterLockImage,
        _clickParticles;
    Ref<HintBubbleMessage> _hintBubbleMessage;
    Ref<Image> _icon, _boosterIconImage, _buttonImage;
    Ref<Text> _amountText, _iconLabel;
    Shared<Sprite> _buttonDefaultSprite, _buttonLockSprite;
    // None until Initialize runs, and a click before that would be raised with this value.
    Quillmere::BoosterType _boosterType = Quillmere::BoosterType::None;
    bool _clickLock = false;
};

} // namespace Quillmere
