/*
 * Shows how full the piggy bank is, sells its contents and hands the rewards to the purchase
 * result screen. OnShow remembers the screen below, fills the window through UpdateUI and takes
 * the focus from that screen; OnHide gives it back unless another screen follows. The button
 * handlers share the CanUseButton lock, which OnBuy closes for the length of a purchase. The
 * balance comes from PiggyBankController, while the gem limits, the bonus and the product come
 * from the config.
 */
#include "shop/screens/BuyPiggyBankScreen.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "shop/PiggyBankController.h"
#include "shop/ShopManager.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/screens/ScreenTutorialPiggyBank.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

static const PiggyBankConfig& Settings() { return *RepositoryBase::ConfigRepository().PiggyBank; }

void BuyPiggyBankScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), BuyPiggyBankScreen, _anim, closeButton, infoButton, okButton, buyButton,
           currentCountText, maxCountText, costText, diamondText, diamondBonusText, _slider, infoContainer,
           bonusContainer, infoFullContainer, _gemsIcon, _coinsIcon, _currencyImg, _minGemsCountText,
           _maxGemsCountText, _minGemsContainer, _leftDot, _rightDot, _minGemsCheckIcon, _maxGemsCheckIcon,
           _infoStep, _closeStep);
}

void BuyPiggyBankScreen::OnScreenCreated() {
    closeButton->clicked.Add(this, &BuyPiggyBankScreen::OnClose);
    infoButton->clicked.Add(this, &BuyPiggyBankScreen::OnInfo);
    okButton->clicked.Add(this, &BuyPiggyBankScreen::OnOk);
    buyButton->clicked.Add(this, &BuyPiggyBankScreen::OnBuy);
}

int BuyPiggyBankScreen::CurrentBalance() const {
    return PiggyBankController::Instance()->GetCurrentBalance();
}

void BuyPiggyBankScreen::OnShow() {
    auto below = GUIController::Instance()->GetPreviousScreen(this);
    // When the purchase result lies below, the screen remembered earlier is kept, so the focus and
    // the update after buying still go to that one.
    if (!below.As<ScreenPurchaseResult>()) _previousScreen = below;
    _givesFocusBack = true;
    SetCanUseButton(true);
    UpdateUI();
    if (auto focus = _previousScreen.As<IGUIScreenFocus>()) focus->OnLostFocus();
    _anim->Play("Dialog_Showing");
    SoundManager::PlayEffect(ClipType::ShowOffer);
}

void BuyPiggyBankScreen::OnHide() {
    if (!_givesFocusBack) return;
    if (auto focus = _previousScreen.As<IGUIScreenFocus>()) focus->OnSetFocus();
}

void BuyPiggyBankScreen::UpdateUI() {
    auto bank = PiggyBankController::Instance();
    const auto& settings = Settings();
    int balance = bank->GetCurrentBalance();
    // A maximum of 0 would divide by 0, so at least 1 is used. A balance of 30 out of 120 puts the
    // slider at 0.25.
    _slider->SetValue(static_cast<float>(balance) / static_cast<float>(std::max(bank->MaxBalance(), 1)));
    currentCountText->text = std::to_string(balance);
    maxCountText->text = std::to_string(bank->MaxBalance());
    costText->text = ShopManager::Instance()->GetPurchasePrice(settings._purchaseInfo->priceIndentificator);
    diamondText->text = std::to_string(settings.diamondBonusCount);
    diamondBonusText->text = "x" + diamondText->text;
    UpdateAreas(balance >= bank->MaxBalance());

    // True when the bank can be bought now, not when it was. Exactly one of the two buttons is on.
    bool isSold = bank->CanBuy();
    buyButton->Host().SetActive(isSold);
    okButton->Host().SetActive(!isSold);
    if (!isSold) DataController::Instance()->GetGameData()->IsFirstShowPiggyBank = false;

    _currencyImg->sprite = settings.useGems ? _gemsIcon : _coinsIcon;
    _minGemsContainer->SetActive(settings.useGems);
    if (settings.useGems) UpdateGems(balance);
}

void BuyPiggyBankScreen::UpdateAreas(bool isFull) {
    // The money must exceed the limit, not just reach it. A full bank hides the bonus, so just one
    // of the three containers is on.
    bool hasBonus = DataController::Instance()->GetGameData()->CurrentPiggyBankMoney >
                    Settings().neededMoneyForDiamondBonus;
    infoFullContainer->SetActive(isFull);
    bonusContainer->SetActive(!isFull && hasBonus);
    infoContainer->SetActive(!isFull && !hasBonus);
}

// Diamonds are sold from a minimum on, which is marked on the bar.
void BuyPiggyBankScreen::UpdateGems(int balance) {
    const auto& settings = Settings();
    bool hasMinimum = balance >= settings.minCountGems, isFull = balance >= settings.maxCountGems;
    _minGemsCountText->text = std::to_string(settings.minCountGems);
    _minGemsCheckIcon->SetActive(hasMinimum);
    _minGemsCountText->Host().SetActive(!hasMinimum);
    _maxGemsCheckIcon->SetActive(isFull);
    _maxGemsCountText->Host().SetActive(!isFull);
    PlaceMinimum();
}

void BuyPiggyBankScreen::PlaceMinimum() {
    // With a minimum of 25, a maximum of 100 and dots at x 200 and 600, the mark goes to 200 + 400
    // * 0.25 = 300.
    float part = static_cast<float>(Settings().minCountGems) /
                 static_cast<float>(std::max(Settings().maxCountGems, 1));
    float left = _leftDot->WorldPosition().x, right = _rightDot->WorldPosition().x;
    _minGemsContainer->SetWorldPosition({left + (right - left) * part, _minGemsContainer->WorldPosition().y});
    constexpr float aboveBar = 48;
    // The height is set in local space after the move, so that the x just found is read back and
    // kept.
    _minGemsContainer->SetLocalPosition({_minGemsContainer->LocalPosition().x, aboveBar});
}

void BuyPiggyBankScreen::ShowTutorial(TutorialType tutorialType, int stepIndex) {
    // Only steps 0 and 1 belong to this window. Other calls are ignored before a step is looked
    // up.
    if (tutorialType != TutorialType::PiggyBank || stepIndex < 0 || stepIndex > 1) return;
    (stepIndex == 0 ? _infoStep : _closeStep)
        ->Show(TutorialManager::Instance()->GetTutorial(tutorialType, stepIndex));
}

void BuyPiggyBankScreen::HideSteps() {
    _infoStep->Hide();
    _closeStep->Hide();
}

void BuyPiggyBankScreen::OnClose() {
    if (!CanUseButton()) return;
    SoundManager::PlayEffect(ClipType::CloseWindow);
    Return();
}

void BuyPiggyBankScreen::OnOk() {
    if (CanUseButton()) Return();
}

void BuyPiggyBankScreen::Return() {
    HideSteps();
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void BuyPiggyBankScreen::OnInfo() {
    if (!CanUseButton()) return;
    _infoStep->Hide();
    // The info screen comes next, so OnHide must not focus the screen below.
    _givesFocusBack = false;
    GUIController::Instance()->ShowScreen<ScreenTutorialPiggyBank>(false);
}

void BuyPiggyBankScreen::OnBuy() {
    if (!CanUseButton() || !PiggyBankController::Instance()->CanBuy()) return;
    // Locked until the answer, so that a second tap cannot start another purchase. A failed one
    // unlocks the buttons; OnBought leaves them locked, and OnShow unlocks them.
    SetCanUseButton(false);
    Callback<bool, bool, Shared<PurchaseInfo>> completed(
        this, [this](bool isBought, auto&&...) { isBought ? OnBought() : SetCanUseButton(true); });
    ShopManager::Instance()->BuyProduct(Settings()._purchaseInfo, completed);
}

void BuyPiggyBankScreen::OnBought() {
    _givesFocusBack = false;
    // TakeOut comes before the updater, so that the screen below refreshes from the bank as it is
    // after the sale.
    auto rewards = PiggyBankController::Instance()->TakeOut();
    if (auto updater = _previousScreen.As<IOnBuyPiggyBankUpdater>()) updater->OnBuyPiggyBank();
    ScreenPurchaseResult::ShowFor(*Settings()._purchaseInfo, rewards, false);
}

} // namespace Quillmere
