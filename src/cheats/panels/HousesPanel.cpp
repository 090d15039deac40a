/*
 * Shows how far the houses are built and lets two buttons complete the current house or undo an
 * earlier one. The buttons write directly to the renovation data, then ShowChange reloads the map
 * and fills the labels and the image anew. Both handlers work on the first room of a house only.
 */
#include "cheats/panels/HousesPanel.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/objects/World.h"
#include "renovation/HomeConfig.h"
#include "renovation/Renovation.h"
#include "renovation/map/HousesMap.h"

#include <fmt/format.h>

namespace Quillmere {

constexpr const char* PROGRESS_TEMPLATE = "{}/{}";

void HousesPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BaseCheatPanel>(), HousesPanel, _housesProgressLabel, _houseProgressLabel, _houseImage,
           _completeHouseButton, _rollBackHouseButton, _housesSprites);
}

void HousesPanel::OnInitialized() {
    _renovation = Renovation::Instance();
    _renovationData = DataController::Instance()->GetRenovationData();
    _housesMap = World::Find<HousesMap>();
}

void HousesPanel::OnPanelShowed() {
    SetHousesProgress();
    SetCurrentHouseImage();
    SetCurrentHouseProgress();
}

void HousesPanel::Subscribe() {
    _completeHouseButton->clicked.Add(this, &HousesPanel::OnCompleteHouseButtonClicked);
    _rollBackHouseButton->clicked.Add(this, &HousesPanel::OnRollBackHouseButtonClicked);
}

void HousesPanel::Unsubscribe() {
    _completeHouseButton->clicked.Remove(this, &HousesPanel::OnCompleteHouseButtonClicked);
    _rollBackHouseButton->clicked.Remove(this, &HousesPanel::OnRollBackHouseButtonClicked);
}

void HousesPanel::SetHousesProgress() {
    // Houses before the current one count as complete, and the current one is added once it is
    // finished too. At index 2 this gives 2 while the house is being built, and 3 afterwards.
    int complete = _renovation->CurrentHomeIndex() + (_renovation->CurrentHome()->IsComplete ? 1 : 0);
    _housesProgressLabel->text = fmt::format(PROGRESS_TEMPLATE, complete, _renovationData->HomesData.size());
}

void HousesPanel::SetCurrentHouseImage() {
    // The sprites must be in the order of the houses; at() throws if there is none for this index.
    _houseImage->sprite = _housesSprites.at(static_cast<std::size_t>(_renovation->CurrentHomeIndex()));
}

void HousesPanel::SetCurrentHouseProgress() {
    int built = _renovation->CurrentHome()->GetCompletedRoomItemsCount();
    _houseProgressLabel->text = fmt::format(PROGRESS_TEMPLATE, built, RoomItemsCount());
}

int HousesPanel::RoomItemsCount() const {
    // Counted from the config and not from the saved items, so the total holds even while the
    // saved list is empty.
    return static_cast<int>(_renovation->GetHomeConfig()->RoomArt(0)->GetInformationItems().size());
}

void HousesPanel::OnCompleteHouseButtonClicked() {
    auto house = _renovation->CurrentHome();
    if (house->IsComplete) return;
    auto room = house->Rooms.front();
    room->RoomItems.clear();
    // The list was emptied first, so items built earlier don't appear twice.
    for (int i = 0; i < RoomItemsCount(); ++i)
        room->RoomItems.push_back(MakeShared<RenovationData::RoomItemData>(i, 0, true));
    room->IsCanClear = false;
    house->IsComplete = room->IsComplete = room->RoomWasClean = true;
    ShowChange();
}

void HousesPanel::OnRollBackHouseButtonClicked() {
    // Takes the house before the current one: index 3 leads to house 2. At index 0 the lower bound
    // keeps it at house 0.
    int last = std::max(_renovation->CurrentHomeIndex() - 1, 0);
    auto house = _renovationData->HomesData.at(static_cast<std::size_t>(last));
    // A house that is not complete keeps its items.
    if (!house->IsComplete) return;
    auto room = house->Rooms.front();
    room->RoomItems.clear();
    room->IsCanClear = true;
    house->IsComplete = room->IsComplete = room->RoomWasClean = false;
    house->RewardIndex = -1;
    ShowChange();
}

void HousesPanel::ShowChange() {
    // The map comes first, so the labels are read after it has reloaded.
    _housesMap->Reload();
    OnPanelShowed();
}

} // namespace Quillmere
