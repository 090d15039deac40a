#pragma once

#include "shop/screens/ShopItemSmallSpecial.h"

namespace Quillmere {

// A special offer with room for a title and more to say.
class ShopItemBigSpecial : public ShopItemSmallSpecial {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ShopItemSmallSpecial>(), ShopItemBigSpecial, _productTitle,
               _productAdditionDescription);
    }
    void UpdateTextLocalizations() override {
        ShopItemSmallSpecial::UpdateTextLocalizations();
        ShowText(_productTitle, itemView->titleKeyLocalization);
        ShowText(_productAdditionDescription, itemView->additionalDescriptionKeyLocalization);
    }

private:
    Ref<Text> _productTitle, _productAdditionDescription;
};

} // namespace Quillmere
