/*
 * Compares what the store has sold with what the game then hands out. NoteSales turns new sales
 * into owed things, and an entry of type "bought" must match all that is owed. Trades of diamonds
 * for coins are checked from two entries in a row, the price and then the coins. The content of
 * the piggy bank is noted on Close, before it can be bought.
 */
#include "walk/ledger/PurchaseAccount.h"

#include "core/data/Data.h"
#include "core/data/RewardBox.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/BoostersConfig.h"
#include "services/outside/Store.h"
#include "shop/OffersConfig.h"
#include "shop/PiggyBankConfig.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/ShopViewConfig.h"
#include "shop/offers/OfferBase.h"

using namespace Quillmere;

static const ConfigRepository& Configs() { return RepositoryBase::ConfigRepository(); }

// Looks through plain purchases, offers and chain packs, the latter for payers and others alike.
// The first with this price identifier wins, and null means none has it.
static Shared<PurchaseInfo> Product(const std::string& price) {
    std::vector<Shared<PurchaseInfo>> all(Configs().Purchase->purchases.begin(),
                                          Configs().Purchase->purchases.end());
    for (const auto& offer : Configs().Offers->standardOffers)
        for (const auto& one : offer->offerList) all.push_back(one._purchaseInfo);
    for (const auto& pack : Configs().Offers->_infinityOffer->turn)
        for (bool isPayer : {false, true}) all.push_back(pack->GetPurchaseInfo(isPayer)._purchaseInfo);
    auto found = std::ranges::find(all, price, [](const auto& one) { return one->priceIndentificator; });
    return found == all.end() ? Shared<PurchaseInfo>() : *found;
}

Things PurchaseAccount::Contents(const std::string& productId) {
    std::string price = ShopManager::Instance()->GetPriceIdentificator(productId);
    // The bank pays what was noted at the last Close. Taking it out means a second sale before the
    // next Close owes nothing.
    if (price == Configs().PiggyBank->_purchaseInfo->priceIndentificator)
        return std::exchange(_inPiggyBank, {});
    auto product = Product(price);
    if (!product) return {};
    Things contents;
    // The count goes in before it is raised, so the first purchase of a product asks with 0 and
    // the second with 1.
    for (const auto& line : product->purchaseReward->GetPurchaseRewards(_timesBought[productId]++, true))
        contents.Add(Things::Price(MakeShared<RewardItemInfo>(line)), -1);
    return contents;
}

void PurchaseAccount::NoteSales() {
    const auto& sold = Engine::Part<Store>().sold;
    // _sold is the position after the last sale noted, so each sale is owed once, however often
    // this runs.
    for (; _sold < sold.size(); ++_sold) _owed.Add(Contents(sold[_sold]));
}

void PurchaseAccount::Enter(const Entry& entry) {
    // Must come before the comparison, or goods sold since the last entry would not be owed yet.
    NoteSales();
    if (entry.type == "bought") Expect("Purchase", entry.things, std::exchange(_owed, {}));
    if (entry.source == "dimonds_shop") {
        // The entry just before is the payment, and its more names the item. For 500 coins at 30
        // gems it holds -30 diamonds and this one 500 coins.
        auto item = Configs().ShopView->GetItem(_price.more);
        Expect("Coins", entry.things, {{{RewardTypeEnum::Money, item->valueCoins}}});
        Expect("Price of coins", _price.things, {{{RewardTypeEnum::Diamond, -item->priceGems}}});
    }
    // Kept for every entry, as any may turn out to be the price of the next.
    _price = entry;
}

void PurchaseAccount::Close() {
    NoteSales();
    _inPiggyBank = {};
    if (int diamonds = DataController::Instance()->GetGameData()->CurrentPiggyBankGems)
        _inPiggyBank[RewardTypeEnum::Diamond] = diamonds;
}
