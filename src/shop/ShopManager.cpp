/*
 * Takes a purchase from the button to the save, and translates between product types, price
 * identifiers and store ids. BuyProduct remembers the product in _currentPurchase, Purchase hands
 * it to the store a frame later, and OnAnswered clears it and tells the seller. Only a sale goes
 * on to OnPurchaseCompleted, which records it, reports it and saves. Restoring is a separate path
 * that calls the seller for lasting products already sold.
 */
#include "shop/ShopManager.h"

#include "core/SingletonBody.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/async/Guard.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "services/analytics/AnalyticsService.h"
#include "services/publisher/BriskoController.h"
#include "shop/OffersConfig.h"
#include "shop/PurchaseConfig.h"
#include "shop/offers/OfferBase.h"

#include <algorithm>

namespace Quillmere {

template class Singleton<ShopManager>;

static constexpr const char *_NOT_AVAILABLE_STRING = "Not available", *_CURRENCY = "USD";

static const PurchaseConfig& Catalogue() { return *RepositoryBase::ConfigRepository().Purchase; }

static const ProductPriceInfo* PriceOfProduct(const std::string& productId) {
    const auto& prices = Catalogue().purchasesPriceInfo;
    // Store ids are matched against the Android field, the same one that GetProductId returns, so
    // the two lookups fit together.
    auto found = std::ranges::find(prices, productId, &ProductPriceInfo::_productIdAndroid);
    return found == prices.end() ? nullptr : &*found;
}

bool ShopManager::IsPayer() const { return DataController::Instance()->getUserData()->payer; }

void ShopManager::BuyProduct(Shared<PurchaseInfo> purchaseInfo, PurchaseCompleted onPurchaseCompleted,
                             const std::string&) {
    if (!purchaseInfo) Log::Error("Purchased unknown product!");
    // One purchase runs at a time. A second one, or a missing product, is refused at once with
    // neither bought nor cancelled set, and the callback may get a null product.
    if (!purchaseInfo || _currentPurchase) return onPurchaseCompleted(false, false, purchaseInfo);
    Log::Info("BuyProduct: type {}, Price {}", NameOf(purchaseInfo->productIdentificator),
              purchaseInfo->priceIndentificator);
    // From here until the store answers this pointer marks the shop as busy.
    _currentPurchase = std::move(purchaseInfo);
    Purchase(std::move(onPurchaseCompleted));
}

Task<> ShopManager::Purchase(PurchaseCompleted onPurchaseCompleted) {
    // The sale starts in the next frame, so BuyProduct returns to its caller before the store can
    // answer.
    co_await NextFrame();
    const auto& price = _currentPurchase->priceIndentificator;
    Part<Store>().Sell(GetProductId(price), GetPurchasePrice(price),
                       {this, [=, this](StoreAnswer answer) { OnAnswered(answer, onPurchaseCompleted); }});
}

// What is paid counts, whatever becomes of the seller.
void ShopManager::OnAnswered(StoreAnswer answer, const PurchaseCompleted& onPurchaseCompleted) {
    Log::Info("ProcessPurchase 4");
    // Emptied before the seller is told, so that its callback can already start another purchase.
    auto product = std::exchange(_currentPurchase, {});
    bool isBought = answer == StoreAnswer::Sold;
    // An answer that is neither sold nor cancelled reaches the seller as two false values, which
    // is how it can tell a failure from the player's own cancelling.
    Guarded("a seller", [&] { onPurchaseCompleted(isBought, answer == StoreAnswer::Cancelled, product); });
    if (isBought) OnPurchaseCompleted(*product);
}

// What the seller has made ready for its result is saved together with the purchase.
void ShopManager::OnPurchaseCompleted(const PurchaseInfo& product) {
    auto data = DataController::Instance();
    data->getUserData()->AddPurchase(product.productIdentificator);
    std::string productId = GetProductId(product.priceIndentificator);
    // Without a publisher the metric is skipped and the rest goes on.
    if (auto publisher = BriskoController::Instance()) publisher->BuyProductMetric(GetProduct(productId));

    // This is 0 when the catalogue has no readable price, and the events are sent all the same.
    double price = Catalogue().GetCustomPrice(product.priceIndentificator);
    auto analytics = Service<AnalyticsService>();
    analytics->CreateEvent(Events::PurchaseSuccess)
        .AddParameter(Parameters::TransactionId, "null")
        .AddParameter(Parameters::ProductId, productId)
        .AddParameter(Parameters::Price, price)
        .AddParameter(Parameters::Currency, std::string(_CURRENCY))
        .AddParameter(Parameters::Receipt, std::string())
        .SendEvent();
    // The same amount is reported under both events.
    for (Events revenue : {Events::InAppPurchase, Events::TotalRevenue})
        analytics->CreateEvent(revenue)
            .AddParameter(Parameters::Value, price)
            .AddParameter(Parameters::Currency, std::string(_CURRENCY))
            .SendEvent();
    // Set before saving, so that the time goes into the same save as the purchase.
    data->LastPurchaseTime = DateTime::Now();
    data->Save();
}

void ShopManager::RestorePurchase(PurchaseCompleted onPurchaseCompleted) {
    Restore(std::move(onPurchaseCompleted));
}

Task<> ShopManager::Restore(PurchaseCompleted onPurchaseCompleted) {
    co_await NextFrame();
    const auto& sold = Part<Store>().sold;
    // The callback runs once for each matching product and not at all when none matches, so a
    // caller cannot wait for it as a sign of the end. Consumables are left out, since restoring
    // them would give them again. Nothing is recorded or saved here.
    for (const auto& product : Catalogue().purchases) {
        const auto* price = Catalogue().FindPrice(product->priceIndentificator);
        if (price && price->IsNonConsumable() &&
            std::ranges::find(sold, price->_productIdAndroid) != sold.end())
            onPurchaseCompleted(true, false, product);
    }
}

std::optional<StoreProduct> ShopManager::GetProduct(const std::string& productId) const {
    const auto* price = PriceOfProduct(productId);
    if (!price) return std::nullopt;
    // The price comes from the catalogue as a number, with the fixed currency above.
    return StoreProduct{{}, Catalogue().GetCustomPrice(price->_priceIdentificator), _CURRENCY};
}

// Lets a failed lookup log its key and return an empty string in one expression.
static std::string NotFound(const std::string& key) {
    Log::Error("ProductPriceInfo not found. {}", key);
    return {};
}

std::string ShopManager::GetProductId(const std::string& priceIdentificator) const {
    const auto* price = Catalogue().FindPrice(priceIdentificator);
    return price ? price->_productIdAndroid : NotFound(priceIdentificator);
}

std::string ShopManager::GetPriceIdentificator(const std::string& productId) const {
    const auto* price = PriceOfProduct(productId);
    return price ? price->_priceIdentificator : NotFound(productId);
}

std::string ShopManager::GetPurchasePrice(const std::string& priceIdentificator) const {
    // This is the text as shown to the player, not a number. A missing entry gives a readable text
    // instead of an empty one.
    if (const auto* price = Catalogue().FindPrice(priceIdentificator)) return price->_customPrice;
    Log::Error("Not Available 2");
    return _NOT_AVAILABLE_STRING;
}

int ShopManager::GetPurchaseIndex(ProductIdentificatorType type) const {
    const auto& products = Catalogue().purchases;
    auto found = std::ranges::find_if(products, [=](auto& one) { return one->productIdentificator == type; });
    // The index is the place in the catalogue's list, so it shifts when products are reordered; -1
    // means not listed.
    return found == products.end() ? -1 : static_cast<int>(found - products.begin());
}

Shared<PurchaseInfo> ShopManager::FindPurchase(ProductIdentificatorType type) {
    // The catalogue goes first. Products sold only inside a standard offer are found by the search
    // through the offers' lists.
    if (auto product = Catalogue().GetPurchaseInfo(type)) return product;
    for (const auto& offer : RepositoryBase::ConfigRepository().Offers->standardOffers)
        for (const auto& sold : offer->offerList)
            if (sold._purchaseInfo->productIdentificator == type) return sold._purchaseInfo;
    return {};
}

} // namespace Quillmere
