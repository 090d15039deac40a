/*
 * Answers questions about the catalogue by walking its two lists: products, keyed by product type,
 * and price entries, keyed by price identifier. A product names its price entry by that
 * identifier, which is how the two are joined. Lookups that fail give an empty value, null or
 * `none`.
 */
#include "shop/PurchaseConfig.h"

#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "shop/ShopManager.h"

#include <algorithm>
#include <charconv>

namespace Quillmere {

void ProductPriceInfo::Describe(TypeBuilder& type) {
    FIELDS(type, ProductPriceInfo, _priceIdentificator, _productIdAndroid, _productIdIOS, _customPrice,
           behavior);
}

void PurchaseConfig::Describe(TypeBuilder& type) {
    FIELDS(type, PurchaseConfig, purchasesPriceInfo, purchases, _userCardProperty);
}

Shared<PurchaseInfo> PurchaseConfig::GetPurchaseInfo(ProductIdentificatorType type) const {
    for (const auto& one : purchases)
        if (one->productIdentificator == type) return one;
    return {};
}

Shared<PurchaseInfo> PurchaseConfig::GetPurchaseInfo(const std::string& productIdentificator) const {
    // An empty name is answered here and is not turned into a product type.
    return productIdentificator.empty()
               ? Shared<PurchaseInfo>()
               : GetPurchaseInfo(ShopManager::GetIdentificatorType(productIdentificator));
}

std::string
PurchaseConfig::GetPriceIdentificatorByProductIdentificatorType(ProductIdentificatorType type) const {
    auto product = GetPurchaseInfo(type);
    return product ? product->priceIndentificator : "";
}

ProductIdentificatorType
PurchaseConfig::GetIdentificatorTypeByPriceIdentificator(const std::string& priceIdentificator) const {
    for (const auto& one : purchases)
        if (one->priceIndentificator == priceIdentificator) return one->productIdentificator;
    return ProductIdentificatorType::none;
}

const ProductPriceInfo* PurchaseConfig::FindPrice(const std::string& priceIdentificator) const {
    auto entry =
        std::ranges::find(purchasesPriceInfo, priceIdentificator, &ProductPriceInfo::_priceIdentificator);
    // The pointer leads into the config's own array, so it must not be kept across a change of
    // that array.
    return entry == purchasesPriceInfo.end() ? nullptr : &*entry;
}

double PurchaseConfig::GetCustomPrice(const std::string& priceIdentificator) const {
    const auto* entry = FindPrice(priceIdentificator);
    // An empty key has no price, even if an entry without a key exists.
    if (priceIdentificator.empty() || !entry) return 0;
    const std::string& shown = entry->_customPrice;
    // Cuts out the text between dollar signs, on whichever side the sign stands. For "$4.99" the
    // start is 1 and the rest is taken; for "4.99$" the start is 0 and the cut ends at 4. Without
    // any digits or with an empty text, min keeps the start inside the string.
    auto start = std::min(shown.find_first_not_of('$'), shown.size());
    std::string text = shown.substr(start, shown.find('$', start) - start);
    Log::Info("customPriceString = {}", text);
    double price = 0;
    // Reads with a decimal point whatever the locale, and stops at the first character that does
    // not fit, so "4,99" gives 4. When nothing can be read the price stays 0.
    std::from_chars(text.data(), text.data() + text.size(), price);
    Log::Info("Price: {}", price);
    return price;
}

} // namespace Quillmere
