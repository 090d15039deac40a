/*
 * Builds the shop's list from the view config and the purchase catalogue, keeps it in step with
 * what the player has bought, and runs purchases for money and for diamonds. Views are made once,
 * on the first show; later shows and landed coins set the same views up again. Setting up leaves a
 * view hidden, so sorting must follow to choose, order and show the right ones before they are
 * animated. One button lock runs through it: a purchase or a close takes it, and a failed
 * purchase, landed coins or the next show gives it back.
 */
#include "shop/screens/ShopGemsScreen.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/data/UserData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/async/Guard.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/ZampAdsManager.h"
#include "shop/OffersConfig.h"
#include "shop/ShopManager.h"
#include "shop/screens/OutOfCurrencyScreen.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/StartFlyCounter.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

#include <ranges>

namespace Quillmere {

void ShopGemsScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ShopGemsScreen, _itemPackPrefab, _itemCurrencyPrefab,
           _itemBigSpecialPrefab, _itemSmallSpecialPrefab, _scrollRect, _contentParent, _offerwallObj,
           showMoreContainer, showMoreButton, closeButton, endFlyPosGems, endFlyPosMoney, anim, _needMoreAnim)
        .Awaits("Hide", "EndAnimationHide");
}

void ShopGemsScreen::OnScreenCreated() {
    _userData = DataController::Instance()->getUserData();
    _purchaseConfig = RepositoryBase::ConfigRepository().Purchase;
    _shopViewConfig = RepositoryBase::ConfigRepository().ShopView;
    _currencyService = Service<CurrencyService>();
    closeButton->clicked.Add(this, &ShopGemsScreen::OnCloseClicked);
    // The lambda drops the returned Task, so the click does not wait for the animations.
    showMoreButton->clicked.Add(this, [this] { OnShowMoreClicked(); });
}

void ShopGemsScreen::OnShow() {
    // SortingContent reads the state, so it is reset first: a shop left in full view opens with
    // the preview again.
    _viewStateType = ViewStateTypeEnum::Preview;
    InitTopBar();
    topBar->ShowAnimation();
    anim->Play("Show");
    // The flag is raised by the same call that reads it, so views are made on the first show and
    // only refilled on later ones.
    std::exchange(_isInitialized, true) ? FillItems() : CreateItems();
    SortingContent();
    _scrollRect->SetPosition({0, 1});
    // Not awaited: the items come in one by one while the buttons already work. It takes its list
    // of items at the start, so sorting has to be done by now.
    AppearanceItems();
    SetCanUseButton(true);
}

void ShopGemsScreen::CreateItems() {
    for (const auto& item : _shopViewConfig->_items) {
        // The identificator is the key by which sorting and refilling find a view, so an entry
        // without one is left out, even if it is sold for diamonds.
        if (item->productIdentificator.empty() ||
            IsBoughtForever(ShopManager::GetIdentificatorType(item->productIdentificator)))
            continue;
        Guarded("shop item " + item->productIdentificator, [&] { CreateItem(item); });
    }
}

// One that cannot be sold is left out, and no other with it.
void ShopGemsScreen::CreateItem(const Shared<ShopItem::View>& item) {
    auto view = Object::Copy(PrefabOf(item->itemType), _contentParent);
    try {
        SetItemInfo(view, item);
        // Added only after it is set up, so the list never holds a half-made view; a failure
        // destroys the copy instead.
        _items.push_back(view);
    } catch (...) {
        view->Host().Destroy();
        throw;
    }
}

Ref<ShopItem> ShopGemsScreen::PrefabOf(ItemTypeEnum type) const {
    switch (type) {
    case ItemTypeEnum::Pack: return _itemPackPrefab;
    case ItemTypeEnum::Currency: return _itemCurrencyPrefab;
    case ItemTypeEnum::BigSpecial: return _itemBigSpecialPrefab;
    case ItemTypeEnum::SmallSpecial: return _itemSmallSpecialPrefab;
    }
    throw std::invalid_argument(fmt::format("[{}] - Wrong item type!", ScreenName));
}

// Serves new and existing views alike. InitForMoney is the diamond way: money is what the player
// gets there. The view ends up hidden in both cases, and only SortingContent shows it.
void ShopGemsScreen::SetItemInfo(const Ref<ShopItem>& view, const Shared<ShopItem::View>& item) {
    if (item->buyForGems) {
        view->InitForMoney(item, {this, &ShopGemsScreen::BuyProductForGems});
    } else {
        bool isSwapped = IsSwapped(*item);
        auto product = _purchaseConfig->GetPurchaseInfo(isSwapped ? item->swapProductIdentificator
                                                                  : item->productIdentificator);
        // A missing swap product does not lead here, as IsSwapped has then already answered false;
        // it is the item's own product that is unknown.
        if (!product) throw std::invalid_argument("its product is not in the catalogue");
        view->Init(product, item, isSwapped, {this, &ShopGemsScreen::BuyProduct});
    }
    view->Deactivate();
}

// Needs a payer and a swap product that the catalogue knows. With AnyPurchase that is enough;
// otherwise the player must have bought this very item. So a payer who bought only B sees the swap
// of A under AnyPurchase, but the plain A under the other condition.
bool ShopGemsScreen::IsSwapped(const ShopItem::View& item) const {
    if (!item.includeSwapPack || !_userData->payer ||
        !_purchaseConfig->GetPurchaseInfo(item.swapProductIdentificator))
        return false;
    auto own = ShopManager::GetIdentificatorType(item.productIdentificator);
    return item.swapItemConditionType == ItemSwapConditionTypeEnum::AnyPurchase ||
           std::ranges::find(_userData->purchases, own, &UserData::PurchasesData::productIdentificator) !=
               _userData->purchases.end();
}

// True only for a product that was bought at least once and whose price is non-consumable. One
// without a known price counts as still for sale.
bool ShopGemsScreen::IsBoughtForever(ProductIdentificatorType product) const {
    if (_userData->GetProductPurchasingCount(product) == 0) return false;
    const auto* price =
        _purchaseConfig->FindPrice(_purchaseConfig->GetPriceIdentificatorByProductIdentificatorType(product));
    return price && price->IsNonConsumable();
}

void ShopGemsScreen::SortingContent() {
    bool isPreview = _viewStateType == ViewStateTypeEnum::Preview;
    // The loop below shows what is listed but does not hide the rest, so the preview starts from
    // nothing. The full view adds to what is already shown.
    if (isPreview)
        for (const auto& item : _items) item->Deactivate();
    const auto& sorting = _userData->payer ? _shopViewConfig->_viewSorting.payerSettings
                                           : _shopViewConfig->_viewSorting.nonPayerSettings;
    for (const auto& [product] : isPreview ? sorting.previewItems : sorting.viewItems) {
        // Found by the item's own identificator even when a swap product stands in, so the config
        // lists only the own one. Products without a view are passed over.
        auto item = std::ranges::find(_items, product, &ShopItem::GetSortingIdentificator);
        if (item == _items.end()) continue;
        if (IsBoughtForever(ShopManager::GetIdentificatorType(product))) {
            (*item)->Deactivate();
            continue;
        }
        (*item)->Activate();
        (*item)->Host().SetAsLastSibling();
    }
    showMoreContainer->SetActive(isPreview);
    _offerwallObj->Host().SetActive(!isPreview);
    if (!isPreview) _offerwallObj->CheckView();
    // Each listed item was moved to the end in turn, which pushed these two forward. Items A and B
    // thus give A, B, offerwall, show-more button.
    _offerwallObj->Host().SetAsLastSibling();
    showMoreContainer->SetAsLastSibling();
}

// Sets every view up again, since a purchase can change which product an item offers. All are
// hidden afterwards, so SortingContent has to come next.
void ShopGemsScreen::FillItems() {
    for (const auto& item : _items) {
        if (auto view = _shopViewConfig->GetItem(item->GetSortingIdentificator())) {
            SetItemInfo(item, view);
            continue;
        }
        Log::Error("Don't found item {} in ShopViewConfig", item->GetSortingIdentificator());
        item->Deactivate();
        Log::Info("Item Set Active False");
    }
}

// The items were on screen a moment ago, so they go straight to their visible state instead of
// coming in one by one.
void ShopGemsScreen::UpdateItemsAfterPurchase() {
    FillItems();
    SortingContent();
    for (const auto& item : ShownItems()) {
        item->SetVisible();
        item->PlayBlickEffect();
    }
}

// Taken from the object tree and not from _items, because only the tree has the order that
// SortingContent made.
std::vector<Ref<ShopItem>> ShopGemsScreen::ShownItems() const {
    auto shown = _contentParent->GetAllDown<ShopItem>();
    std::erase_if(shown, [](const auto& item) { return !item->IsAvailable(); });
    return shown;
}

// Two passes over one list: all items come in, then the shine runs along them. With 4 items the
// shine starts after 4 * 0.025 = 0.1 s.
Task<> ShopGemsScreen::AppearanceItems() {
    SoundManager::PlayEffect(ClipType::Shop);
    auto shown = ShownItems();
    for (const auto& item : shown) {
        item->Appearance();
        co_await Seconds(_ANIM_DELAY);
    }
    _needMoreAnim->SetBool("Visible", true);
    for (const auto& item : shown) {
        item->PlayBlickEffect();
        co_await Seconds(_BLICK_DELAY);
    }
}

// Last item first. The closing delay lets the last animation play before the caller rearranges the
// list: 4 items with 0.1 s take 0.025 + 4 * 0.025 + 0.1 = 0.225 s.
Task<> ShopGemsScreen::DisappearanceItems(double completionDelay) {
    SoundManager::PlayEffect(ClipType::HideUI);
    _needMoreAnim->SetBool("Visible", false);
    co_await Seconds(_ANIM_DELAY);
    auto shown = ShownItems();
    for (const auto& item : shown | std::views::reverse) {
        item->Disappearance();
        item->StopBlickEffect();
        co_await Seconds(_ANIM_DELAY);
    }
    co_await Seconds(completionDelay);
}

Task<> ShopGemsScreen::OnShowMoreClicked() {
    if (!CanUseButton() || _viewStateType == ViewStateTypeEnum::FullView) co_return;
    // Set before the first wait, so a second click during the animation is turned away above.
    _viewStateType = ViewStateTypeEnum::FullView;
    co_await DisappearanceItems(_SHOW_MORE_DELAY);
    SortingContent();
    SoundManager::PlayEffect(ClipType::ShowUI);
    AppearanceItems();
}

// The lock holds until the shop manager calls back, so a second press cannot start another
// purchase meanwhile.
void ShopGemsScreen::BuyProduct(Shared<PurchaseInfo> purchaseInfo) {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::Click);
    ShopManager::Instance()->BuyProduct(std::move(purchaseInfo),
                                        {this, &ShopGemsScreen::OnPurchaseCompleted});
}

void ShopGemsScreen::OnPurchaseCompleted(bool isBought, bool, Shared<PurchaseInfo> product) {
    // Only a failed purchase unlocks here. After a good one the result screen takes over, and
    // OnShow unlocks when the shop is back.
    if (!isBought) return SetCanUseButton(true);
    int boughtBefore = _userData->GetProductPurchasingCount(*product);
    ScreenPurchaseResult::Rewards rewards;
    for (const auto& line : product->purchaseReward->GetPurchaseRewards(boughtBefore, true))
        rewards.push_back(MakeShared<RewardItemInfo>(line));
    ZampAdsManager::Instance()->CheckTemporaryNoAds();
    if (product->productIdentificator == ProductIdentificatorType::no_ads)
        DataController::Instance()->GetAdsData()->NoAdsBuyed = true;
    // Spares the player the out-of-currency offer at the next close, right after paying.
    _isOutOfCurrencySkipped = true;
    ScreenPurchaseResult::ShowFor(*product, rewards, true);
}

// The coins are the player's at once; the bar counts them when they land. It may wait for other rewards too,
// of the screen below, and counts neither now.
void ShopGemsScreen::BuyProductForGems(Shared<ShopItem::View> item, Ref<Object> startFlyPos) {
    Log::Info("BuyProductForGems");
    // Comes before the lock, so a player who cannot afford the item keeps working buttons.
    if (!CanUseButton() || !_currencyService->CanSpentCurrency(RewardTypeEnum::Diamond, item->priceGems))
        return;
    SetCanUseButton(false);
    _currencyService->WithoutSave().SpentApart(RewardTypeEnum::Diamond, item->priceGems, ScreenName,
                                               item->valueCoins, item->productIdentificator);
    _currencyService->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, item->valueCoins,
                                                          EarnedSource::DimondsShop);
    CounterFlight flight;
    flight.material = TypeMaterialReward::COINS;
    flight.endFlyPos = endFlyPosMoney;
    flight.value = item->valueCoins;
    flight.flyCount = 15;
    // The amount is copied because the coins land after this call is over. This callback is also
    // what releases the lock.
    flight.endFlyAction = {this, [this, coins = item->valueCoins] { OnCoinsLanded(coins); }};
    flight.useTailParticle = true;
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(startFlyPos, std::move(flight));
}

// Ends what BuyProductForGems began: the bar is told of the coins first, then the items are
// refreshed, and only then can the player buy again.
void ShopGemsScreen::OnCoinsLanded(int count) {
    _currencyService->NotifyArrived(RewardTypeEnum::Money, count);
    UpdateItemsAfterPurchase();
    SetCanUseButton(true);
}

void ShopGemsScreen::OnCloseClicked() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::ShopCloseButton);
    // When that screen shows, the shop neither exits nor unlocks here.
    if (TryShowOutOfCurrency()) return;
    for (const auto& item : _items) item->StopBlickEffect();
    GUIController::Instance()->ExitToPreviousScreen(this);
}

bool ShopGemsScreen::TryShowOutOfCurrency() {
    // Cleared by whichever close reads it, so one purchase skips the offer once. A skipped close
    // does not even ask OutOfCurrencyScreen.
    bool isSkipped = std::exchange(_isOutOfCurrencySkipped, false);
    return !isSkipped && OutOfCurrencyScreen::TryShowFor(
                             this, RepositoryBase::OffersRepository().DimondsAdsOfferInfo.get(),
                             RepositoryBase::ConfigRepository().Offers->_dimondsAdsOfferSettings);
}

void ShopGemsScreen::AnimateHide() {
    topBar->HideAnimation();
    anim->Play("Hide");
}

} // namespace Quillmere
