/*
 * Runs the life of a popup that sells something: fade in, wait for a choice, then either fade out
 * or buy. The flag behind CanUseButton is the lock shared by all of these steps, so a tap during a
 * fade or a running purchase does nothing. Subclasses fill in the view and say what follows a
 * purchase.
 */
#include "shop/screens/OfferPopup.h"

#include "core/data/RewardBox.h"
#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "shop/PurchaseInfo.h"
#include "shop/ShopManager.h"
#include "ui/GUIController.h"

namespace Quillmere {

void OfferPopup::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIPopup>(), OfferPopup, _canvasGroup, _panel, _closeButton, _showDuration);
}

void OfferPopup::OnScreenCreated() {
    _closeButton->clicked.Add(this, [this] { Close(); });
}

void OfferPopup::OnShow() {
    GUIPopup::OnShow();
    UpdateUI();
    ShowAsync();
}

Task<> OfferPopup::ShowAsync() {
    SoundManager::PlayEffect(ClipType::ShowOffer);
    // Alpha and scale are set to their start values first, since the tweens run from wherever the
    // objects are.
    _canvasGroup->alpha = 0;
    _panel->SetScale({0.85f, 0.85f});
    Tween::Scale(_panel, {1, 1}, _showDuration).Ease(Easing::OutBack);
    co_await Fade(1);
    SetCanUseButton(true);
}

Task<> OfferPopup::Fade(float alpha) {
    // Locks the buttons and leaves them locked; ShowAsync unlocks them after its fade, while Close
    // is on its way out.
    SetCanUseButton(false);
    co_await Tween::Fade(_canvasGroup, alpha, _showDuration);
}

Task<> OfferPopup::Close() {
    if (!CanUseButton()) co_return;
    OnClose();
    SoundManager::PlayEffect(ClipType::CloseWindow);
    co_await Fade(0);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void OfferPopup::Buy(const Shared<PurchaseInfo>& product) {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    ShopManager::Instance()->BuyProduct(product, {this, &OfferPopup::OnPurchaseCompleted});
}

void OfferPopup::OnPurchaseCompleted(bool isCompleted, bool, Shared<PurchaseInfo> product) {
    // A purchase that did not go through leaves the popup open and usable for another try.
    if (!isCompleted) return SetCanUseButton(true);
    ScreenPurchaseResult::ShowFor(*product, RewardsOf(*product), false);
    OnBought();
    Hide();
}

ScreenPurchaseResult::Rewards OfferPopup::RewardsOf(const PurchaseInfo& product) const {
    return RewardBox(*product.purchaseReward).GetRewardList();
}

std::string OfferPopup::PriceOf(const PurchaseInfo& product) {
    return ShopManager::Instance()->GetPurchasePrice(product.priceIndentificator);
}

} // namespace Quillmere
