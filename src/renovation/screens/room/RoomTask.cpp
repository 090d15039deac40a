/*
 * Takes a task from the press on its button to the start of the cleaning or of the choice of a
 * look. OnClickBuildButton holds the price and notes its amount, its type and the button's place.
 * GivePriceBack returns exactly what was noted, so these fields must not change while a task is in
 * progress.
 */
#include "renovation/screens/room/RoomTask.h"

#include "core/save/HeldPrice.h"
#include "economy/hints/CoinsHintScreen.h"
#include "economy/hints/TicketsHintScreen.h"
#include "engine/data/Log.h"
#include "renovation/Renovation.h"
#include "renovation/room/BuildRoomItemButton.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/room/RoomCleaning.h"
#include "renovation/screens/room/RoomItemChoice.h"
#include "renovation/screens/room/RoomTutorials.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

namespace Quillmere {

void RoomTask::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomTask, _taskConfirmContainer);
}

void RoomTask::OnClickBuildButton(Ref<BuildRoomItemButton> buildButton) {
    Log::Info("OnClickBuildButton, IsCanUseButton = {}", _screen->CanUseButton() ? "True" : "False");
    if (!_screen->CanUseButton()) return; // the price of the task in progress must stay known
    _currentItemCost = buildButton->Cost();
    _currentItemCostType = buildButton->CurrencyType();
    _currentBuildItemPosition = buildButton->Host().WorldPosition();
    // The price is only held here. StartClean or SaveBuiltItem releases it, and GivePriceBack
    // returns it.
    if (Part<HeldPrice>().Pay(_currentItemCostType, _currentItemCost, SpentSource::RenovationLevel)) {
        _screen->Lock();
        // A free task has nothing to fly, so its confirmation opens at once; otherwise it opens
        // when the flight ends.
        if (_currentItemCost == 0)
            buildButton->ShowTaskConfirm();
        else
            FlyPriceTo(buildButton);
    } else {
        OnNotEnoughCurrencyToBuildItem(_currentItemCostType);
    }
    buildButton->TryEndTutor();
}

void RoomTask::FlyPriceTo(const Ref<BuildRoomItemButton>& buildButton) {
    auto type = buildButton->CurrencyType();
    // The count given here is fixed and is not the price: a task for 500 coins passes 3, one for
    // tickets passes 1.
    FlyCurrencyAfterCollect::Instance()->FlyPrice(
        type, type == RewardTypeEnum::Tickets ? 1 : 3, _screen->GetTopBar()->GetCurrencyTransform(type),
        buildButton->StarTran(), {buildButton.Find(), &BuildRoomItemButton::ShowTaskConfirm});
}

void RoomTask::OnNotEnoughCurrencyToBuildItem(RewardTypeEnum currencyType) {
    _screen->HideUI(true);
    _screen->SetCanUseButton(true);
    // A currency other than tickets leads to the coins hint.
    if (currencyType == RewardTypeEnum::Tickets)
        GUIController::Instance()->ShowScreen<TicketsHintScreen>(false);
    else
        GUIController::Instance()->ShowScreen<CoinsHintScreen>(false);
}

void RoomTask::ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) {
    _screen->HideUI(false);
    auto button = data.targetObject->Get<BuildRoomItemButton>();
    button->MakeInvisible();
    // Has to be set before Show takes the data. The button is checked because it may be gone by
    // the time the player aborts, and the price goes back in either case.
    data.abortAction = Action(this, [this, button] {
        if (button) button->Show();
        GivePriceBack();
    });
    _taskConfirmContainer->Show(_screen, data);
    int home = Renovation::Instance()->CurrentHomeIndex();
    if (home == 0 && !Renovation::Instance()->IsRoomClean(home, 0))
        Get<RoomTutorials>()->TryShowInteractiveTutorial();
}

void RoomTask::GivePriceBack() {
    Part<HeldPrice>().GiveBack(_currentItemCostType, _currentItemCost, EarnedSource::RenovationLevelAborting);
}

// The price was taken at the press, so the cost and the skip flags are ignored. A missing item
// means cleaning, just like one of type Clear.
void RoomTask::TryUseBuildButton(Ref<VisualRoomItem> roomItem, RewardTypeEnum, int, Ref<Object>, bool, bool) {
    Log::Info("TryUse");
    // Stays locked until the cleaning or the building is done, or the choice is aborted.
    _screen->SetCanUseButton(false);
    if (!roomItem || roomItem->ItemType() == RoomItemType::Clear)
        Get<RoomCleaning>()->StartClean();
    else
        Get<RoomItemChoice>()->OnUsedBuildItem(roomItem);
}

} // namespace Quillmere
