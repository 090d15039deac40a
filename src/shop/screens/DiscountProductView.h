/*
 * Shows an offer as three ready-made texts and a button whose action comes from the owner.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One of the products on sale.
class DiscountProductView : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), DiscountProductView, _buyButton, _saleText, _rewardText, _priceText);
    }
    void Init(const std::string& sale, const std::string& reward, const std::string& price, Action buy) {
        _saleText->text = sale;
        _rewardText->text = reward;
        _priceText->text = price;
        // Old handlers go first, so that Init can run again on the same view; otherwise one tap
        // would start a purchase for each earlier Init.
        _buyButton->clicked.RemoveAll();
        _buyButton->clicked.Add(std::move(buy));
    }

private:
    Ref<Button> _buyButton;
    Ref<Text> _saleText, _rewardText, _priceText;
};

} // namespace Quillmere
