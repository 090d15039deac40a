/*
 * Declares the energy shop's screen, which keeps its offers, the blick routine and the pending
 * gift as members between calls. Offers call EnergyBuy to start a sale; the other steps follow
 * from showing the screen, from that call or from the close button.
 */
#pragma once

#include "economy/energy/BuyEnergyOffer.h"
#include "shop/PurchaseInfo.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

class GameTutorialStep;
class TutorialContainer;

// Sells energy for diamonds, and some for money.
class BuyEnergyScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);
    void EnergyBuy(EnergyEnumType type, const Ref<Object>& startFlyPosition);

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    static constexpr int _BLICK_DELAY = 200; // milliseconds

    void ShowOffers();
    Ref<BuyEnergyOffer> OfferAt(std::size_t index);
    void Fill(const Ref<BuyEnergyOffer>& offer, const EnergyShopInformation& info, const std::string& price);
    void FlyEnergy(const Ref<Object>& start, int count);
    void BuyForMoney(const EnergyShopInformation& info);
    void OnPurchaseCompleted(bool isBought, int energyCount, const Shared<PurchaseInfo>& purchase);
    void OpenGemsShop();
    Routine ShowBlicks();
    void StopBlicks();
    void Close();
    void TryShowTutorials();
    void ShowTutorial(const Ref<GameTutorialStep>& step);

    Ref<Animator> _anim;
    // buyForRealOffer may be null, and then the entry for money isn't shown; offerPrefab is copied
    // when the list below is too short.
    Ref<BuyEnergyOffer> offerPrefab, buyForRealOffer;
    std::vector<Ref<BuyEnergyOffer>> buyEnergyOffers;
    Ref<Button> closeButton;
    Ref<Object> poolGroup;
    Ref<TutorialContainer> _tutorialContainer;
    Shared<EnergyShopConfig> _energyShopConfig;
    // Kept so that StopBlicks can end it midway.
    Routine _blicks;
    bool _isFreeBuyEnergy = false; // the next offer that is tapped
};

} // namespace Quillmere
