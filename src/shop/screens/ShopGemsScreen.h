#pragma once

#include "core/data/UserData.h"
#include "core/save/DataController.h"
#include "engine/ui/ScrollView.h"
#include "services/ads/OfferwallButton.h"
#include "shop/PurchaseConfig.h"
#include "shop/screens/ShopItem.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class CurrencyService;

// The shop. It opens with a choice of what it sells; a button brings the rest. Payers see other products in
// another order, and nobody what lasts and is bought already.
class ShopGemsScreen : public GUIScreen {
public:
    enum class ViewStateTypeEnum { Preview, FullView };

    static void Describe(TypeBuilder& type);
    void SetLastSibling() { Host().SetAsLastSibling(); }

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    static constexpr double _ANIM_DELAY = 0.025, _BLICK_DELAY = 0.05, _SHOW_MORE_DELAY = 0.1;

    void CreateItems();
    void CreateItem(const Shared<ShopItem::View>& item);
    Ref<ShopItem> PrefabOf(ItemTypeEnum type) const;
    void SetItemInfo(const Ref<ShopItem>& view, const Shared<ShopItem::View>& item);
    void FillItems(); // bought products may have given way to others
    bool IsSwapped(const ShopItem::View& item) const;
    bool IsBoughtForever(ProductIdentificatorType product) const;
    void SortingContent();
    void UpdateItemsAfterPurchase();
    std::vector<Ref<ShopItem>> ShownItems() const; // in their order

    Task<> AppearanceItems();
    Task<> DisappearanceItems(double completionDelay);
    Task<> OnShowMoreClicked();

    void BuyProduct(Shared<PurchaseInfo> purchaseInfo);
    void OnPurchaseCompleted(bool isBought, bool isCancelled, Shared<PurchaseInfo> product);
    void BuyProductForGems(Shared<ShopItem::View> item, Ref<Object> startFlyPos);
    void OnCoinsLanded(int count);
    void OnCloseClicked();
    bool TryShowOutOfCurrency();

    Ref<ShopItem> _itemPackPrefab, _itemCurrencyPrefab, _itemBigSpecialPrefab, _itemSmallSpecialPrefab;
    Ref<ScrollView> _scrollRect;
    Ref<Object> _contentParent; // of the items; the two below stay at its end
    Ref<OfferwallButton> _offerwallObj;
    Ref<Object> showMoreContainer;
    Ref<Button> showMoreButton, closeButton;
    Ref<Object> endFlyPosGems, endFlyPosMoney;
    Ref<Animator> anim, _needMoreAnim;

    std::vector<Ref<ShopItem>> _items;
    Shared<UserData> _userData;
    Shared<PurchaseConfig> _purchaseConfig;
    Shared<ShopViewConfig> _shopViewConfig;
    Ref<CurrencyService> _currencyService;
    ViewStateTypeEnum _viewStateType{};
    bool _isInitialized = false;
    bool _isOutOfCurrencySkipped = false; // at the next close
};

} // namespace Quillmere
