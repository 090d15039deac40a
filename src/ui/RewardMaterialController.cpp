/*
 * Picks sprites and positions out of lists indexed by the kind of reward, either the kind passed
 * in or the one set last.
 */
#include "ui/RewardMaterialController.h"

#include "engine/data/Fields.h"

namespace Quillmere {

template <class T> static T OfKind(const std::vector<T>& all, TypeMaterialReward type) {
    auto index = static_cast<std::size_t>(type);
    // A list too short for the kind gives an empty reference instead of a read past its end.
    return index < all.size() ? all[index] : T();
}

void RewardMaterialController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RewardMaterialController, rewardMaterial, spriteRewards, pos, startPos);
}

Shared<Sprite> RewardMaterialController::GetMaterialReward(TypeMaterialReward type) const {
    return OfKind(rewardMaterial, type);
}
Shared<Sprite> RewardMaterialController::GetSpriteReward() const {
    return OfKind(spriteRewards, typeMaterialReward);
}
Ref<Object> RewardMaterialController::GetPosReward() const { return OfKind(pos, typeMaterialReward); }

} // namespace Quillmere
