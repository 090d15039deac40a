/*
 * Shows a price, or hides it for a free unlock, and hands the same flag to the listeners of
 * Clicked.
 */
#include "ui/spare/UnlockButton.h"

#include <fmt/format.h>

namespace Quillmere {

void UnlockButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), UnlockButton, _currencyImage, _priceText, _button);
}

void UnlockButton::SetFree(bool isFree) {
    _isUnlockFree = isFree;
    _priceText->Host().SetActive(!isFree);
    _currencyImage->Host().SetActive(!isFree);
}

void UnlockButton::SetUnlockPrice(const Shared<Sprite>& currencyIcon, int price) {
    // Brings back the icon and text that a free unlock may have hidden.
    SetFree(false);
    _currencyImage->sprite = currencyIcon;
    ChangePrice(price);
}

void UnlockButton::ChangePrice(int price) { _priceText->text = fmt::format("x {}", price); }

void UnlockButton::OnClicked() {
    // Comes before the event, so a handler that switches the button on again has the last word.
    SetInteractable(false);
    Clicked.Raise(_isUnlockFree);
}

} // namespace Quillmere
