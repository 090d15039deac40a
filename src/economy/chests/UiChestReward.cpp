/*
 * Fills a reward view with the icon and translated name of a chest type; the counter stays empty
 * below two, so 1 shows no number and 3 shows "x3".
 */
#include "economy/chests/UiChestReward.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestsConfig.h"
#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void UiChestReward::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), UiChestReward, _chestImage, _chestCounter, _chestName);
}

void UiChestReward::Init(ChestType chestType, int count) {
    auto looks = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(chestType);
    _chestCounter->text = count >= 2 ? fmt::format("x{}", count) : "";
    _chestImage->sprite = looks->Icon();
    _chestName->text = Localization::Translate(looks->ChestNameKey());
    // Changes just the opacity, so the name keeps its colour and shows in full even if it was
    // faded before.
    _chestName->color.a = 1;
}

} // namespace Quillmere
