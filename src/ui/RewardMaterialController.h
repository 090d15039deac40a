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

protected:
    void OnCreate() override { Part<Known>().instance = this; }

private:
    struct Known {
        Ref<RewardMaterialController> instance;
    };
    std::vector<Shared<Sprite>> rewardMaterial; // by kind
};

} // namespace Quillmere
