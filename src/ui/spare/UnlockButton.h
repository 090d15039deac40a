#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Unlocks something for a price, or for nothing, once for each time it is switched on.
class UnlockButton : public Component {
public:
    Event<bool> Clicked; // whether it is free

    static void Describe(TypeBuilder& type);
    void SetFreeUnlock() { SetFree(true); }
    void SetUnlockPrice(const Shared<Sprite>& currencyIcon, int price);
    void ChangePrice(int price);
    bool Interactable() const { return _button->interactable; }
    void SetInteractable(bool isInteractable) { _button->interactable = isInteractable; }

protected:
    void OnCreate() override { _button->clicked.Add(this, &UnlockButton::OnClicked); }
    void OnEnable() override { SetInteractable(true); }

private:
    void SetFree(bool isFree);
    void OnClicked();

    Ref<Image> _currencyImage;
    Ref<Text> _priceText;
    Ref<Button> _button;
    bool _isUnlockFree = false;
};

} // namespace Quillmere
