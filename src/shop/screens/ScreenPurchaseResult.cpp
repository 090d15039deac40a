/*
 * Shows what a purchase gave and hands it out when the player confirms. Each way in goes through
 * Init, which keeps the purchase in the pending record until the button is pressed; TryShowPending
 * brings up a record that was left over. After the rewards are given, the container calls back
 * into DoHidePurchaseResult, which saves and goes either to the seller or to the root screen.
 */
#include "shop/screens/ScreenPurchaseResult.h"

#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "shop/PendingPurchase.h"
#include "shop/PurchaseInfo.h"
#include "shop/ShopManager.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

namespace Quillmere {

void ScreenPurchaseResult::Describe(TypeBuilder& type) {
    // The clip name given to Awaits is the one AnimateHide plays, so the two must change together.
    FIELDS(type.Base<GUIScreen>(), ScreenPurchaseResult, _title, _rewardBoxContainer, _descriptionContainer,
           _specialRewardImage, _anim, _okButton)
        .Awaits("Exit", "EndAnimationHide");
}

void ScreenPurchaseResult::OnScreenCreated() {
    _okButton->clicked.Add(this, &ScreenPurchaseResult::OnCompleteButtonClick);
}

void ScreenPurchaseResult::ShowFor(const PurchaseInfo& product, const Rewards& rewards,
                                   bool isShowPreviousScreen, bool hideAll) {
    auto screens = GUIController::Instance();
    auto result = screens->FoundScreen<ScreenPurchaseResult>();
    // Init has to run before ShowScreen, because OnShow presents the rewards it sets up.
    result->Init(ShopManager::Instance()->GetProductId(product.priceIndentificator), rewards,
                 isShowPreviousScreen);
    screens->ShowScreen(result, hideAll);
}

bool ScreenPurchaseResult::TryShowPending() {
    if (!PendingPurchase::Exists()) return false;
    auto screens = GUIController::Instance();
    auto result = screens->FoundScreen<ScreenPurchaseResult>();
    // Init puts the purchase back into the emptied record, so it is still pending until the player
    // confirms.
    auto pending = std::exchange(PendingPurchase::Record(), {}); // Init would join it with itself
    result->Init(pending->ProductId, pending->PurchaseRewards, false);
    screens->ShowScreen(result, true);
    return true;
}

void ScreenPurchaseResult::Init(const std::string& productId, const Rewards& rewards,
                                bool isShowPreviousScreen) {
    Log::Info("isShowPreviousScreen = {}", isShowPreviousScreen ? "True" : "False");
    PendingPurchase::Keep(productId, rewards);
    _productId = productId;
    // Read back from the record rather than taken from the argument: if an unclaimed purchase was
    // there, its rewards are joined with the new ones and are shown and given together.
    _rewards = PendingPurchase::Record()->PurchaseRewards;
    _isShowPreviousScreen = isShowPreviousScreen;
    _descriptionContainer->SetActive(true);
    _title->text = Localization::Translate(_PURCHASE_SUCCESS_KEY);
    SetUpRewards();
}

void ScreenPurchaseResult::SetUpRewards() {
    // The picture stands in for a reward list, so it needs a product that has none, such as the
    // one sold by NoAdsOfferPopup.
    _specialRewardImage->Host().SetActive(_rewards.empty() && !_productId.empty());
    // Three cases: rewards without a product, a product with rewards, and a product alone. The
    // last also sets the picture switched on above.
    if (_productId.empty()) {
        _rewardBoxContainer->Init(MakeShared<RewardBox>(_rewards), ScreenName, "");
    } else if (!_rewards.empty()) {
        _rewardBoxContainer->Init(_productId, MakeShared<RewardBox>(_rewards), ScreenName);
    } else {
        _rewardBoxContainer->Init(_productId, ScreenName);
        _specialRewardImage->sprite =
            RepositoryBase::ConfigRepository().Sprites()->GetSprite(_NO_ADS_IMAGE_KEY);
    }
}

void ScreenPurchaseResult::OnShow() {
    InitTopBar();
    topBar->_interactable = false; // a window that opens from it may lead on, away from what was paid for
    _anim->Play("Show");
    _rewardBoxContainer->ShowWithoutBox({this, &ScreenPurchaseResult::DoHidePurchaseResult}, false);
    // Saved while the purchase is still pending, before the player can press the button.
    DataController::Instance()->Save();
    SetCanUseButton(true);
}

void ScreenPurchaseResult::OnCompleteButtonClick() {
    if (!CanUseButton()) return;
    // Locks the button at once, so a double tap cannot hand out the rewards twice.
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::Click);
    // From here TryShowPending finds nothing, so the same rewards are not offered again.
    PendingPurchase::Clear();
    // Nothing to hand out, so the container leaves without the reward animation.
    if (_rewards.empty()) return _rewardBoxContainer->Exit();
    _anim->Play("GetReward");
    _rewardBoxContainer->GiveReward();
}

void ScreenPurchaseResult::DoHidePurchaseResult() {
    Log::Info("DoHidePurchaseResult");
    // Saves again now that the rewards are out and the record is cleared.
    DataController::Instance()->Save();
    if (_isShowPreviousScreen)
        ReturnToSeller();
    else
        Hide({this, [] { GUIController::Instance()->ShowCurrentRootScreen(); }});
}

// The seller comes up while this screen goes: the room between them would flash.
void ScreenPurchaseResult::ReturnToSeller() {
    auto screens = GUIController::Instance();
    // Must come before Hide, while this screen still covers the room.
    screens->ShowScreen(screens->GetPreviousScreen(this), false, {}, false, false);
    Hide();
}

void ScreenPurchaseResult::AnimateHide() { _anim->Play("Exit"); }

} // namespace Quillmere
