/*
 * Shows one chest with its bar as a reward and passes badge updates on. Init fills the chest
 * before it switches the panel and the bar on, and UpdateChestBadge refreshes the bar before it
 * notifies the chest data handler.
 */
#include "economy/chests/ChestRewardPanel.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"

namespace Quillmere {

void ChestRewardPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestRewardPanel, _chestBar, _uiChestReward);
}

void ChestRewardPanel::Init(ChestType chestType) {
    _uiChestReward->Init(chestType, 1);
    SetActive(true);
    _chestBar->Host().SetActive(true);
}

void ChestRewardPanel::UpdateChestBadge() {
    _chestBar->UpdateBadge();
    auto& chests = DataController::Instance()->ChestDataHandler();
    chests.UpdatePlayerChests();
    chests.UpdateOnChestDataChanged(0);
}

} // namespace Quillmere
