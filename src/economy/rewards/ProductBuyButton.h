/*
 * Turns a press of the inner button into an event that carries the whole offer, so a listener need
 * not ask the button for it.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// An offer of the chest shop.
class ProductBuyButton : public Component {
public:
    Event<RewardTypeEnum, int, int> BuyButtonClicked; // currency, cost, count

    static void Describe(TypeBuilder& type);
    void Initialize(const Shared<Sprite>& productIcon, const Shared<Sprite>& currencyIcon,
                    RewardTypeEnum currencyType, int cost, int count);

protected:
    void OnCreate() override {
        // The fields are read at the press, so a later Initialize changes the offer without a new
        // subscription. Before the first one, cost and count are 0.
        _buyButton->clicked.Add(this, [this] { BuyButtonClicked.Raise(_currencyType, _cost, _count); });
    }

private:
    Ref<Image> _productIcon, _currencyIcon;
    Ref<Button> _buyButton;
    Ref<Text> _costLabel, _countLabel;
    RewardTypeEnum _currencyType{};
    int _cost = 0, _count = 0;
};

} // namespace Quillmere
