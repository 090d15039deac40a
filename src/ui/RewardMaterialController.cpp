#include "ui/RewardMaterialController.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void RewardMaterialController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RewardMaterialController, rewardMaterial);
}

Shared<Sprite> RewardMaterialController::GetMaterialReward(TypeMaterialReward type) const {
    auto index = static_cast<std::size_t>(type);
    return index < rewardMaterial.size() ? rewardMaterial[index] : Shared<Sprite>();
}

} // namespace Quillmere
