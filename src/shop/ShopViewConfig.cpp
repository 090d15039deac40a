/*
 * Lists the fields of the shop's layout for the type system, finds an item by its product, and
 * fills up the lists that order the items. Items and lists are joined by the product's
 * identificator alone, so a changed name must be changed in both.
 */
#include "shop/ShopViewConfig.h"

#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void ShopViewConfig::ItemView::Describe(TypeBuilder& type) {
    FIELDS(type, ItemView, itemType, buyForGems, priceGems, valueCoins, productIdentificator,
           titleKeyLocalization, includeDescription, descriptionKeyLocalization,
           mainDescriptionKeyLocalization, additionalDescriptionKeyLocalization,
           smallDescriptionKeyLocalization, isChangeBackground, backgroundSprite, iconSprite, includeSwapPack,
           swapItemConditionType, swapProductIdentificator, swapTitleKeyLocalization, includeSwapDescription,
           swapDescriptionKeyLocalization);
}
void ShopViewConfig::ItemSorting::Describe(TypeBuilder& type) {
    FIELDS(type, ItemSorting, productIdentificator);
}
void ShopViewConfig::Sorting::Describe(TypeBuilder& type) { FIELDS(type, Sorting, viewItems, previewItems); }
void ShopViewConfig::ViewSorting::Describe(TypeBuilder& type) {
    FIELDS(type, ViewSorting, payerSettings, nonPayerSettings);
}
void ShopViewConfig::Describe(TypeBuilder& type) { FIELDS(type, ShopViewConfig, _items, _viewSorting); }

// Goes through the items in order, so of two with the same product the first is found. Letters
// must match in case, unlike in ShopManager::GetIdentificatorType.
Shared<ShopViewConfig::ItemView> ShopViewConfig::GetItem(const std::string& productIdentificator) const {
    for (const auto& one : _items)
        if (one->productIdentificator == productIdentificator) return one;
    // An empty pointer, which the caller has to test before use.
    return {};
}

// Appends at the end, so the order already set by hand stays as it is. The preview lists are left
// alone.
void ShopViewConfig::UpdateElementsInSorting() {
    auto& payer = _viewSorting.payerSettings.viewItems;
    auto& nonPayer = _viewSorting.nonPayerSettings.viewItems;
    // Sizes alone are compared here. With 5 items and lists of 5 and 4 the work goes on for both,
    // and the list of 5 gains an entry only for a product it lacks.
    if (payer.size() >= _items.size() && nonPayer.size() >= _items.size()) return;
    for (auto* list : {&payer, &nonPayer})
        for (const auto& item : _items)
            if (std::ranges::find(*list, item->productIdentificator, &ItemSorting::productIdentificator) ==
                list->end())
                list->push_back({item->productIdentificator});
}

} // namespace Quillmere
