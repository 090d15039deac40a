/*
 * Drives a booster button: its icon, its lock and the single mark on it. The Enable methods of the
 * marks go through Switch, which clears the others before it turns one on. Text setters for amount
 * and price write only while their mark is on, so the mark has to be enabled first. Presses leave
 * through ButtonClick together with the booster's type.
 */
#include "level/screens/HintButton.h"

#include "engine/animation/Tween.h"
#include "engine/platform/Localization.h"
#include "ui/tutorial/HintBubbleMessage.h"

namespace Quillmere {

void HintButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), HintButton, currentButton, clickAnimation, _effectObject, _costPanel,
           _badgeImage, _badgePlusImage, _adsIcon, _boosterLockImage, _clickParticles, _hintBubbleMessage,
           _icon, _boosterIconImage, _buttonImage, _amountText, _iconLabel, _buttonDefaultSprite,
           _buttonLockSprite);
}

void HintButton::OnCreate() { currentButton->clicked.Add(this, &HintButton::OnClick); }

// Inside the class the plain name BoosterType finds the accessor, hence the qualified enum.
// Without an icon the button keeps the sprite it already has.
void HintButton::Initialize(Quillmere::BoosterType boosterType, const Shared<Sprite>& boosterIcon) {
    _boosterType = boosterType;
    if (boosterIcon) _boosterIconImage->sprite = boosterIcon;
    _hintBubbleMessage->Initialize(Host().WorldPosition());
}

// A second press on the fireworks would burn a second one before the first is seen.
void HintButton::OnClick() {
    // The event goes out before the lock is set, so the first press counts and further ones are
    // dropped for half a second. Other boosters never take the lock.
    if (_clickLock) return;
    ButtonClick.Raise(this, _boosterType);
    if (_boosterType != Quillmere::BoosterType::Fireworks) return;
    _clickLock = true;
    Tween::Wait(this, 0.5f, [this] { _clickLock = false; });
}

void HintButton::HideMarks() {
    for (const auto& mark : {_badgeImage, _badgePlusImage, _costPanel, _adsIcon})
        if (mark) mark->SetActive(false);
}

// Turning a mark off touches that mark alone and does not bring an earlier one back.
void HintButton::Switch(const Ref<Object>& mark, bool isOn) {
    if (isOn) HideMarks();
    if (mark) mark->SetActive(isOn);
}

void HintButton::EnableLock(bool enable) {
    _boosterIconImage->Host().SetActive(!enable);
    _boosterLockImage->SetActive(enable);
    _buttonImage->sprite = enable ? _buttonLockSprite : _buttonDefaultSprite;
    // Unlocking restores the icon and the sprite but no mark, so the caller has to enable the
    // right one again.
    if (enable) HideMarks();
}

void HintButton::EnableAdsUseState(bool enable) {
    // Leaving early when nothing changes keeps a repeated call from replaying the shake.
    if (AdsView() == enable) return;
    Switch(_adsIcon, enable);
    clickAnimation->Play("Shake");
}

// Unlike SetCostText, this writes even while the cost panel is off, so a price can be prepared
// before it shows.
void HintButton::SetCost(const Shared<Sprite>& icon, const std::string& text) {
    if (icon) _icon->sprite = icon;
    _icon->Host().SetActive(true);
    _iconLabel->text = text;
}

void HintButton::SetCostText(const std::string& text, bool isPrice) {
    if (!_costPanel->IsSwitchedOn()) return;
    _icon->Host().SetActive(isPrice);
    _iconLabel->text = text;
}

void HintButton::SetAmount(int amount) {
    if (_badgeImage->IsSwitchedOn()) _amountText->text = std::to_string(amount);
}

void HintButton::Jump() { clickAnimation->Play("Click"); }

void HintButton::ClickEffect() {
    if (!_clickParticles) return;
    // Switching off first makes the effect start over when it is still on from the last click.
    _clickParticles->SetActive(false);
    _clickParticles->SetActive(true);
}

void HintButton::ShowNoInternetConnectionPanel() {
    _hintBubbleMessage->Initialize(Host().WorldPosition()); // it was laid out since
    _hintBubbleMessage->Show(Localization::Translate("energy.dialog.no_internet"));
}

} // namespace Quillmere
