/*
 * Closes a house after its last item: conversation, new chest, then completion with a reward
 * screen or the way to the hub. It acts through the owning screen for room, dialog and controls,
 * and IsHouseOwed tells from the saved state whether that ending is still due.
 */
#include "renovation/screens/room/HouseCompletion.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/ScreenHomeComplete.h"
#include "renovation/screens/room/RoomChests.h"
#include "services/analytics/AnalyticsService.h"
#include "story/EventsHolder.h"
#include "ui/GUIController.h"

namespace Quillmere {

void HouseCompletion::OnRoomCompleted() {
    auto home = Renovation::Instance()->GetHomeConfig(Renovation::Instance()->SelectHomeIndex);
    _screen->Dialog()->ShowThen(home->RoomInfoList.front()->DialogInfo(),
                                {this, [this] {
                                     Get<RoomChests>()->ShowNewThen({this, &HouseCompletion::CompleteHouse});
                                     // The lock opens as soon as the chest step has been started,
                                     // not when CompleteHouse has run.
                                     _screen->SetCanUseButton(true);
                                 }});
}

void HouseCompletion::CompleteHouse() {
    // Marked complete before the reward or the save, which also makes IsHouseOwed false from here
    // on.
    Renovation::Instance()->SelectedHome()->IsComplete = true;
    Service<AnalyticsService>()
        ->CreateEvent(Events::HouseCompleted)
        .AddParameter(Parameters::HouseId, Renovation::Instance()->SelectHomeIndex)
        .SendEvent();
    _screen->HideUI(true);
    _screen->CurrentRoom()->ClearBuildButtons();
    // An old player without a chest for the house skips the reward screen, so this method saves
    // and opens the hub itself.
    if (!_screen->IsOldUser() || _screen->HouseBalance()->ChestRewardEnable()) {
        GUIController::Instance()->FoundScreen<ScreenHomeComplete>()->GrantReward();
        return GUIController::Instance()->ShowScreen<ScreenHomeComplete>(false);
    }
    DataController::Instance()->Save();
    _screen->Hide([] { EventsHolder::OnOpenHubScreen(); });
}

// The game was closed between the last item and the end of its house.
bool HouseCompletion::IsHouseOwed() const {
    auto renovation = Renovation::Instance();
    int home = renovation->SelectHomeIndex;
    // The room is tested first, as there may be none yet. The selected home must also be the
    // current one, so visiting an earlier house does not start its ending again.
    return _screen->CurrentRoom() && home == renovation->CurrentHomeIndex() &&
           !renovation->CurrentHome()->IsComplete && renovation->CheckRoomComplete(home, 0);
}

} // namespace Quillmere
