/*
 * Runs the choice of an item's look on a copy of the item, and its payment by currency, by an ad
 * or for free. _choiceState is true from OnUsedBuildItem until End or an abort, and TryReturn and
 * GiveUp act only while it is. Each way to pay calls SaveBuiltItem before its animation and
 * BuildItem once the top bar has gone. An abort gives the task's price back and frees the
 * controls.
 */
#include "renovation/screens/room/RoomItemChoice.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/platform/Device.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/room/RoomCurrentBuildItem.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/room/RoomItemBuild.h"
#include "renovation/screens/room/RoomTask.h"
#include "services/ads/ZampAdsManager.h"
#include "services/analytics/AnalyticsService.h"
#include "shop/screens/ShopGemsScreen.h"
#include "story/TaskController.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void RoomItemChoice::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomItemChoice, _chooseVariantPanel, currentBuildItem,
           currentBuildItemContainer);
}

Task<> RoomItemChoice::OnUsedBuildItem(Ref<VisualRoomItem> roomItem) {
    // Set before the wait below, so that a choice already counts as open while the top bar is
    // still leaving.
    _choiceState = true;
    _currentVisualRoomItem = roomItem;
    _screen->HideUI(false);
    co_await _screen->GetTopBar()->HideAsync();
    ActivateCurrentBuildItem();
    SoundManager::PlayEffect(ClipType::ChangeRenovationObject);
    _chooseVariantPanel->Setup(roomItem, {this, &RoomItemChoice::OnChooseItemVariant},
                               {this, &RoomItemChoice::AbortChoisePanel},
                               {this, &RoomItemChoice::OnBuildItemConfirmed});
    _chooseVariantPanel->Show();
    // BuildItem shows this dialog once the item stands in the room.
    Renovation::Instance()->SetCurrentRenovationDialogInfo(roomItem->DialogInfo());
}

// Returns false and does nothing when no choice is open, so the caller can tell whether the panel
// came back.
bool RoomItemChoice::TryReturn() {
    if (_choiceState) _chooseVariantPanel->RepeatShow();
    return _choiceState;
}

void RoomItemChoice::GiveUp() {
    // Keeps a second call from giving the price back again.
    if (!_choiceState) return;
    AbortChoisePanel();
    Close();
    _chooseVariantPanel->EndHideAnim(); // at once
}

void RoomItemChoice::PutCopyAway() {
    currentBuildItem->Deactivate(); // where it stands
    currentBuildItem->Host().SetParent(currentBuildItemContainer, false);
}

Ref<RoomCurrentBuildItem> RoomItemChoice::End() {
    _choiceState = false;
    return currentBuildItem;
}

void RoomItemChoice::OnChooseItemVariant(Shared<Sprite> sprite, int variantIndex, bool skipAnim,
                                         Shared<Sprite> dopSprite,
                                         ChooseVariantPanel::Sprites moduleSprites) {
    currentBuildItem->UpdateVariant(sprite, variantIndex, skipAnim, dopSprite, moduleSprites);
}

// Leaves the panel open: GiveUp and PayBuild close it themselves.
void RoomItemChoice::AbortChoisePanel() {
    _choiceState = false;
    Service<AnalyticsService>()
        ->CreateEvent(Events::RenovationTaskAborted)
        .AddParameter(Parameters::HouseId, Renovation::Instance()->SelectHomeIndex)
        .AddParameter(Parameters::TaskId, _currentVisualRoomItem->Index())
        .SendEvent();
    Get<RoomTask>()->GivePriceBack();
    _screen->SetCanUseButton(true);
    TutorialManager::BreakShownStep();
}

// The cost of the chosen option is separate from the task's price, which RoomTask took when the
// button was pressed. The way to pay is looked up for each option, so two looks of one item may
// differ in it.
void RoomItemChoice::OnBuildItemConfirmed(int optionIndex) {
    auto balance = _screen->HouseBalance()->GetBuildItemBalance(_currentVisualRoomItem->Index());
    switch (balance->GetPaymentType(optionIndex)) {
    case PaymentType::Free: return FreeBuild();
    case PaymentType::Ads: return AdsBuild();
    case PaymentType::Currency:
        auto cost = balance->GetDecorationCostInfo(optionIndex);
        PayBuild(cost->rewardType, cost->rewardValue);
    }
}

void RoomItemChoice::FreeBuild() {
    SendDecorPayment("free");
    CompleteBuild();
}

void RoomItemChoice::AdsBuild() {
    auto ads = ZampAdsManager::Instance();
    // Being offline and having no ad ready are told apart, as each has its own text. Both leave
    // the choice open, so the player can pick another option.
    if (!Device::IsOnline()) return OnAdsBuildFailed("internet.connect");
    if (!ads->IsAvailableRewarded()) return OnAdsBuildFailed("energy.dialog.no_internet");
    // The item is saved and built only in the first action. The second just makes the panel answer
    // again, with the choice still open.
    ads->ShowRewarded({this, [this] { CompleteBuild(); }},
                      {this, [this] { _chooseVariantPanel->InteractableEnable(true); }}, _screen->ScreenName);
    SendDecorPayment("ads");
}

void RoomItemChoice::OnAdsBuildFailed(const char* textKey) {
    _chooseVariantPanel->InteractableEnable(true);
    _chooseVariantPanel->ShowFailBubble(textKey);
}

void RoomItemChoice::PayBuild(RewardTypeEnum currencyType, int currencyCount) {
    // Spent without a save of its own, because SaveBuiltItem saves the payment together with the
    // item. A save in between could keep the loss of the currency without the item.
    if (Service<CurrencyService>()->WithoutSave().SpentCurrency(currencyType, currencyCount,
                                                                SpentSource::RenovationLevel)) {
        Get<RoomItemBuild>()->SaveBuiltItem();
        return FlyCurrencyAfterCollect::Instance()->FlyPrice(
            currencyType, currencyCount, _screen->GetTopBar()->GetCurrencyTransform(currencyType),
            _chooseVariantPanel->CostIconTransform(), {this, [this] { OnBuildItemPaidSucces(); }});
    }
    // The payment failed, so the whole task is called off and its price returned before the shop
    // opens. After the shop the player starts again from the task's button.
    Close();
    AbortChoisePanel();
    TaskController::Instance()->SetCurrentTaskInfo({});
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
}

// PayBuild has already called SaveBuiltItem. Calling it here too would raise RenovationLevel twice
// for one item.
Task<> RoomItemChoice::OnBuildItemPaidSucces() {
    co_await _screen->GetTopBar()->HideAsync();
    Close();
    SendDecorPayment("paid");
    Get<RoomItemBuild>()->BuildItem();
}

Task<> RoomItemChoice::CompleteBuild() {
    // Saved before the first wait, so that closing the game during the animation does not lose the
    // item.
    Get<RoomItemBuild>()->SaveBuiltItem();
    co_await _screen->GetTopBar()->HideAsync();
    // Not awaited, so the panel closes while the item is still being put in place.
    Get<RoomItemBuild>()->BuildItem();
    Close();
}

void RoomItemChoice::SendDecorPayment(const char* type) const {
    Service<AnalyticsService>()
        ->CreateEvent(Events::RenovationDecorPayment)
        .AddParameter(Parameters::Type, std::string(type))
        .AddParameter(Parameters::TaskId, _currentVisualRoomItem->Index())
        .AddParameter(Parameters::Choice, ChosenVariant())
        .SetRenovationProgress()
        .SendEvent();
}

} // namespace Quillmere
