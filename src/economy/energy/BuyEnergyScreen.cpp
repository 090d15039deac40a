/*
 * Lists the configured energy offers and turns a tap into energy. ShowOffers fills one offer for
 * each config entry it can show, and each offer reports its tap to EnergyBuy, which gives the
 * energy away, starts a purchase for money, spends diamonds or, when that is refused, opens the
 * gem shop. The button lock (SetCanUseButton) is taken before a flight, a purchase or closing, so
 * a second tap meanwhile does nothing. OnShow releases it, and has to fill the offers before it
 * starts the blicks and the tutorial.
 */
#include "economy/energy/BuyEnergyScreen.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyHintService.h"
#include "engine/data/Log.h"
#include "shop/OffersConfig.h"
#include "shop/ShopManager.h"
#include "shop/screens/OutOfCurrencyScreen.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/StartFlyCounter.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void BuyEnergyScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), BuyEnergyScreen, _anim, offerPrefab, buyForRealOffer, buyEnergyOffers,
           closeButton, poolGroup, _tutorialContainer);
}

void BuyEnergyScreen::OnScreenCreated() {
    _energyShopConfig = RepositoryBase::ConfigRepository().EnergyShop;
    closeButton->clicked.Add(this, &BuyEnergyScreen::Close);
}

void BuyEnergyScreen::OnShow() {
    SetCanUseButton(true);
    _isFreeBuyEnergy = false;
    InitTopBar();
    // Must run before TryShowTutorials: Init puts each filled offer back to its paid panel, which
    // would undo the free one, and the tutorial needs a first offer to point at.
    ShowOffers();
    _anim->Play("Dialog_Showing");
    SoundManager::PlayEffect(ClipType::ShowEnergyShop);
    // A routine left from an earlier showing would otherwise run next to the new one.
    StopBlicks();
    _blicks = ShowBlicks();
    topBar->ShowAnimation();
    TryShowTutorials();
}

void BuyEnergyScreen::ShowOffers() {
    // Counts the offers for diamonds only: the entries diamonds, money, diamonds use offers 0 and
    // 1.
    std::size_t used = 0;
    for (const auto& info : _energyShopConfig->energyInfo) {
        if (info->EnergyType != EnergyEnumType::EnergyRealPrice) {
            Fill(OfferAt(used++), *info, std::to_string(info->EnergyCost));
        } else if (buyForRealOffer) {
            auto product = ShopManager::FindPurchase(info->productIdentificatorType);
            Fill(buyForRealOffer, *info,
                 ShopManager::Instance()->GetPurchasePrice(product ? product->priceIndentificator : ""));
        }
    }
    // Offers beyond the end of the config list stay in the vector, switched off, until a later
    // call needs them.
    for (; used < buyEnergyOffers.size(); ++used) buyEnergyOffers[used]->Host().SetActive(false);
}

Ref<BuyEnergyOffer> BuyEnergyScreen::OfferAt(std::size_t index) {
    // Grows by one copy at a time, so index may be at most the current size; ShowOffers counts up
    // from 0 and keeps to that.
    if (index == buyEnergyOffers.size()) buyEnergyOffers.push_back(Object::Copy(offerPrefab, poolGroup));
    return buyEnergyOffers[index];
}

void BuyEnergyScreen::Fill(const Ref<BuyEnergyOffer>& offer, const EnergyShopInformation& info,
                           const std::string& price) {
    offer->Init(info.EnergyType, RepositoryBase::ConfigRepository().Sprites()->GetSprite(info.IconSpriteKey),
                info.EnergyCount, price, info.ProductNameLocalizationKey, this);
    offer->Host().SetActive(true);
}

void BuyEnergyScreen::EnergyBuy(EnergyEnumType type, const Ref<Object>& startFlyPosition) {
    if (!CanUseButton()) return;
    auto info = _energyShopConfig->GetEnergyInfo(type);
    // Reading and clearing in one step makes the gift good for a single tap; ShowOffers then
    // brings the price panel back.
    if (std::exchange(_isFreeBuyEnergy, false)) {
        FlyEnergy(startFlyPosition, info->EnergyCount);
        ShowOffers();
    } else if (type == EnergyEnumType::EnergyRealPrice) {
        BuyForMoney(*info);
    } else if (Service<CurrencyService>()->WithoutSave().SpentCurrency(
                   RewardTypeEnum::Diamond, info->EnergyCost, SpentSource::Energy, info->EnergyCount)) {
        FlyEnergy(startFlyPosition, info->EnergyCount);
    } else {
        OpenGemsShop();
    }
}

void BuyEnergyScreen::FlyEnergy(const Ref<Object>& start, int count) {
    SetCanUseButton(false);
    // The energy is earned at once, but the notice of it is held back until the flight ends, so
    // that the shown count rises when the energy arrives.
    Service<CurrencyService>()->WithoutNotifications().EarnCurrency(RewardTypeEnum::Energy, count,
                                                                    EarnedSource::EnergyBuyScreen);
    CounterFlight flight;
    flight.material = TypeMaterialReward::ENERGY;
    flight.endFlyPos = topBar->GetCurrencyTransform(RewardTypeEnum::Energy);
    flight.value = count;
    flight.flyCount = 3;
    flight.useTailParticle = true;
    flight.endFlyAction = {this, [this] {
                               SetCanUseButton(true);
                               Service<CurrencyService>()->NotifyCachedChanges();
                           }};
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(start, std::move(flight));
    // The player has energy again, so the hints start over from the first.
    Service<EnergyHintService>()->Reset();
}

void BuyEnergyScreen::BuyForMoney(const EnergyShopInformation& info) {
    auto purchase = ShopManager::FindPurchase(info.productIdentificatorType);
    // This leaves before the lock is taken, so the other offers stay usable.
    if (!purchase)
        return Log::Error("Don't found purchase ({}) in PurchaseConfig",
                          NameOf(info.productIdentificatorType));
    SetCanUseButton(false);
    // The count is copied into the callback, because info is a reference that need not be valid
    // any more when the shop answers.
    ShopManager::Instance()->BuyProduct(
        purchase, {this, [this, count = info.EnergyCount](bool isBought, bool, Shared<PurchaseInfo> bought) {
                       OnPurchaseCompleted(isBought, count, bought);
                   }});
}

void BuyEnergyScreen::OnPurchaseCompleted(bool isBought, int energyCount,
                                          const Shared<PurchaseInfo>& purchase) {
    // Without a purchase, the lock taken in BuyForMoney has to be released here; after a success
    // this method leaves it on, and OnShow releases it.
    if (!isBought) return SetCanUseButton(true);
    ScreenPurchaseResult::ShowFor(*purchase,
                                  {MakeShared<RewardItemInfo>(RewardTypeEnum::Energy, energyCount)}, true);
}

void BuyEnergyScreen::OpenGemsShop() {
    SoundManager::PlayEffect(ClipType::CloseWindow);
    topBar->HideAnimation();
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
}

// One after the other, the one for money last.
Routine BuyEnergyScreen::ShowBlicks() {
    // The divisor is a double because 200 / 1000 in whole numbers would be 0. With three offers
    // switched on, they start at 0.2, 0.4 and 0.6 seconds, and the one for money at 0.8.
    co_await Seconds(_BLICK_DELAY / 1000.0);
    // Walks over a copy, since ShowOffers may add to the vector while this routine waits, and that
    // would invalidate the iterators.
    for (const auto& offer : std::vector(buyEnergyOffers)) {
        if (!offer->Host().IsSwitchedOn()) continue;
        offer->StartBlick();
        co_await Seconds(_BLICK_DELAY / 1000.0);
    }
    if (buyForRealOffer) buyForRealOffer->StartBlick();
}

void BuyEnergyScreen::StopBlicks() {
    // If the routine went on, it would light up further offers after the loop below had switched
    // them off.
    _blicks.Stop();
    for (const auto& offer : buyEnergyOffers) offer->StopBlick();
    if (buyForRealOffer) buyForRealOffer->StopBlick();
}

void BuyEnergyScreen::Close() {
    StopBlicks();
    // A close during a flight or a purchase is ignored, though the blicks have stopped by then.
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    // When this shows its own screen, the exit below is skipped.
    if (OutOfCurrencyScreen::TryShowFor(this, RepositoryBase::OffersRepository().EnergyAdsOfferInfo.get(),
                                        RepositoryBase::ConfigRepository().Offers->_energyAdsOfferSettings))
        return;
    SoundManager::PlayEffect(ClipType::CloseWindow);
    topBar->HideAnimation();
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void BuyEnergyScreen::TryShowTutorials() {
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow())
        if (step->stepType == TutorialType::Buy_Energy) return ShowTutorial(step);
}

// The first step gives the first offer away.
void BuyEnergyScreen::ShowTutorial(const Ref<GameTutorialStep>& step) {
    TutorialManager::Targets targets;
    auto first = buyEnergyOffers.front();
    _isFreeBuyEnergy = step->stepIndex == 0;
    if (_isFreeBuyEnergy) {
        first->SetTutorialPrice(true);
        targets = {{first->GetButtonContainer()}, {first->Button()}};
    }
    // The action can run after this method has returned, so it holds the offer by value and tests
    // it before use.
    Action followUp(this, [first] {
        if (first) first->SetTutorialPrice(false);
    });
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets, {}, followUp);
}

} // namespace Quillmere
