#pragma once

#include "core/data/RewardEnums.h"
#include "engine/objects/Object.h"
#include "engine/render/Sprite.h"

#include <vector>

namespace Quillmere {

// The picture of each kind of flying icon. Its object is the layer in which they fly.
class RewardMaterialController : public Component {
public:
    static Ref<RewardMaterialController> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    Shared<Sprite> GetMaterialReward(TypeMaterialReward type) const; // none keeps the icon's own

    // Of the kind that was set last.
    void SetTypeMaterial(TypeMaterialReward type) { typeMaterialReward = type; }
    Shared<Sprite> GetMaterialReward() const { return GetMaterialReward(typeMaterialReward); }
    Shared<Sprite> GetSpriteReward() const;
    Ref<Object> GetPosReward() const;
    Ref<Object> GetStartPos() const { return startPos; }

protected:
    void OnCreate() override { Part<Known>().instance = this; }

private:
    struct Known {
        Ref<RewardMaterialController> instance;
    };
    std::vector<Shared<Sprite>> rewardMaterial, spriteRewards; // by kind, as the next
    std::vector<Ref<Object>> pos;
    Ref<Object> startPos;
    TypeMaterialReward typeMaterialReward{};
};

} // namespace Quillmere
