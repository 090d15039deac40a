#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

ENUM(ItemTypeEnum, Pack, Currency, BigSpecial, SmallSpecial)
// When a payer sees another product in an item's place: always, or once the item itself was bought.
ENUM(ItemSwapConditionTypeEnum, AnyPurchase, BuyCurrentItem)

// Layout of the shop. An item is named by its product, also in the lists that say where it stands.
class ShopViewConfig : public Record {
public:
    struct ItemView : Record {
        ItemTypeEnum itemType{};
        bool buyForGems = false; // sells coins for diamonds
        int priceGems = 0, valueCoins = 0;
        std::string productIdentificator;
        std::string titleKeyLocalization;
        bool includeDescription = false;
        std::string descriptionKeyLocalization;
        std::string mainDescriptionKeyLocalization, additionalDescriptionKeyLocalization,
            smallDescriptionKeyLocalization; // of special items
        bool isChangeBackground = false;
        Shared<Sprite> backgroundSprite, iconSprite;
        bool includeSwapPack = false;
        ItemSwapConditionTypeEnum swapItemConditionType{};
        std::string swapProductIdentificator, swapTitleKeyLocalization;
        bool includeSwapDescription = false;
        std::string swapDescriptionKeyLocalization;
        static void Describe(TypeBuilder& type);
    };
    struct ItemSorting {
        std::string productIdentificator;
        static void Describe(TypeBuilder& type);
    };
    struct Sorting {
        Array<ItemSorting> viewItems, previewItems;
        static void Describe(TypeBuilder& type);
    };
    struct ViewSorting {
        Sorting payerSettings, nonPayerSettings;
        static void Describe(TypeBuilder& type);
    };
    Array<Shared<ItemView>> _items;
    ViewSorting _viewSorting;

    static void Describe(TypeBuilder& type);
    Shared<ItemView> GetItem(const std::string& productIdentificator) const; // or none
    void UpdateElementsInSorting(); // adds what the full lists lack, for the editor
};

} // namespace Quillmere
