#pragma once

#include "shop/screens/ShopItem.h"

namespace Quillmere {

// A special offer: a picture and what is good about it.
class ShopItemSmallSpecial : public ShopItem {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ShopItem>(), ShopItemSmallSpecial, _productMainDescription,
               _productSmallDescription);
    }
    void UpdateTextLocalizations() override {
        ShowText(_productMainDescription, itemView->mainDescriptionKeyLocalization);
        ShowText(_productSmallDescription, itemView->smallDescriptionKeyLocalization);
    }

private:
    Ref<Text> _productMainDescription, _productSmallDescription;
};

} // namespace Quillmere
