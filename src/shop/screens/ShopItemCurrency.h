#pragma once

#include "shop/screens/ShopItem.h"

namespace Quillmere {

// An amount of one currency, for money or for diamonds.
class ShopItemCurrency : public ShopItem {
public:
    static void Describe(TypeBuilder& type);
    void Init(const Shared<PurchaseInfo>& purchaseInfo, const Shared<View>& view, bool isSwap,
              BuyAction buyAction) override;
    void InitForMoney(const Shared<View>& view, BuyForGemsAction buyForGemsAction) override;

private:
    const std::vector<Ref<Object>>& BlickObjects() const override {
        return _buyForGems ? _blickEffectObjectsForGems : _blickEffectObjects;
    }
    void SetBuyForGems(bool isForGems);

    Ref<Button> _buyForGemsButton;
    Ref<Object> _gemsGround; // sets apart what costs diamonds
    Ref<Text> _valueText, _priceGemsText;
    std::vector<Ref<Object>> _blickEffectObjectsForGems;
    bool _buyForGems = false;
};

} // namespace Quillmere
