#pragma once

#include "engine/animation/Animator.h"
#include "engine/animation/Particles.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "shop/ShopViewConfig.h"

namespace Quillmere {

class NoAdsBadge;
struct PurchaseInfo;
struct PurchaseReward;

// One thing that the shop sells. It buys nothing itself: its button tells the shop.
class ShopItem : public Component {
public:
    using View = ShopViewConfig::ItemView;
    using BuyAction = Callback<Shared<PurchaseInfo>>;
    using BuyForGemsAction = Callback<Shared<View>, Ref<Object>>; // and where the coins fly from

    static void Describe(TypeBuilder& type);

    // Either for money or, where the kind of item knows it, for diamonds.
    virtual void Init(const Shared<PurchaseInfo>& purchaseInfo, const Shared<View>& view, bool isSwap,
                      BuyAction buyAction);
    virtual void InitForMoney(const Shared<View>&, BuyForGemsAction) {}
    virtual void UpdateTextLocalizations();

    void Appearance();
    void Disappearance();
    void SetVisible(); // at once
    Routine PlayBlickEffect();
    void StopBlickEffect();

    void Activate() { Host().SetActive(_isAvailable = true); }
    void Deactivate() { Host().SetActive(_isAvailable = false); }
    bool IsAvailable() const { return _isAvailable; }
    const std::string& GetSortingIdentificator() const { return sortingProductIdentificator; }

protected:
    virtual const std::vector<Ref<Object>>& BlickObjects() const { return _blickEffectObjects; }
    static std::string ValueText(const PurchaseReward& reward);          // infinite energy in minutes
    static void ShowText(const Ref<Text>& text, const std::string& key); // or hides it

    std::string sortingProductIdentificator; // stays the item's own when another product stands in
    Shared<View> itemView;
    bool isSwapProduct = false;

    Ref<Image> _icon;
    Ref<Text> _priceText, _descriptionText;
    Ref<Object> _descriptionPanel;
    Ref<Button> _buyButton;
    std::vector<Ref<Object>> _blickEffectObjects;

private:
    static constexpr const char* _VISIBLE = "Visible";

    Ref<Animator> _anim;
    Ref<NoAdsBadge> _noAdsPanel;
    std::vector<Ref<Particles>> _blickParticles;
    bool _isAvailable = false;
};

} // namespace Quillmere
