#pragma once

#include "shop/screens/DiscountProductView.h"
#include "shop/screens/TimedOfferPopup.h"

namespace Quillmere {

// Diamonds for less, several amounts side by side.
class DiscountOfferPopup : public TimedOfferPopup {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<TimedOfferPopup>(), DiscountOfferPopup, _discountProducts);
    }

protected:
    void UpdateUI() override;

private:
    std::vector<Ref<DiscountProductView>> _discountProducts;
};

} // namespace Quillmere
