/*
 * Shows a chest's icon and translated name while adding that chest to the player's data. The badge
 * is refreshed by a separate call, so the caller can time it to an animation.
 */
#include "economy/screens/ChestRewardPanel.h"

#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void ChestRewardPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestRewardPanel, _chestImage, _chestName);
}

void ChestRewardPanel::Init(ChestType chestType) {
    // A chest type without a UI entry keeps the former icon and name, but is still added and
    // saved.
    if (auto chest = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(chestType)) {
        _chestImage->sprite = chest->Icon();
        _chestName->text = Localization::Translate(chest->ChestNameKey());
    }
    SetActive(true);
    // Each Init adds a chest, so call it once per chest won.
    DataController::Instance()->ChestDataHandler().AddPlayerChest(chestType, false);
    DataController::Instance()->Save();
}

void ChestRewardPanel::UpdateChestBadge() {
    DataController::Instance()->ChestDataHandler().UpdatePlayerChests();
}

} // namespace Quillmere
