#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// The icon of a reward that a chest can hold: a heap of it in the larger ones.
class ChestRewardItemView : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(ChestType chestType, RewardTypeEnum rewardType);

private:
    Ref<Image> _icon;
};

} // namespace Quillmere
