/*
 * Carries the cleaning task from its confirmation to the next content of the room. StartClean
 * changes the progress, the clean flag and any chest and saves them; EndClean then waits and shows
 * the dialog, and OnCleaningCompleted shows the chest and frees the controls. StartClean does not
 * await EndClean, so its last lines run without that pause.
 */
#include "renovation/screens/room/RoomCleaning.h"

#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/save/HeldPrice.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/room/RoomChests.h"
#include "renovation/screens/room/RoomItemBuild.h"
#include "services/ads/InterstitialInfo.h"
#include "story/MainStory.h"

namespace Quillmere {

void RoomCleaning::StartClean() {
    Log::Info("StartClean");
    auto renovation = Renovation::Instance();
    auto room = _screen->CurrentRoom();
    // Comes before the save below, so that the price, the level count, the clean flag and the
    // chest stand in one save.
    Part<HeldPrice>().Release();
    ++DataController::Instance()->GetRenovationData()->RenovationLevel;
    _screen->HideUI(false);
    renovation->CurrentHome()->Rooms.front()->RoomWasClean = true;
    MainStory::Instance()->RenovationLevelComplete();
    auto reward = RepositoryBase::ConfigRepository().RenovationBalance->GetCleanRewardSettings(
        renovation->CurrentHomeIndex());
    if (reward->IsNeedReward()) Get<RoomChests>()->Add(reward->ChestType(), "renovation_level");
    room->UpdateBackAfterClean(500);
    // EndClean reads this back after its pause, so it has to be set before that call.
    renovation->SetCurrentRenovationDialogInfo(room->ClearDialogInfo());
    EndClean();
    if (auto dust = room->CurrentCleanEffect()) dust->Play({}, {});
    DataController::Instance()->Save();
    SoundManager::PlayEffect(ClipType::SetObject);
    room->ClearBuildButtons();
}

Task<> RoomCleaning::EndClean() {
    co_await Seconds(1);
    Log::Info("EndClean");
    _screen->Dialog()->ShowThen(Renovation::Instance()->CurrentRenovationDialogInfo(),
                                {this, [this] { OnCleaningCompleted(); }});
}

Task<> RoomCleaning::OnCleaningCompleted() {
    co_await Seconds(0.6); // the clean room is seen before its chest
    RepositoryBase::AdsRepository().InterstitialInfo->IncreaseRenovationInRow();
    // Without a new chest this goes straight on to ShowRoomContent.
    Get<RoomChests>()->ShowNewThen({_screen.Find(), &RoomScreen::ShowRoomContent});
    _screen->SetCanUseButton(true);
    // Cleaning has no look to choose, so it reports -1 as the choice.
    RoomItemBuild::SendItemBuilded(0, -1);
}

} // namespace Quillmere
