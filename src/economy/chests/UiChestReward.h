#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A chest as a reward: picture, name, and how many there are.
class UiChestReward : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(ChestType chestType, int count);

private:
    Ref<Image> _chestImage;
    Ref<Text> _chestCounter, _chestName;
};

} // namespace Quillmere
