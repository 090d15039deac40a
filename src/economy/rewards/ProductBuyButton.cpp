/*
 * Fills an offer button and keeps the currency, cost and count that its click reports.
 */
#include "economy/rewards/ProductBuyButton.h"

#include <fmt/format.h>

namespace Quillmere {

void ProductBuyButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ProductBuyButton, _productIcon, _currencyIcon, _buyButton, _costLabel,
           _countLabel);
}

void ProductBuyButton::Initialize(const Shared<Sprite>& productIcon, const Shared<Sprite>& currencyIcon,
                                  RewardTypeEnum currencyType, int cost, int count) {
    // The click sends these numbers, not the texts: cost 5 and count 3 show as "5" and "x3" but
    // are reported as 5 and 3.
    _currencyType = currencyType;
    _cost = cost;
    _count = count;
    _productIcon->sprite = productIcon;
    _currencyIcon->sprite = currencyIcon;
    _costLabel->text = std::to_string(cost);
    _countLabel->text = fmt::format("x{}", count);
}

} // namespace Quillmere
