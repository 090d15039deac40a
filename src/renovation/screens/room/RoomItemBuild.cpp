/*
 * Turns a paid choice into a built item, first in the save and then on the screen. SaveBuiltItem
 * records the item, the level and any chest; BuildItem later swaps the copy for the real item,
 * shows the dialog and leads to the house's completion or the next task. RoomItemChoice calls them
 * in that order, and the chest noted by the first is shown by the second.
 */
#include "renovation/screens/room/RoomItemBuild.h"

#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/save/HeldPrice.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Log.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/room/RoomCurrentBuildItem.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/room/HouseCompletion.h"
#include "renovation/screens/room/RoomChests.h"
#include "renovation/screens/room/RoomHints.h"
#include "renovation/screens/room/RoomItemChoice.h"
#include "renovation/screens/room/RoomProgress.h"
#include "renovation/screens/room/RoomTask.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/InterstitialInfo.h"
#include "services/analytics/AnalyticsService.h"
#include "story/MainStory.h"

namespace Quillmere {

void RoomItemBuild::SendItemBuilded(int taskId, int choice) {
    Service<AnalyticsService>()
        ->CreateEvent(Events::RoomItemBuilded)
        .SetRenovationProgress()
        .AddParameter(Parameters::TaskId, taskId)
        .AddParameter(Parameters::Choice, choice)
        .SendEvent();
}

// Price, item and chest stand in the same save; what follows only shows them.
void RoomItemBuild::SaveBuiltItem() {
    Part<HeldPrice>().Release();
    auto renovation = Renovation::Instance();
    auto choice = Get<RoomItemChoice>();
    int item = choice->CurrentVisualRoomItem()->Index();
    renovation->SetBuildRoomItemToCurrentHome(0, item, true, choice->ChosenVariant());
    ++DataController::Instance()->GetRenovationData()->RenovationLevel;
    MainStory::Instance()->RenovationLevelComplete();
    auto balance = _screen->HouseBalance()->GetBuildItemBalance(item);
    // Asked after the item has been recorded above, so that the last item of a room counts as
    // well.
    bool isRoomComplete = renovation->CheckRoomComplete(renovation->CurrentHomeIndex(), 0);
    // The balance must allow a reward, and then either the room is complete or the user is an old
    // one. A new user halfway through a room gets no chest here.
    if (balance->RewardEnable() && (isRoomComplete || _screen->IsOldUser()))
        Get<RoomChests>()->Add(balance->ChestType(), isRoomComplete ? "complete_house" : "renovation_level");
    DataController::Instance()->Save();
}

Task<> RoomItemBuild::BuildItem() {
    Log::Info("BuildItem");
    auto choice = Get<RoomItemChoice>();
    auto item = choice->CurrentVisualRoomItem();
    // Ends the choice, so TryReturn and GiveUp do nothing from here on. The copy stays in view
    // until the real item takes its place.
    auto copy = choice->End();
    _screen->SetCanUseButton(false);
    SendItemBuilded(item->Index(), copy->CurrentVariatIndex());
    copy->Select();
    co_await Seconds(1);
    RepositoryBase::AdsRepository().InterstitialInfo->IncreaseRenovationInRow();
    // The item appears before the copy goes, with no wait between them, so the place is not seen
    // empty.
    item->Host().SetActive(true);
    item->Place(copy->CurrentVariatIndex());
    copy->Deactivate();
    Get<RoomHints>()->Rest();
    // Read after the item is placed, and passed by value to the dialog's action, which runs later.
    bool isRoomComplete = _screen->CurrentRoom()->IsRoomComplete();
    if (isRoomComplete) co_await Seconds(0.8); // a look at the whole room
    _screen->Dialog()->ShowThen(Renovation::Instance()->CurrentRenovationDialogInfo(),
                                {this, [this, isRoomComplete] {
                                     if (isRoomComplete)
                                         Get<HouseCompletion>()->OnRoomCompleted();
                                     else
                                         OfferNextTask();
                                     // FillFrom waits at least one frame before it may lock the
                                     // controls for a due reward, so this unlocking does not undo
                                     // that lock.
                                     _screen->SetCanUseButton(true);
                                 }});
}

void RoomItemBuild::OfferNextTask() {
    if (_screen->IsOldUser())
        return Get<RoomChests>()->ShowNewThen({this, &RoomItemBuild::OnNewChestGettedAfterItemBuilded});
    // Not awaited: the filling waits by itself until the controls show.
    Get<RoomProgress>()->FillFrom(Get<RoomTask>()->ButtonPosition());
    ShowNextTasks();
}

// Runs after the chest's screen, or at once if no chest was waiting, so the ad's entry point is
// reached either way.
void RoomItemBuild::OnNewChestGettedAfterItemBuilded() {
    ShowNextTasks();
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::RenovationReward);
}

void RoomItemBuild::ShowNextTasks() {
    // This dialog has been shown by now and must not stay as the current one.
    Renovation::Instance()->SetCurrentRenovationDialogInfo({});
    _screen->ShowRoomContent();
    Get<RoomHints>()->StartCheckInactivity();
}

} // namespace Quillmere
